namespace Velkora.Game.Events;

/// <summary>Shows the player the daily tasks, once, when they have opened.</summary>
public sealed class DailyTaskPopupSeqAction : SeqAction
{
    public DailyTaskPopupSeqAction(int priority) => this.priority = priority;

    public override void Init() => seqType = SeqType.WaitToFinish;

    public override IEnumerator DoAction()
    {
        yield return SequenceManager.WaitPopupReady();
        var popup = DailyTaskPopup.Open();
        yield return Wait.Until(() => popup.DoneHidden);
        OnEventCompleted();
    }

    public override void OnEventCompleted()
    {
        base.OnEventCompleted();
        DailyTaskStatus.Instance.UnlockShowed = true;
    }
}
