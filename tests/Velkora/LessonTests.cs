namespace Velkora.Tests;

public sealed class LessonTests(Desktop desktop) : IClassFixture<Desktop>
{
    [DesktopFact]
    public void A_new_player_who_follows_the_hand_gets_through_every_lesson()
    {
        foreach (var (level, course) in ((int, string)[])
        [
            (1, "gamelogic_001 gamelogic_002 gamelogic_003 (gamelogic_004 )?won"),
            (2, "gamelogic_004 seen"),
            (6, "drill_003 used 1"),
            (10, "broom_003 used 1"),
            (13, "magnet_003 magnet_004 used 1"),
            (15, "hammer_002 hammer_003 used 1"),
        ])
        {
            using var player = Player.OfScenario(desktop.Name, $"{level}");
            var (code, written) = player.WaitForExit(seconds: 120);
            Assert.Matches($"^{course}$", written.ReplaceLineEndings(" ").Trim());
            Assert.Equal(0, code);
        }
    }
}
