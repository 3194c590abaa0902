namespace Velkora.Game.Events;

/// <summary>A step that opens a popup once the screen is free, and ends when the popup has closed.</summary>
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

    /// <summary>Opens the popup. Returns null if there turns out to be nothing to show.</summary>
    protected abstract BasePopup? Open();
}
