using Velkora.Game.Events;

namespace Velkora.Game.Player;

/// <summary>The events hear how a level has ended.</summary>
partial class UserAssistant
{
    const string UnreportedWinKey = "UnsharedWin";

    /// <summary>So many seconds a win of the last run waits for the login, since some events tell the backend of it.</summary>
    const float LoginTimeout = 10;

    /// <summary>That of the last level that was won in this run.</summary>
    public Result? GameResult { get; private set; }

    public void ResetGameResult() => GameResult = null;

    /// <summary>Keeps a win for the events until the win popup tells them of it. If the game ends before, its next start does.</summary>
    public static void StoreUnreportedWin(Result result, int screws)
    {
        Preferences.Set(UnreportedWinKey, Json.Write(new UnreportedWin { result = result, screws = screws }));
        Runtime.Current.Log.Guard(DailyLoginStatus.Instance.KeepStreakAlive); // the next start may be on another day
    }

    /// <param name="screws">Those of the level, when its board is gone.</param>
    public void OnWinLevel(Result result, int? screws = null) => DataPersistent.RunInTransaction(() =>
    {
        Preferences.Delete(UnreportedWinKey);
        ApplyMultiplier(result, GetMultiply(result.type));
        EventGameResultHandler.OnWinLevel(result, screws);
        foreach (var status in EventRegistry.GetAllStatuses()) Runtime.Log.Guard(() => status.OnWinLevel(result));
        GameResult = result;
    });

    /// <summary>The player has given up. So many events may show a popup about it, and then the caller goes on.</summary>
    public void OnLoseLevel(Action? onDone = null, int maxShowPopup = EventRegistry.MaxShowLosePopup, bool highPriorityFirst = true)
    {
        EventGameResultHandler.OnLoseLevel();
        if (Runtime.Clock.Scale == 0) Runtime.Clock.Scale = 1; // their popups count the game's time
        var statuses = EventRegistry.GetAllStatuses().ToList();
        foreach (var status in statuses) Runtime.Log.Guard(status.OnLoseLevel);
        Runtime.Log.Guard(DailyLoginStatus.Instance.KeepStreakAlive);
        var ordered = statuses.OrderBy(status => highPriorityFirst ? -status.LosePopupPriority : status.LosePopupPriority);
        CoroutineHandler.Instance!.StartRoutine(ShowLosePopups(ordered, maxShowPopup, onDone), failed: onDone.SafeInvoke);
    }

    static IEnumerator ShowLosePopups(IEnumerable<EventStatus> statuses, int maxShowPopup, Action? onDone)
    {
        var flows = statuses.Select(status => status.IE_ShowLosePopupFlow()).OfType<IEnumerator>();
        foreach (var flow in flows.Take(maxShowPopup)) yield return flow;
        onDone.SafeInvoke();
    }

    /// <summary>The game may have ended before the win popup, or between that and the battle's board.</summary>
    IEnumerator ReportWinOfLastRun()
    {
        var win = Preferences.Has(UnreportedWinKey) ? Json.Read<UnreportedWin>(Preferences.GetText(UnreportedWinKey)) : null;
        while (AsynDateTime.IsAsking) yield return null;
        if (win == null && !SurvivalBattleStatus.Instance.isStageOwed) yield break;
        double end = Runtime.Clock.RealTime + LoginTimeout;
        while (!SignInManager.Instance!.IsLoggedIn && Runtime.Clock.RealTime < end) yield return null;
        AsynDateTime.RunWhenTimeIsKnown(_ => DataPersistent.RunInTransaction(() =>
        {
            if (win != null) OnWinLevel(win.result, win.screws);
            SurvivalBattleStatus.Instance.CountPendingStage();
        }));
    }

    sealed class UnreportedWin
    {
        public Result result = new();
        public int screws;
    }
}
