using Velkora.Game.Events;
using Velkora.Game.Tests.Player;
using Velkora.Game.Tests.Ui;
using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Tests.Events;

/// <summary>Tests the rules of the season. Its stages take 3, 3, 3, seven times 5 and then 10 keys.</summary>
public sealed class SeasonPassTests
{
    public const int AllKeys = 234;

    static SeasonPassStatus Season => SeasonPassStatus.Instance;
    static PlayerStatus Player => PlayerStatus.Instance;

    [Theory]
    [InlineData(2, 0, 0, 2, 0, 1)]
    [InlineData(2, 1, 1, 0, 0, 2)]
    [InlineData(0, 16, 4, 2, 0, 5)]
    [InlineData(AllKeys - 1, 24, 29, 3, 200, 30)]
    [InlineData(AllKeys + 7, 5, 29, 2, 100, 30)]
    [InlineData(AllKeys + 499, 30, 29, 10, 5000, 30)]
    [InlineData(AllKeys + 500, 5, 29, 10, 5000, 30)]
    public void Keys_complete_stages_and_then_fill_the_bank(int before, int gain, int stage, int keys, int bank, int waiting)
    {
        using var game = Running(before);
        Season.ApplyWin(new() { keyCollected = gain });
        Assert.Equal((stage, keys), (Season.currentSeasonNumber, Season.acquiredKey));
        Assert.Equal((bank, waiting), (Season.coinBank, Season.UnclaimedCount));
    }

    [Theory]
    [InlineData("{}")]
    [InlineData("""{"seasonPassData":[{},{},{}],"bookOfTreasureData":[{}]}""")]
    public void A_broken_table_of_stages_keeps_nobody_from_playing(string tables)
    {
        using var game = RunningGame.Start(level: 20, arrange: _ => DataSetter.Instance.dataSet = Json.Read<EventDataSet>(tables));
        Season.UnLockEvent();
        Season.StartFromCalendar();
        Season.ApplyWin(new() { keyCollected = 4 });
        game.GoHome();
        game.TapIcon<SeasonPassInfo>();
        game.Await<SeasonPassPopup>();
        game.Run(2);
    }

    [Fact]
    public void The_bank_pays_once_when_it_is_full_and_the_pass_is_golden()
    {
        using var game = Running(AllKeys + 500);
        int coins = Player.Coin;
        Assert.False(Season.ClaimCoinBank());
        Season.GoldenPassActivated = true;
        Assert.Equal((61, true), (Season.UnclaimedCount, Season.ClaimCoinBank()));
        game.Restart();
        Season.AccquiredKey += 500;
        Assert.Equal((false, 0, 10, coins + 5000), (Season.ClaimCoinBank(), Season.coinBank, Season.acquiredKey, Player.Coin));
    }

    [Theory]
    [InlineData(8, 5)]
    [InlineData(6, 5)]
    [InlineData(2, 2)]
    public void Eight_lives_survive_a_restart_and_end_with_the_season(int lives, int livesThen)
    {
        using var game = Running(keys: 0);
        game.Run(1);
        Player.lifeInfo.ClearInfiniteTime();
        Season.GoldenPassActivated = true;
        Player.lifeInfo.Number = lives;
        game.Restart();
        game.Run(2);
        Assert.Equal((8, lives), (Player.lifeInfo.MaxLife, Player.lifeInfo.Number));
        Season.StartFromCalendar();
        game.Run(2);
        Assert.Equal((5, livesThen, false), (Player.lifeInfo.MaxLife, Player.lifeInfo.Number, Season.GoldenPassActivated));
    }

    [Fact]
    public void A_golden_pass_also_fills_the_lives_that_are_missing_when_unlimited_ones_end()
    {
        using var game = Running(keys: 0);
        game.Run(1);
        var lives = Player.lifeInfo;
        lives.ClearInfiniteTime();
        lives.Number = 1;
        lives.AddInfiniteTime(60);
        Season.GoldenPassActivated = true;
        game.PassTime(TimeSpan.FromMinutes(2));
        Assert.Equal((false, 8), (lives.isInfinite, lives.Number));
    }

