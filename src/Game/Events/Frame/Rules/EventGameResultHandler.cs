using Velkora.Game.Board;

namespace Velkora.Game.Events;

/// <summary>Books the end of a level into the events.</summary>
public static class EventGameResultHandler
{
    /// <param name="screws">Those of the level, when its board is gone.</param>
    public static void OnWinLevel(Result result, int? screws = null)
    {
        result.bookCollected += screws ?? ScrewGameManager.Instance?.initialScrewCnt ?? 0;
        var log = Runtime.Current.Log; // an event that fails keeps its own share from the player, and no more
        foreach (var status in EventRegistry.GetAllStatuses()) log.Guard(() => status.ApplyWin(result));
        log.Guard(() => BookOfTreasureStatus.Instance.CollectBooks(result)); // it has no row
    }

    /// <summary>A lost level brings them nothing.</summary>
    public static void OnLoseLevel() { }
}
