using Velkora.Game.Events;

namespace Velkora.Content.Gallery;

/// <summary>The book of treasure isn't open to players yet, so these exhibits register the event and start it themselves.</summary>
static class BookExhibits
{
    static BookOfTreasureStatus Book => BookOfTreasureStatus.Instance;

    [Exhibit("book-home")]
    public static void Icon(Stand stand)
    {
        stand.Start(level: 2);
        EventRegistry.Register(EventMetadata.Of<BookOfTreasureStatus>(LiveOpsID.Book_Of_Treasure) with
        {
            icon = EventIconRow.Of(BookOfTreasureInfo.Build, EventSide.Left, order: 0),
        });
        Book.UnLockEvent();
        Book.StartFromCalendar();
        Book.AcquiredNumber = 2110;
        Book.ResetLastProgress();
        stand.Game.GoHome();
    }

    [Exhibit("book")]
    public static void Stages(Stand stand)
    {
        Icon(stand);
        BookOfTreasureInfo.ShowBookOfTreasure();
    }

    [Exhibit("book-start")]
    public static void Start(Stand stand)
    {
        Icon(stand);
        BookOfTreasureStartPopup.Instance!.ShowPopup(Book, null, null);
    }

    [Exhibit("book-claim", 0.6f)]
    [Exhibit("book-prizes", 5f)]
    public static void Claim(Stand stand, float seconds)
    {
        const int Books = 150;
        Icon(stand);
        Book.AcquiredNumber += Books;
        BookOfTreasureClaimPopup.Instance!.Show(Books);
        stand.Delay = seconds;
    }
}
