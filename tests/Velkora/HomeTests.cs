namespace Velkora.Tests;

public sealed class HomeTests(Desktop desktop) : IClassFixture<Desktop>
{
    [DesktopFact]
    public void A_player_goes_from_a_level_through_all_pages_of_home_and_back()
    {
        using var player = Player.OfScenario(desktop.Name, HomeScenario.Command);
        var (code, written) = player.WaitForExit(seconds: 60);
        Assert.Equal((0, "1\u202F500 MenuScene Shop Leaderboard Team Home GameScene"), (code, written.ReplaceLineEndings(" ").Trim()));
    }
}
