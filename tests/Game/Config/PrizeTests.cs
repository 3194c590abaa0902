namespace Velkora.Game.Tests.Config;

public sealed class PrizeTests
{
    [Theory]
    [InlineData(PrizeID.Coin, 250, "250")]
    [InlineData(PrizeID.HammerBooster, 3, "x3")]
    [InlineData(PrizeID.CustomUnlimitedLive, 7200, "x7200")]
    [InlineData(PrizeID._1HourLive, 0, "1h")]
    [InlineData(PrizeID._15MinuteBomb, 1, "15m")]
    [InlineData(PrizeID._15MinuteBomb, 60, "1m")]
    [InlineData(PrizeID._15MinuteBomb, 7200, "2h")]
    [InlineData(PrizeID._1HourLive, 5400, "1.5h")]
    [InlineData(PrizeID._1HourLive, 4000, "1.1h")]
    public void An_amount_is_written_as_a_number_or_as_a_time(PrizeID id, int number, string expected) =>
        Assert.Equal(expected, new PrizeData(id, number).GetPrizeNumber());

    [Theory]
    [InlineData("1.5h", "shop_text_itembundle_time_hour", "1.5")]
    [InlineData("30m", "shop_text_itembundle_time_minute", "30")]
    [InlineData("x3", "", null)]
    [InlineData("", "", null)]
    public void An_amount_of_time_is_written_in_the_language_of_the_game(string amount, string key, string? value)
    {
        using var host = new HeadlessHost();
        var text = new LocalizedText();
        PrizeData.CheckTimeLocalize(amount, text);
        Assert.Equal((key, value), (text.key, text.replaceValueFirst));
    }

    [Fact]
    public void More_prizes_come_in_a_better_chest() =>
        Assert.Equal([ChestType.Brown, ChestType.Silver, ChestType.Silver, ChestType.Golden, ChestType.None],
            new[] { 1, 2, 3, 4 }.Select(PrizeData.GetChestType).Append(PrizeID.Chest).Select(PrizeData.GetChestType));
}
