namespace Velkora.Game.Events;

/// <summary>Invites the player at home to a battle that is open.</summary>
public sealed class SurvivalBattleJoinSeqAction(int priority) : PopupSeqAction(priority)
{
    protected override BasePopup? Open() => SurvivalBattleStatus.Instance.IsStarting ? SurvivalBattleJoinPopup.Open() : null;
}

/// <summary>Turns a won level into a survived stage, on the board.</summary>
public sealed class SurvivalBattleWinSeqAction(int priority) : PopupSeqAction(priority)
{
    protected override BasePopup? Open() => SurvivalBattlePopup.Open(SurvivalBattlePopup.State.Win, "win_screen", "auto_show");
}
