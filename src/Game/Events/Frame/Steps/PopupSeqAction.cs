namespace Velkora.Game.Events;

/// <summary>A step that opens a popup once the screen is free, and lasts until that has gone.</summary>
public abstract class PopupSeqAction : SeqAction
{
    protected PopupSeqAction(int priority) => this.priority = priority;

    public override void Init() => seqType = SeqType.WaitToFinish;

    public override IEnumerator DoAction()
    {
        yield return SequenceManager.WaitPopupReady();
        if (Open() is { } popup) yield return Wait.Until(() => popup.DoneHidden);
        OnEventCompleted();
    }

    /// <summary>Null when there is nothing to show after all.</summary>
    protected abstract BasePopup? Open();
}
