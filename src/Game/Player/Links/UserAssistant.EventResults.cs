using Velkora.Game.Events;

namespace Velkora.Game.Player;

/// <summary>The events hear how a level has ended.</summary>
partial class UserAssistant
{
    /// <summary>That of the last level that was won in this run.</summary>
    public Result? GameResult { get; private set; }

    public void ResetGameResult() => GameResult = null;

    public void OnWinLevel(Result result)
    {
        ApplyMultiplier(result, GetMultiply(result.type));
        EventGameResultHandler.OnWinLevel(result);
        foreach (var status in EventRegistry.GetAllStatuses()) status.OnWinLevel(result);
        GameResult = result;
    }

    /// <summary>The player has given up. So many events may show a popup about it, and then the caller goes on.</summary>
    public void OnLoseLevel(Action? onDone = null, int maxShowPopup = EventRegistry.MaxShowLosePopup, bool highPriorityFirst = true)
    {
        EventGameResultHandler.OnLoseLevel();
        if (Runtime.Clock.Scale == 0) Runtime.Clock.Scale = 1; // their popups count the game's time
        var statuses = EventRegistry.GetAllStatuses().ToList();
        foreach (var status in statuses) status.OnLoseLevel();
        var ordered = statuses.OrderBy(status => highPriorityFirst ? -status.LosePopupPriority : status.LosePopupPriority);
        CoroutineHandler.Instance!.StartRoutine(ShowLosePopups(ordered, maxShowPopup, onDone));
    }

    static IEnumerator ShowLosePopups(IEnumerable<EventStatus> statuses, int maxShowPopup, Action? onDone)
    {
        var flows = statuses.Select(status => status.IE_ShowLosePopupFlow()).OfType<IEnumerator>();
        foreach (var flow in flows.Take(maxShowPopup)) yield return flow;
        onDone.SafeInvoke();
    }
}
