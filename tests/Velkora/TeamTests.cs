namespace Velkora.Tests;

public sealed class TeamTests(Desktop desktop) : IClassFixture<Desktop>
{
    [DesktopFact]
    public void A_player_founds_a_team_says_something_in_it_and_deletes_it()
    {
        using var player = Player.OfScenario(desktop.Name, TeamScenario.Command);
        var (code, written) = player.WaitForExit(seconds: 60);
        Assert.Equal((0, "Ducks Hi 100 Yo Create"), (code, written.ReplaceLineEndings(" ").Trim()));
    }
}
