namespace Velkora.Game.Events;

/// <summary>The step after a won level that shows the books it earned.</summary>
public sealed class BookOfTreasureClaimSeqAction(int priority, int bookNum) : PopupSeqAction(priority)
{
    protected override BasePopup Open()
    {
        var popup = PopupManager.CreateNewInstance<BookOfTreasureClaimPopup>(PopupID.BookOfTreasureClaimPopup)!;
        popup.Show(bookNum);
        return popup;
    }
}
