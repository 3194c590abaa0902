namespace Velkora.Game.Tests.Player;

public sealed class PrizeTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(PrizeID.Coin, 40, "coins 40")]
    [InlineData(PrizeID.DrillBooster, 2, "drill 2")]
    [InlineData(PrizeID.BroomBooster, 2, "broom 2")]
    [InlineData(PrizeID.MagnetBooster, 2, "magnet 2")]
    [InlineData(PrizeID.HammerBooster, 2, "hammer 2")]
    [InlineData(PrizeID._15MinuteLive, 3, "lives 900")]
    [InlineData(PrizeID._30MinuteLive, 0, "lives 1800")]
    [InlineData(PrizeID._1HourLive, 1, "lives 3600")]
    [InlineData(PrizeID._1HourLive, 7200, "lives 7200")]
    [InlineData(PrizeID.CustomUnlimitedLive, 60, "lives 60")]
    [InlineData(PrizeID.GoldenChest, 1, "")]
    public void A_prize_gives_what_it_promises(PrizeID prize, int number, string gain)
    {
        var before = Owned();
        UserAssistant.ClaimPrize(new(prize, number), "Test");
        Assert.Equal(gain, string.Join(' ', Owned().Zip(before, (now, then) => (now.Name, now.Amount - then.Amount))
            .Where(change => change.Item2 != 0).Select(change => $"{change.Name} {change.Item2}")));

        static (string Name, double Amount)[] Owned() =>
        [
            ("coins", PlayerStatus.Instance.Coin),
            ("drill", BoosterStatus.Instance[ItemID.DrillBooster]),
            ("broom", BoosterStatus.Instance[ItemID.BroomBooster]),
            ("magnet", BoosterStatus.Instance[ItemID.MagnetBooster]),
            ("hammer", BoosterStatus.Instance[ItemID.HammerBooster]),
            ("lives", PlayerStatus.Instance.lifeInfo.infRemainTime),
        ];
    }

    [Theory]
    [InlineData("8:1 10:1 10:5400", "3:165")]
    [InlineData("12:7 14:1 26:0 17:2 0:5 4:2 0:7", "0:12 5:15 7:30 9:15 12:2 14:15")]
    [InlineData("-1:9 20:1 29:60", "")]
    public void Prizes_of_the_same_kind_are_added_up(string prizes, string slots)
    {
        var bundle = new Invt(Pairs(prizes).Select(prize => new PrizeData((PrizeID)prize.Key, prize.Value)));
        Assert.Equal(Pairs(slots),
            bundle.data.Index().Where(slot => slot.Item > 0).Select(slot => KeyValuePair.Create(slot.Index, slot.Item)));
        Assert.Equal(bundle.data, new Invt(bundle.ToPrizeData()).data);

        static IEnumerable<KeyValuePair<int, int>> Pairs(string text) =>
            text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(pair => pair.Split(':'))
                .Select(pair => KeyValuePair.Create(int.Parse(pair[0]), int.Parse(pair[1])));
    }

    [Theory]
    [InlineData(20, 100, true)]
    [InlineData(21, 101, false)]
    public void The_value_of_a_bundle_is_calculated_from_the_table(int coins, float worth, bool isWithin)
    {
        PrizeValueConfig.Instance.allPrizeValueConfig = new() { m = 100, v = [1, 0, 0, 0, 40] };
        var bundle = new Invt([new(PrizeID.Coin, coins), new(PrizeID.DrillBooster, 2), new(PrizeID.HammerBooster, 9)]);
        Assert.Equal((worth, isWithin), (bundle.GetInventoryValue(), bundle.IsWithinMaxValue()));
    }

    [Fact]
    public void A_reward_is_paid_even_without_its_presentation_but_never_after_it_was_withdrawn()
    {
        UserAssistant.AddPenddingReward("Win Level", new(PrizeID.Coin, 40));
        UserAssistant.AddPenddingReward("Win Level", new(PrizeID.Coin, 10));
        UserAssistant.AddPenddingReward("Win Streak", new(PrizeID.Coin, 1000));
        UserAssistant.AddPenddingReward("DailyReward", new(PrizeID.Coin, 5));
        Assert.Equal(100, PlayerStatus.Instance.Coin);
        UserAssistant.ApplyPenddingRewards("Win Level");
        Assert.Equal(150, PlayerStatus.Instance.Coin);
        UserAssistant.RemovePenddingReward("Win Streak");
        UserAssistant.CheckPenddingRewards();
        UserAssistant.ApplyPenddingRewards("DailyReward");
        Assert.Equal(155, PlayerStatus.Instance.Coin);

        Assert.False(UserAssistant.SpendCoin(156, "Test", ""));
        Assert.True(UserAssistant.SpendCoin(155, "Test", ""));
        Assert.Equal(0, PlayerStatus.Instance.Coin);
    }
}