    [Fact]
    public void Over_five_weeks_with_days_missed_each_prize_that_is_reached_is_paid_once()
    {
        using var game = RunningGame.Start(level: 2, coins: 0);
        Season.UnLockEvent();
        List<int> stages = [];
        foreach (int daysAway in (int[])[0, 1, 6, 12, 7, 3, 1, 5])
        {
            game.Restart(after: TimeSpan.FromDays(daysAway));
            game.GoHome();
            Season.ApplyWin(new() { keyCollected = 4 });
            stages.Add(Season.currentSeasonNumber);
            var cell = AddCell();
            for (int stage = 0; stage <= Season.EndStage; stage++)
            {
                cell.SetData(new SeasonPassItemData(Season, stage, Season.Progress).freeData, "Test");
                cell.OnClaimItem();
            }
        }
        Assert.Equal([1, 2, 3, 4, 5, 1, 2, 3], stages);
        Assert.Equal((80 + 80 + 100 + 80 + 80, 1 + 2), (Player.Coin, BoosterStatus.Instance[ItemID.DrillBooster]));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_new_device_gets_stage_claims_and_golden_pass_back(bool hasOtherSeason)
    {
        using var game = RunningGame.Start(level: 3);
        Season.StartFromCalendar();
        (Season.AccquiredKey, Season.GoldenPassActivated) = (7, true);
        Season.MarkClaimed(isGolden: false, 0);
        Season.MarkClaimed(isGolden: false, 2);
        game.Run(0.5f);
        Assert.Equal("0.2.|", ServerDataSave.ServerData!.SeasonPassData.ClaimedSequence);
        game.Restart(arrange: CloudSaveTests.KeepOnlyTheAccount);
        if (hasOtherSeason) DataPersistent.RunInTransaction(() =>
        {
            Season.EndTime -= TimeSpan.FromDays(1);
            Season.vipStatus[1] = PrizeState.Claimed;
            Season.ReadServer();
        });
        Assert.Equal((EventState.Joined, 2, 1, 8), (Season.state, Season.currentSeasonNumber, Season.acquiredKey, Player.lifeInfo.MaxLife));
        Assert.Equal([PrizeState.Claimed, PrizeState.Unclaim, PrizeState.Claimed, PrizeState.Locked], Season.freeStatus[..4]);
        Assert.Equal([PrizeState.Unclaim, PrizeState.Unclaim, PrizeState.Unclaim, PrizeState.Locked], Season.vipStatus[..4]);
    }

    [Theory]
    [InlineData(PrizeID.Coin, 250, "x250", false)]
    [InlineData(PrizeID._1HourLive, 1, "1h", true)]
    [InlineData(PrizeID._30MinuteBomb, 1, "30m", true)]
    [InlineData(PrizeID._15MinuteCoinDouble, 1, "15m", false)]
    [InlineData(PrizeID.CustomUnlimitedLive, 3600, "x3600", false)]
    public void A_prize_shows_its_number_or_its_time(PrizeID id, int number, string text, bool isMarked)
    {
        using var game = RunningGame.Launch();
        var cell = SeasonPassPrizeItem.Build(game.Host.AddScreen(), Place.Fill(), isGolden: false);
        cell.infiniteIcon = new SceneObject("Mark");
        cell.SetData(PrizeItemData.Of([new(id, number)]), "Test");
        Assert.Equal((text, isMarked), (cell.prizeNumTxt!.Text, cell.infiniteIcon.Active));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 0.6f)]
    [InlineData(3, 0)]
    public void A_standalone_badge_shows_how_far_the_keys_reach_beyond_it(int number, float share)
    {
        using var game = RunningGame.Launch();
        var stage = Lists.NewRow(100).AddStage(new NumberItemBase(), spacing: 200);
        var badge = new SeasonNumber
        {
            seasonNumBG = (SpriteChange)stage.numberStates[0],
            seasonNumTxt = stage.numberTxt,
            progress = stage.progress!,
        };
        badge.SetData(new(number, unlocked: true, isLastIndex: false, acquiredKey: 3, keyNumRequired: 5, currentSeasonNumber: 2));
        Assert.Equal(($"{number}", share), (badge.seasonNumTxt.Text, badge.progress.Value));
    }

    [Fact]
    public void A_program_killed_at_any_moment_has_paid_each_prize_that_it_has_marked_as_claimed()
    {
        using var folder = new TestFolder();
        for (int round = 0; round < 2; round++)
        {
            KilledProgram.Run(folder, lines: Random.Shared.Next(1, 30), nameof(ClaimSeasons));
            using var host = new HeadlessHost(data: folder);
            AppScene.Build();
            int claims = Season.winCountPerEvent + Season.freeStatus.Count(prize => prize == PrizeState.Claimed);
            Assert.Equal(1 + claims, BoosterStatus.Instance[ItemID.DrillBooster]);
        }
    }

    /// <summary>Claims a drill at the first stage of one season after another, and counts the seasons.</summary>
    internal static void ClaimSeasons(string folder)
    {
        using var host = new HeadlessHost(data: folder);
        AppScene.Build();
        var cell = AddCell();
        while (true)
        {
            cell.SetData(new() { prizeID = PrizeID.DrillBooster, prizeNum = 1, itemIndex = 0 }, "Test");
            cell.OnClaimItem();
            Console.WriteLine(++Season.winCountPerEvent);
            Season.StartFromCalendar();
        }
    }

    static SeasonPassPrizeItem AddCell() => SeasonPassPrizeItem.Build(Lists.NewRow(400), Place.Fill(), isGolden: false);

    static RunningGame Running(int keys)
    {
        var game = RunningGame.Launch();
        Season.StartFromCalendar();
        Season.AccquiredKey = keys;
        return game;
    }
}
