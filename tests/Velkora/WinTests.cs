using System.Text.RegularExpressions;

namespace Velkora.Tests;

public sealed class WinTests(Desktop desktop) : IClassFixture<Desktop>
{
    [DesktopFact]
    public void A_player_wins_multiplies_the_coins_by_an_ad_sees_them_fly_and_plays_the_next_level()
    {
        using var player = Player.OfScenario(desktop.Name, WinScenario.Command);
        var (code, written) = player.WaitForExit(seconds: 180);
        var story = Regex.Match(written.ReplaceLineEndings(" "), @"won x([235]) shows \+(\d+) flying paid (\d+) level 2 .*played");
        Assert.True(story.Success, written);
        int[] numbers = [.. story.Groups.Values.Skip(1).Select(group => int.Parse(group.Value))];
        Assert.Equal((0, 25 * numbers[0], 25 * numbers[0]), (code, numbers[1], numbers[2]));
    }
}
