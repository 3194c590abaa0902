using Velkora.Game.Board;
using Velkora.Services.Analytics;

namespace Velkora.Game.Tests.Analytics;

public sealed class EventTests : IDisposable
{
    readonly RunningGame game = RunningGame.Start(level: 3);

    static RecordingAnalytics Service => (RecordingAnalytics)ExternalServices.Instance.Analytics;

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
        WQAnalytic.DataBucketIapShow("home_gold", WQAnalytic.ShowType.pack, WQAnalytic.TriggerType.popup, "null");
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
            (() => WQAnalytic.DataBucketIapClick(WQAnalytic.iapPlacement, WQAnalytic.iapShowType, WQAnalytic.iapTriggerType, "pass"),
                "iap_click placement=home_gold show_type=pack trigger_type=popup pack_name=pass"),
            (() => WQAnalytic.DataBucketAdImpression(WQAnalytic.AdFormat.interstitial, "p", "n", "Win", true, 0),
                "ad_impression ad_format=interstitial ad_platform=p ad_network=n placement=Win is_show=1 value=0 valueID= ad_source=n"),
            (() => WQAnalytic.DataBucketAdClick(WQAnalytic.AdFormat.video_rewarded, "p", "n", "Win"), "ad_click_ ad_format=video_rewarded"),
            (() => WQAnalytic.LiveOpsEnter("Lava", 0),
                "liveops_enter liveops_id=-1 liveops_name=Lava ui_placement=win_screen is_first_join=0 time_to_first_entry_ms=-1"),
        ])
        {
            send();
            var (name, details) = Service.Events[^1];
            Assert.StartsWith(expected, $"{name} {string.Join(' ', details.Select(each => $"{each.Name}={each.Value}"))}");
        }
    }

    [Fact]
    public void Only_the_first_purchase_is_reported_twice()
    {
        Service.Events.Clear();
        for (int i = 0; i < 2; i++) WQAnalytic.LogZEKiapPurchase(ItemID.season_pass, "Pass", default, "4.99");
        Assert.Equal(["iapPurchased_confirmed", "iap_firstpurchased", "iapPurchased_confirmed"], Service.Events.Select(sent => sent.Name));
    }

    [Theory]
    [InlineData(21, "group_5=21-25 group_10=21-30 group_20=21-40")]
    [InlineData(22, "")]
    public void The_first_level_of_each_group_reports_the_group(int level, string groups)
    {
        PlayerStatus.Instance.SetLevel(level);
        WQAnalytic.SetUserPropertiesOnWin();
        var named = Service.UserProperties.Where(each => each.Name.StartsWith("group_"));
        Assert.Equal(groups, string.Join(' ', named.Select(each => $"{each.Name}={each.Value}")));
    }

    [Theory]
    [InlineData(21, "[0,1,0,0,1,0]", 0, (1 << 21) - 1)]
    [InlineData(21, "[0,1,0,0,1,0]", 1, 1)]
    [InlineData(21, "[0,0,0,0,1,0]", 0, 143513)]
    [InlineData(20, "[0,1,0,0,0,0]", 0, 143513)]
    public void A_grid_sets_which_events_are_blocked(int rows, string row, int purchases, long mask)
    {
        PlayerStatus.Instance.IapCount = purchases;
        CollectDataBlockConfig.Instance.UpdateRemote($"[[0,1,0,0,0,0],{string.Join(',', Enumerable.Repeat(row, rows - 1))}]");
        Assert.Equal(mask, PlayerStatus.Instance.CollectDataBlock);
    }
}
