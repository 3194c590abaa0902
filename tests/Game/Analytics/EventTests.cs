using Velkora.Game.Board;
using Velkora.Services.Analytics;

namespace Velkora.Game.Tests.Analytics;

public sealed class EventTests : IDisposable
{
    readonly RunningGame game = RunningGame.Start(level: 3);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_event_has_its_name_and_its_details_in_order()
    {
        int screws = ScrewGameManager.GetCurrScrewCount();
        ScrewGameManager.Instance!.activeScrews.First(screw => screw.CanRemove()).RemoveScrew();
        game.Run(2);
        WQAnalytic.PlayedTime = 61.25f;
        string end = "level_end level=3 loop_by=3 play_type=home play_index=1 lose_index=0 play_duration=61250 mode=normal "
            + $"total_items={screws} cleared_items=1 action_seq=0 result=";
        var events = ((RecordingAnalytics)OutsideServices.Instance.Analytics).Events;
        foreach (var (send, expected) in ((Action, string)[])
        [
            (gameplay_info.Instance.DataBucketLoseGame, end + "lose lose_by=out_of_move"),
            (gameplay_info.Instance.DataBucketQuitGame, end + "quit lose_by=null"),
            (() => WQAnalytic.g_gamePlayed(GameResult.Quit, 2, 0, 0, 95, 9, 1, ""), "g_gamePlayed_2 gameplay_info_1=Q_3_5_"),
            (() => WQAnalytic.ad_impression("", new("AddMove", null, "video", "u", 0.5)),
                "ad_impression_zek placement=AddMove##video valueID=.5 "),
            (() => WQAnalytic.LogZEKCoinSpend(WQAnalytic.GamePlacement.BuyBooster, 90, ItemID.DrillBooster),
                "coins_spend place=BuyBoosterDrillBooster value=90 level=3"),
            (() => WQAnalytic.i_tutorialShow("Shop", 2), "i_tutorialShow_Shop_2 state=1"),
        ])
        {
            send();
            var (name, details) = events[^1];
            Assert.StartsWith(expected, $"{name} {string.Join(' ', details.Select(each => $"{each.Name}={each.Value}"))}");
        }
    }

    [Fact]
    public void Lifetime_counters_keep_their_places_and_outlast_a_restart()
    {
        LifetimeTrackManager.Clear();
        Assert.Equal(913, LifetimeTrackManager.Buffer.StrBufferSecond.Length);
        LifetimeTrackManager.MappingEarnGold(7, EarnType.none, null);
        LifetimeTrackManager.MappingEarnGold(1, EarnType.from_ads, 6);
        LifetimeTrackManager.MappingEarnGold(50, EarnType.from_ads, AdLocation.RewardX2);
        LifetimeTrackManager.MappingChest([20, 0, 0, 30], EarnType.from_free, 3);
        LifetimeTrackManager.MappingEarnBooster(ItemID.DrillBooster, 90);
        WQAnalytic.offerAds(AdLocation.AddMove);
        game.Restart();
        var root = LifetimeTrackManager.Buffer;
        Assert.Equal("7$50#0#0$0#0#0#0#0#0#0#0#0#0#0#0#0#0$0#0#0#20$0#0$0", root.GoldEarnP.StrBufferFirst);
        Assert.Equal(30, root.LiveEarnUlmP.EarnFree["daily_reward_free_rwd"]);
        Assert.Equal(("3", "0#0#90#0"), (root.HammerEarnP.EarnOther!.StrBuffer, root.GoldSpendP.SpendIngameBooster.StrBuffer));
        Assert.Equal(1, root.AdsWatchP.AdsOffer["add_move"]);
    }

    [Theory]
    [InlineData(21, "[0,1,0,0,1,0]", 0, (1 << 21) - 1)]
    [InlineData(21, "[0,1,0,0,1,0]", 1, 1)]
    [InlineData(21, "[0,0,0,0,1,0]", 0, 143513)]
    [InlineData(20, "[0,1,0,0,0,0]", 0, 143513)]
    public void A_grid_says_what_is_blocked(int rows, string row, int purchases, long mask)
    {
        PlayerStatus.Instance.IapCount = purchases;
        CollectDataBlockConfig.Instance.UpdateRemote($"[[0,1,0,0,0,0],{string.Join(',', Enumerable.Repeat(row, rows - 1))}]");
        Assert.Equal(mask, PlayerStatus.Instance.CollectDataBlock);
    }
}
