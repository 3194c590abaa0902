namespace Velkora.Game.Events;

/// <summary>Invites a player on the home screen to an open battle.</summary>
public sealed class SurvivalBattleJoinSeqAction(int priority) : PopupSeqAction(priority)
{
    protected override BasePopup? Open() => SurvivalBattleStatus.Instance.IsStarting ? SurvivalBattleJoinPopup.Open() : null;
}

/// <summary>Opens the board, which counts the won level as a survived stage.</summary>
public sealed class SurvivalBattleWinSeqAction(int priority) : PopupSeqAction(priority)
{
    protected override BasePopup? Open() => SurvivalBattlePopup.Open(SurvivalBattlePopup.State.Win, "win_screen", "auto_show");
}
