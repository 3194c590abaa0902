using Velkora.Game.Board;

namespace Velkora.Game.Events;

/// <summary>Passes the results of levels on to the events.</summary>
public static class EventGameResultHandler
{
    /// <param name="screws">The number of screws in the level, if its board no longer exists.</param>
    public static void OnWinLevel(Result result, int? screws = null)
    {
        result.bookCollected += screws ?? ScrewGameManager.Instance?.initialScrewCnt ?? 0;
        var log = Runtime.Current.Log; // if one event fails, the others still get their share
        foreach (var status in EventRegistry.GetAllStatuses()) log.Guard(() => status.ApplyWin(result));
        log.Guard(() => BookOfTreasureStatus.Instance.CollectBooks(result)); // it isn't in the registry
    }

    /// <summary>Does nothing: a lost level earns events nothing.</summary>
    public static void OnLoseLevel() { }
}
