using Velkora.Game.Events;
using Velkora.Game.Tests.Player;

namespace Velkora.Game.Tests.Events;

/// <summary>Tests daily login, daily tasks and the piggy bank over a long time, and on a new device.</summary>
public sealed class DailyWeeksTests
{
    static DailyLoginStatus Login => DailyLoginStatus.Instance;
    static DailyTaskStatus Tasks => DailyTaskStatus.Instance;
    static PiggyBankStatus Bank => PiggyBankStatus.Instance;
    static PlayerStatus Player => PlayerStatus.Instance;

    [Fact]
    public void Over_five_weeks_everything_resets_when_it_should_and_pays_once()
    {
        int[] coinsOfLogin = [100, 0, 150, 0, 0, 100, 300], missed = [10, 11, 22, 23, 24];
        const int CoinsOfTasks = 190, InBankADay = 200;
        using var game = RunningGame.Start(level: 13, coins: 0);
        var first = game.Host.Device.UtcNow;
        Bank.UnLockEvent();
        var (coins, streak, inBank, roundEnd) = (0, 0, 0, first.AddDays(6));
        for (int day = 0; day < 35; day++)
        {
            if (missed.Contains(day))
            {
                streak = 0;
                continue;
            }
            var now = first.AddDays(day).AddMinutes(day);
            if (day > 0) Await(game, now, place: day % 3);
            if (now >= roundEnd) (inBank, roundEnd) = (0, now.Date.AddDays(7 - (now.DayOfWeek - DayOfWeek.Monday + 7) % 7));
            bool wasBought = inBank < 0;
            game.GoHome();
            Assert.Equal((day, streak, 0, !wasBought), (day, Login.StreakDayNum, Tasks.taskDoneCount, Bank.HasJoined));

            Play(game);
            game.GoHome();
            ClaimAll(game);
            (coins, streak) = (coins + coinsOfLogin[streak] + CoinsOfTasks, (streak + 1) % 7);
            if (!wasBought) inBank = Math.Min(1000, inBank + InBankADay);
            Assert.Equal((day, Math.Max(0, inBank)), (day, Bank.CoinNum));
            if (day is 8 or 30)
            {
                Buy(game);
                (coins, inBank) = (coins + inBank, -1);
            }
            Assert.Equal((day, coins), (day, Player.Coin));
        }
    }

    [Fact]
    public void A_new_device_gets_all_three_back()
    {
        using var game = RunningGame.Start(level: 13);
        game.UntilOnline();
        Bank.UnLockEvent();
        game.GoHome();
        HomePlay.FinishTasks(winsInARow: 2);
        (Bank.CoinNum, Login.StreakDayNum, Login.StreakDayClaimed, Login.SpecialHourPrizeClaimed) = (640, 3, 2, true);
        var end = Bank.EndTime;
        game.Run(0.5f);

        game.Restart(arrange: CloudSaveTests.KeepOnlyTheAccount);
        game.GoHome();
        Assert.Equal((640, true, $"{end:g}"), (Bank.CoinNum, Bank.UnlockShowed, $"{Bank.EndTime:g}"));
        Assert.Equal((3, 2, true), (Login.StreakDayNum, Login.StreakDayClaimed, Login.SpecialHourPrizeClaimed));
        Assert.Equal((3, 2, "3 2 500"), (Tasks.taskDoneCount, Tasks.NumWinStreak, string.Join(' ', Tasks.TaskProgresses)));
    }

    /// <summary>Lets the night pass with the game closed, in a level, or behind an open popup.</summary>
    static void Await(RunningGame game, DateTime time, int place)
    {
        if (place == 1) EnterLevel(game);
        if (place == 2 && Bank.HasJoined) game.TapIcon<PiggyBankInfo>();
        if (place == 0) game.Restart(after: time - game.Host.Device.UtcNow);
        else game.PassTime(time - game.Host.Device.UtcNow);
    }

    static void EnterLevel(RunningGame game)
    {
        SceneLoader.Instance!.LoadScene(SceneName.GameScene);
        game.Until(() => SceneLoader.Instance.IsGameScene);
    }

    static void Play(RunningGame game)
    {
        EnterLevel(game);
        DailyTaskTests.DoTasks();
    }

    static void ClaimAll(RunningGame game)
    {
        game.TapIcon<DailyRewardInfo>();
        game.Tap("dailypopup_text_tabtoclaim");
        game.Run(0.6f);
        game.TapThroughPrizes();
        if (game.Shows<DailyLoginPopup>()) game.Tap("dailypopup_text_tabtocontinue");
        game.Run(0.6f);
        game.TapIcon<DailyTaskInfo>();
        game.Until(game.Shows<DailyTaskPopup>);
        foreach (var row in DailyTaskPopup.Existing!.taskItems) row.ClaimTask();
        game.TapThroughPrizes();
        game.Press(Key.Escape);
        game.Run(0.6f);
    }

    static void Buy(RunningGame game)
    {
        game.TapIcon<PiggyBankInfo>();
        PiggyBankPopup.Existing!.OnBreakPiggyBank();
        game.Store.Buy();
        game.Run(0.5f);
    }
}
