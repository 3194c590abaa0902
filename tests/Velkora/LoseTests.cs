namespace Velkora.Tests;

public sealed class LoseTests(Desktop desktop) : IClassFixture<Desktop>
{
    [DesktopFact]
    public void A_player_buys_a_booster_through_the_shop_plays_on_gives_up_and_refills_the_lives_in_every_way()
    {
        using var player = Player.OfScenario(desktop.Name, LoseScenario.Command);
        var (code, written) = player.WaitForExit(seconds: 300);
        Assert.Equal(
        [
            "used 1",
            "drills 1 coins 0 same board",
            "on by ad with 1200",
            "on by coins with 200", // the price for a buyer
            "lives 0 to 5 by coins with 20",
            "lives 0 to 1 by ad with 20",
            "lives 0 to 5 by pack with 1020",
        ], written.Trim().Split('\n').Where(line => !line.Contains('_'))); // without what the guide says
        Assert.Equal(0, code);
    }
}
