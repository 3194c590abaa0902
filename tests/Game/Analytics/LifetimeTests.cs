namespace Velkora.Game.Tests.Analytics;

public sealed class LifetimeTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();

    static LifetimeResourceBuffer Root => LifetimeTrackManager.Buffer;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Lifetime_counters_keep_their_positions_and_survive_a_restart()
    {
        LifetimeTrackManager.Clear();
        Assert.Equal(913, Root.StrBufferSecond.Length);
        LifetimeTrackManager.MappingEarnGold(7, EarnType.none, null);
        LifetimeTrackManager.MappingEarnGold(1, EarnType.from_ads, 6);
        LifetimeTrackManager.MappingEarnGold(50, EarnType.from_ads, AdLocation.RewardX2);
        LifetimeTrackManager.MappingChest([20, 0, 0, 30], EarnType.from_free, 3);
        LifetimeTrackManager.MappingEarnBooster(ItemID.DrillBooster, 90);
        WQAnalytic.offerAds(AdLocation.AddMove);
        game.Restart();
        Assert.Equal("7$50#0#0$0#0#0#0#0#0#0#0#0#0#0#0#0#0$0#0#0#20$0#0$0", Root.GoldEarnP.StrBufferFirst);
        Assert.Equal(30, Root.LiveEarnUlmP.EarnFree["daily_reward_free_rwd"]);
        Assert.Equal(("3", "0#0#90#0"), (Root.HammerEarnP.EarnOther!.StrBuffer, Root.GoldSpendP.SpendIngameBooster.StrBuffer));
        Assert.Equal(1, Root.AdsWatchP.AdsOffer["add_move"]);
    }

    [Theory]
    [InlineData("7#x$&9", "7#0$0&9#2#3")]
    [InlineData("1#2#3#4", "1#2$12&1#2#3")]
    [InlineData("5#0$12& -2 #2147483648#&8", "5#0$12&-2#0#0")]
    public void Reading_a_text_overwrites_the_counters_that_it_covers(string text, string written)
    {
        var root = new IntSecondBuffer();
        root.AddFirstBufferRange(Group([5, 0], [12]), Group([1, 2, 3]));
        root.SyncString(text);
        Assert.Equal(written, root.StrBufferSecond);

        static IntFirstBuffer Group(params int[][] rows)
        {
            var group = new IntFirstBuffer();
            foreach (int[] counters in rows)
            {
                var row = new IntBaseBuffer();
                row.AddArray(counters);
                group.AddBaseBuffer(row);
            }
            return group;
        }
    }

    [Theory]
    [InlineData(ItemID.season_pass, "0#0#0#1#0#0")]
    [InlineData(ItemID.com_qorvex_piggybank, "0#0#0#0#1#0")]
    [InlineData(ItemID.com_qorvex_coin_1, "0#0#0#0#0#0")]
    public void A_purchase_is_counted_by_deal_and_by_success(ItemID product, string deals)
    {
        LifetimeTrackManager.MappingPurc(product, result: false);
        Assert.Equal((deals, "0#0#0#0#0#0"), (Root.EngagePurcFailP.Deal.StrBuffer, Root.EngagePurcSuccessP.Deal.StrBuffer));
    }

    [Fact]
    public void Neither_idle_time_nor_time_away_counts_as_engagement()
    {
        game.Run(3.5f);
        game.Host.Device.Advance(TimeSpan.FromHours(8)); // the device sleeps
        TapAfter(0);
        TapAfter(25);
        game.Run(4);
        Assert.Equal((7, 1), (LifetimeTrackManager.Instance!.GetTotalEngagementTime(), Lapses()));

        game.Host.Minimize();
        game.Host.Restore();
        game.Runtime.RunFrame(60); // a window that can't be seen runs no frames
        game.Run(2);
        Assert.Equal(3, Lapses());
        game.Restart();
        Assert.Equal("9#2", Root.EngageCountP.StrBufferFirst);

        static int Lapses() => Root.GameStateP.StateFocusAll["state_focus_pause"];

        void TapAfter(float seconds)
        {
            game.Run(seconds);
            game.Host.Tap(Vector2.Zero);
        }
    }
}
