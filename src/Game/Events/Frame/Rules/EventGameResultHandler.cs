using Velkora.Game.Board;

namespace Velkora.Game.Events;

/// <summary>Books the end of a level into the events.</summary>
public static class EventGameResultHandler
{
    public static void OnWinLevel(Result result)
    {
        if (ScrewGameManager.Instance is { } board) result.bookCollected += board.initialScrewCnt;
        foreach (var status in EventRegistry.GetAllStatuses()) status.BookWin(result);
        BookOfTreasureStatus.Instance.CollectBooks(result); // it has no row
    }

    /// <summary>A lost level brings them nothing.</summary>
    public static void OnLoseLevel() { }
}
