using Velkora.Game;
using Velkora.Game.Director;
using Velkora.Game.Events;
using Velkora.Game.Home;
using Velkora.Game.LevelFlow;
using static Velkora.Bench.Figures;

namespace Velkora.Bench;

/// <summary>
/// Measures what the home screen costs with every icon it can have, and with the liveliest of their popups in front of it.
/// </summary>
static class HomeIcons
{
    public static void Measure()
    {
        using var game = new HeadlessHost();
        AppScene.Build();
        JoinEverything();
        SceneLoader.Instance!.LoadScene(SceneName.MenuScene);
        game.Run(2);
        SequenceManager.Instance.SkipSequence();
        PopupManager.Instance!.ClearAllPopup();
        game.Run(2);

        var home = HomeManager.Instance!;
        string icons = $"{home.eventManager.GetCurrentSideEventNumber()} icons";
        Show($"logic, {icons}", $"{Milliseconds(1000, () => game.Step()):0.000} ms a frame");
        using var renderer = new OffscreenRenderer(game.Runtime);
        renderer.Show($"drawn, {icons}", 600, () => game.Step());

        PiggyBankStatus.Instance.CoinNum = 900;
        Over("a pig that fills", () => PiggyBankPopup.Open(PiggyBankStatus.Instance));
        Over("the tasks' chest", () => DailyTaskPopup.Open());
        Over("the login's week", home.dailyRewardInfo.OpenDailyPopup);

        void Over(string what, Action open)
        {
            PopupManager.Instance!.ClearAllPopup();
            open();
            renderer.Show($"drawn, {what}", 150, () => game.Step());
        }
    }

    static void JoinEverything()
    {
        PlayerStatus.Instance.SetLevel(LevelFileManager.Instance.maxLevel + 1);
        StarterPackData.Instance.LastShowTime = AsynDateTime.GoogleNow;
        foreach (var status in EventRegistry.GetAllStatuses())
        {
            status.UnLockEvent();
            status.StartFromCalendar();
            status.ChangeState(EventStatus.EventState.Joined);
        }
        RoyalLeagueStatus.Instance.joined = true;
        PiggyBankStatus.Instance.CoinNum = PiggyBankStatus.Instance.capacity;
        var tasks = DailyTaskStatus.Instance;
        tasks.OnNewDayEnd();
        (tasks.taskDoneCount, tasks.isOpenBonusTask, tasks.NumWinStreak) = (DailyTaskStatus.Tasks!.Count, true, tasks.NumWinStreakTarget);
    }
}
