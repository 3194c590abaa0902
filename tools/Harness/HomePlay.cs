using Velkora.Game.Events;
using Velkora.Game.Home;

namespace Velkora.Harness;

/// <summary>What a player does with the icons on the home screen.</summary>
public static class HomePlay
{
    /// <summary>Returns an icon, even if it is out of sight or has been lifted by a tutorial.</summary>
    public static T Icon<T>() where T : Component =>
        HomeManager.Instance!.eventManager.events.OfType<T>().FirstOrDefault()
        ?? HomeManager.Instance.Object.GetBelow<T>(includeInactive: true)!;

    /// <summary>Taps an icon, as soon as a finger can reach it.</summary>
    public static void TapIcon<T>(this RunningGame game) where T : Component
    {
        var button = Icon<T>().Get<Button>()!;
        game.Until(() => HomeManager.Instance!.IsShowing && BoardPlay.IsInReach(button), what: typeof(T).Name);
        game.Tap(button);
    }

    /// <summary>Opens the chest and takes the prizes that are shown over the screen, if any are.</summary>
    public static void TapThroughPrizes(this RunningGame game) => game.Until(() =>
    {
        var shows = SpawnerManager.Instance!.RunningSpawners;
        if (shows.OfType<PrizeSpawner>().Any(show => show.ClaimReady || show.chestState == ChestState.Spawned))
            game.Host.Tap(new Vector2(270, 200));
        return shows.Count == 0;
    }, what: "the prizes");

    /// <summary>Marks all of the day's tasks as claimed, with this many wins in a row since then.</summary>
    public static void FinishTasks(int winsInARow)
    {
        var status = DailyTaskStatus.Instance;
        status.TaskProgresses = DailyTaskStatus.Tasks!.ConvertAll(task => task.target);
        status.TaskStates = DailyTaskStatus.Tasks.ConvertAll(_ => TaskState.Claimed);
        (status.taskDoneCount, status.isOpenBonusTask, status.NumWinStreak) = (status.TaskStates.Count, true, winsInARow);
    }
}
