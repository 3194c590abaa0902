namespace Velkora.Game.Events;

/// <summary>Invites the player at home to a battle that is open.</summary>
public sealed class SurvivalBattleJoinSeqAction : SeqAction
{
    public SurvivalBattleJoinSeqAction(int priority) => this.priority = priority;

    public override void Init() => seqType = SeqType.WaitToFinish;

    public override IEnumerator DoAction()
    {
        yield return SequenceManager.WaitPopupReady();
        if (SurvivalBattleStatus.Instance.IsStarting && SurvivalBattleJoinPopup.Open() is { } popup)
            yield return Wait.Until(() => popup.DoneHidden);
        OnEventCompleted();
    }
}

/// <summary>Turns a won level into a survived stage, on the board.</summary>
public sealed class SurvivalBattleWinSeqAction : SeqAction
{
    public SurvivalBattleWinSeqAction(int priority) => this.priority = priority;

    public override void Init() => seqType = SeqType.WaitToFinish;

    public override IEnumerator DoAction()
    {
        yield return SurvivalBattlePopup.Play(SurvivalBattlePopup.State.Win, "win_screen");
        OnEventCompleted();
    }
}
