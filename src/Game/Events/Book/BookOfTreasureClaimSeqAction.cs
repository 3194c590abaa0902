namespace Velkora.Game.Events;

/// <summary>The step after a won level that shows its books.</summary>
public sealed class BookOfTreasureClaimSeqAction : SeqAction
{
    readonly int bookNum;

    public BookOfTreasureClaimSeqAction(int priority, int bookNum) => (this.priority, this.bookNum) = (priority, bookNum);

    public override void Init() => seqType = SeqType.WaitToFinish;

    public override IEnumerator DoAction()
    {
        var popup = PopupManager.CreateNewInstance<BookOfTreasureClaimPopup>(PopupID.BookOfTreasureClaimPopup)!;
        popup.Show(bookNum);
        yield return Wait.Until(() => popup.DoneHidden);
        OnEventCompleted();
    }
}
