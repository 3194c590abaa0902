using Velkora.Game.Events;
using Velkora.Game.Home;

namespace Velkora.Game.Tests.Events;

/// <summary>Tests that a game killed between any two writes has both a prize and the mark that it was claimed, or neither.</summary>
public sealed class PrizeKillTests
{
    const string Code = "WELCOME50";

    static DailyLoginStatus Login => DailyLoginStatus.Instance;
    static DailyTaskStatus Tasks => DailyTaskStatus.Instance;
    static PiggyBankStatus Bank => PiggyBankStatus.Instance;
    static SeasonPassStatus Season => SeasonPassStatus.Instance;

    [Theory]
    [InlineData("task", 50)]
    [InlineData("bonus", 200)]
    [InlineData("day", 150)]
    [InlineData("golden chest", 50)]
    [InlineData("piggy bank", 640)]
    [InlineData("code", 50)]
    public void A_prize_is_paid_once(string prize, int coins)
    {
        var game = RunningGame.Start(level: 13, coins: 0);
        Bank.UnLockEvent();
        game.GoHome();
        DailyTaskTests.DoTasks();
        if (prize == "bonus") HomePlay.FinishTasks(winsInARow: 5);
        (Login.StreakDayNum, Login.StreakDayClaimed, Bank.CoinNum) = (2, 1, 640);
        var claim = Find(game, prize);
        using var kills = KillSnapshots.During(game, () =>
        {
            claim();
            game.Run(1);
        });
        Assert.Equal(["0 False", $"{coins} True"], kills.CollectFindings(() => $"{PlayerStatus.Instance.Coin} {IsClaimed(prize)}"));
    }

    /// <summary>The season runs out while the store still asks about its golden pass.</summary>
    [Fact]
    public void A_season_that_ends_pays_every_prize_that_was_reached_once()
    {
        var game = RunningGame.Start(level: 2, coins: 0);
        Season.UnLockEvent();
        game.GoHome();
        Season.AccquiredKey = SeasonPassTests.AllKeys + 500;
        Season.SaveLastProgress();
        game.TapIcon<SeasonPassInfo>();
        using var kills = KillSnapshots.During(game, () =>
        {
            game.Tap("season_popup_button_activate");
            var buy = game.Await<UnlockSeasonPassPopup>().btnBuy;
            game.Tap(buy);
            game.PassTime(TimeSpan.FromDays(35));
            Assert.False(buy.Object.Active);
            game.Store.Buy();
            var close = game.Await<SeasonPassPopup>().btnClose!;
            game.Until(() => BoardPlay.IsInReach(close));
            game.Tap(close);
            game.TapThroughPrizes();
            Assert.True(Season.HasJoined); // the next season
        });
        Assert.Equal(["0 bought: 1820 7 90", "1 bought: 10460 19 270"], kills.CollectFindings(PlayOn));

        static string PlayOn()
        {
            if (Season.HasPrizeUnclaim)
            {
                SeasonPassPopup.Instance!.ShowPopup(Season, null, null);
                SeasonPassPopup.Instance.Hide();
            }
            var player = PlayerStatus.Instance;
            double minutes = Math.Round(player.lifeInfo.infRemainTime / 60);
            return $"{player.IapCount} bought: {player.Coin} {BoosterStatus.Instance[ItemID.DrillBooster]} {minutes}";
        }
    }

    /// <summary>Opens the place where a prize is claimed, and returns what claims it there.</summary>
    static Action Find(RunningGame game, string prize)
    {
        if (prize == "code") return () => RedeemCodes.Grant(RedeemCodes.Find(Code).Item!);
        if (prize is "task" or "bonus") game.TapIcon<DailyTaskInfo>();
        else if (prize == "piggy bank") game.TapIcon<PiggyBankInfo>();
        else game.TapIcon<DailyRewardInfo>();
        game.Run(0.5f);
        return prize switch
        {
            "task" => DailyTaskPopup.Existing!.taskItems[0].ClaimTask,
            "bonus" => () => DailyTaskPopup.Existing!.ClickChest(),
            "day" => DailyLoginPopup.Existing!.ClaimPrize,
            "golden chest" => () => DailyLoginPopup.Existing!.rewardInfoPopup.OnClick(),
            _ => () =>
            {
                PiggyBankPopup.Existing!.OnBreakPiggyBank();
                game.Store.Buy();
            }
        };
    }

    static bool IsClaimed(string prize) => prize switch
    {
        "task" => Tasks.taskDoneCount == 1,
        "bonus" => Tasks.CollectedBonusPrize,
        "day" => Login.StreakDayClaimed == 2,
        "golden chest" => Login.SpecialHourPrizeClaimed,
        "piggy bank" => !Bank.HasJoined,
        _ => RedeemCodes.IsCodeAlreadyUsed(Code),
    };
}
