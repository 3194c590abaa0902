using Velkora.Game.Events;

namespace Velkora.Game.Player;

// Tells the events how a level has ended.
partial class UserAssistant
{
    const string UnreportedWinKey = "UnsharedWin";

    /// <summary>How long a win from the last run waits for the login, in seconds, because some events report it to the backend.</summary>
    const float LoginTimeout = 10;

    /// <summary>The last win that was reported to the events. That can be one from the last run.</summary>
    public Result? GameResult { get; private set; }

    public void ResetGameResult() => GameResult = null;

    /// <summary>
    /// Stores a win until the win popup reports it to the events. If the game closes before that, the next start reports it.
    /// </summary>
    public static void StoreUnreportedWin(Result result, int screws)
    {
        Preferences.Set(UnreportedWinKey, Json.Write(new UnreportedWin { result = result, screws = screws }));
        Runtime.Current.Log.Guard(DailyLoginStatus.Instance.KeepStreakAlive); // the next start may be on another day
    }

    /// <param name="screws">The number of screws in the level, if its board no longer exists.</param>
    public void OnWinLevel(Result result, int? screws = null) => DataPersistent.RunInTransaction(() =>
    {
        Preferences.Delete(UnreportedWinKey);
        ApplyMultiplier(result, GetMultiply(result.type));
        EventGameResultHandler.OnWinLevel(result, screws);
        foreach (var status in EventRegistry.GetAllStatuses()) Runtime.Log.Guard(() => status.OnWinLevel(result));
        GameResult = result;
    });

    /// <summary>
    /// Reports a loss to the events once the player has given up. Up to <paramref name="maxShowPopup"/> of them may show a popup about
    /// it, and then <paramref name="onDone"/> is called.
    /// </summary>
    public void OnLoseLevel(Action? onDone = null, int maxShowPopup = EventRegistry.MaxShowLosePopup, bool highPriorityFirst = true)
    {
        EventGameResultHandler.OnLoseLevel();
        if (Runtime.Clock.Scale == 0) Runtime.Clock.Scale = 1; // their popups run on game time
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

    /// <summary>
    /// Reports a win that the last run didn't, because the game closed before the win popup or between that and the survival battle's
    /// board.
    /// </summary>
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
