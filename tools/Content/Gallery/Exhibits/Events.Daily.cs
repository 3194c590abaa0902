using Velkora.Game.Events;
using Velkora.Game.LevelFlow;

namespace Velkora.Content.Gallery;

static class DailyExhibits
{
    static PiggyBankStatus Bank => PiggyBankStatus.Instance;
    static DailyTaskStatus Tasks => DailyTaskStatus.Instance;
    static DailyLoginStatus Login => DailyLoginStatus.Instance;

    [Exhibit("piggy-bank", 640)]
    [Exhibit("piggy-bank-low", 100)]
    [Exhibit("piggy-bank-full", 1000)]
    public static void Piggy(Stand stand, int coins)
    {
        AtHome(stand, inBank: coins);
        stand.Game.TapIcon<PiggyBankInfo>();
    }

    [Exhibit("piggy-bank-filling")]
    public static void Filling(Stand stand)
    {
        Piggy(stand, coins: 640);
        stand.Delay = 0.8f;
    }

    [Exhibit("piggy-bank-bought")]
    public static void Bought(Stand stand)
    {
        Piggy(stand, coins: 640);
        stand.Game.Run(2);
        stand.Game.Tap(PiggyBankPopup.Existing!.breakPiggyBtn);
        stand.Game.Run(0.5f);
        stand.Game.Store.Buy();
        stand.Delay = 0.5f;
    }

    [Exhibit("piggy-lesson-1", 0)]
    [Exhibit("piggy-lesson-2", 1)]
    [Exhibit("piggy-lesson-3", 2)]
    public static void Lesson(Stand stand, int taps)
    {
        var game = stand.Start(level: 4, lessons: true);
        game.GoHome();
        for (int tap = 0; tap < taps; tap++)
        {
            game.Run(1.5f);
            game.Host.Tap(HomePlay.Icon<PiggyBankInfo>().Get<Button>()!.WindowCenter);
        }
    }

    [Exhibit("daily-icons")]
    public static void Icons(Stand stand) => AtHome(stand, inBank: 1000);

    [Exhibit("daily-login", 2, 10)]
    [Exhibit("daily-login-week", 6, 23)]
    [Exhibit("golden-hour", 2, 12)]
    public static void Days(Stand stand, int day, int hour)
    {
        AtHome(stand, hour: hour);
        (Login.StreakDayNum, Login.StreakDayClaimed) = (day, day - 1);
        stand.Game.TapIcon<DailyRewardInfo>();
    }

    [Exhibit("golden-minute")]
    public static void GoldenMinute(Stand stand)
    {
        AtHome(stand, hour: 0);
        DailyLoginConfig.Instance.configManager.timeRanges = [];
        stand.Game.TapIcon<DailyRewardInfo>();
    }

    [Exhibit("chest-prize")]
    public static void GoldenInfo(Stand stand)
    {
        Days(stand, day: 2, hour: 10);
        stand.Game.Run(1);
        stand.Game.Tap(DailyLoginPopup.Existing!.rewardInfoPopup.infoBtn!);
    }

    [Exhibit("daily-login-claimed")]
    public static void Claimed(Stand stand)
    {
        AtHome(stand, hour: 12);
        Login.SpecialHourPrizeClaimed = true;
        stand.Game.TapIcon<DailyRewardInfo>();
        stand.Game.Tap("dailypopup_text_tabtoclaim");
        stand.Delay = 0.7f;
    }

    [Exhibit("daily-tasks")]
    public static void TaskList(Stand stand)
    {
        AtHome(stand);
        (Tasks.TaskProgresses, Tasks.taskDoneCount) = ([3, 1, 500], 1);
        Tasks.UpdateTaskState(2, TaskState.Claimed);
        stand.Game.TapIcon<DailyTaskInfo>();
    }

    [Exhibit("daily-tasks-preview")]
    public static void Preview(Stand stand)
    {
        TaskList(stand);
        stand.Game.Run(1);
        stand.Game.Tap(DailyTaskPopup.Existing!.rewardInfoPopup.Get<Button>()!);
    }

    [Exhibit("daily-tasks-bonus", 3, false)]
    [Exhibit("daily-tasks-chest", 5, false)]
    [Exhibit("daily-tasks-done", 5, true)]
    public static void Bonus(Stand stand, int wins, bool isCollected)
    {
        AtHome(stand);
        HomePlay.FinishTasks(wins);
        Tasks.CollectedBonusPrize = isCollected;
        stand.Game.TapIcon<DailyTaskInfo>();
        stand.Delay = 1.85f;
    }

    [Exhibit("give-up-bonus")]
    public static void GiveUp(Stand stand)
    {
        var game = stand.Start(level: 12, coins: 2450);
        HomePlay.FinishTasks(winsInARow: 3);
        game.Lose();
        game.Press(Key.Escape);
    }

    [Exhibit("quit-bonus", 0)]
    [Exhibit("quit-event", 1)]
    public static void Quit(Stand stand, int stages)
    {
        var game = stand.Start(level: 17);
        HomePlay.FinishTasks(winsInARow: 3);
        if (stages > 0) game.JoinBattle(stages);
        PopupManager.CreateNewInstance<WarningQuitPopup>(PopupID.WarningQuitPopup)!.ShowPopup();
    }

    static void AtHome(Stand stand, int inBank = 0, int hour = 10)
    {
        var game = stand.Start(level: 14, coins: 2450, host => host.Device.UtcNow = host.Device.UtcNow.Date.AddHours(hour));
        Bank.UnLockEvent();
        Bank.StartFromCalendar();
        Bank.CoinNum = inBank;
        game.GoHome();
    }
}
