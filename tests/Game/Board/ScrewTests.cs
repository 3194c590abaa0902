using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board;

public sealed class ScrewTests
{
    /// <summary>A screw that is sent to a certain box goes there if the box has its colour and room for it.</summary>
    [Theory]
    [InlineData("R", "RR", 1, "R0 R1 x x|.....|")]
    [InlineData("R", "BR", 0, "B0 R1 x x|.....|")]
    [InlineData("R", "BG", 0, "B0 G0 x x|R....|")]
    [InlineData("R", "BG", 2, "B0 G0 x x|R....|")]
    public void A_screw_goes_into_the_box_that_it_is_sent_to(string level, string queue, int box, string board)
    {
        using var game = new BoardGame(level + " K", queue);
        game.Screws[0].RemoveScrew(game.Board.boxes[box]);
        Assert.Equal(board, game.State);
    }

    [Fact]
    public void A_screw_with_nowhere_to_go_stays_as_it_is()
    {
        using var game = new BoardGame("R R R Y G B P B K", "RA");
        game.Tap("RRRYGBPB");
        var last = game.Screws[^1];
        game.Tap(last);
        Assert.Equal((true, false, 1), (last.IsAlive, last.isAnimating, game.Board.screwLeftCnt));
        Assert.Contains("No free spot found to add screw", game.Host.Messages());
    }

    [Fact]
    public void A_screw_ends_one_flight_before_the_next()
    {
        using var game = new BoardGame("B K", "RR");
        var blue = game.Screws[0];
        game.Tap(blue);
        game.Board.boxes[2].UnlockBox(MyColor.BLUE);
        game.Host.Run(blue.MoveToHoleTime - 0.05f);
        Assert.Equal(game.Board.freeSpots[0].Hole, blue.Transform.Parent);
        Assert.True(game.Board.IsFreeSpotRecycling);
        game.Host.Run(blue.MoveToHoleTime + 0.2f);
        Assert.Equal(game.Board.boxes[2].Look.Holes[0], blue.Transform.Parent);
        Assert.Equal((false, false, "R0 R0 B1 x|.....|"), (blue.isAnimating, game.Board.IsFreeSpotRecycling, game.State));
        game.Host.Run(0.3f);
        Assert.Equal(Vector3.One, blue.Body.Transform.LocalScale);
    }

    [Fact]
    public void A_blocked_screw_that_is_tapped_while_it_bobs_comes_to_rest_in_its_place()
    {
        using var game = new BoardGame("R/G", "RG");
        var screw = game.Screws[0];
        screw.HighLightScrew(true);
        game.Host.Run(0.1f);
        game.Tap(screw);
        game.Host.Run(0.1f);
        screw.HighLightScrew(false);
        game.Host.Run(1);
        Assert.Equal(Vector3.Zero, screw.Body.Transform.LocalPosition);
    }

    [Fact]
    public void Every_flight_reuses_the_same_trail()
    {
        using var game = new BoardGame("R B K", "RB");
        var trails = new List<Mesh>();
        for (int frame = 0; frame < 240; frame++)
        {
            if (frame % 120 == 0) game.Tap(game.Screws[frame / 120]);
            game.Host.Step();
            var shown = game.Host.Runtime.Stage.Meshes.Where(each => each.Object.Get<ScrewTrail>() != null);
            trails.AddRange(shown.Select(trail => trail.Mesh));
        }
        Assert.NotEmpty(trails);
        Assert.Single(trails.Distinct());
    }

    [Fact]
    public void A_screw_matches_its_hole_in_width_and_brightness_before_it_lands()
    {
        using var game = new BoardGame("R B", "RG", data: new() { forcePreset = true, model = { hasWideHeads = true } });
        var (screws, motion) = (game.Screws, ScrewMotion.Usual);
        var dull = Tints();
        Assert.All(screws, screw => Assert.Equal(new(1.3f, 1, 1.3f), screw.Body.Transform.LocalScale));
        Assert.All(screws, screw => Assert.Equal(Vector3.One, screw.screwCollider!.Transform.Scale));
        game.Tap("RB", pause: 0);
        game.Host.Run(motion.pullOutTime + motion.overShootHoleTime + 0.1f);
        var bright = Tints();
        Assert.All(screws, screw => Assert.Equal((true, Vector3.One), (screw.isAnimating, screw.Body.Transform.LocalScale)));
        game.Host.Run(1);
        Assert.Equal("R1 G0 x x|B....|", game.State);
        Assert.Equal(bright, Tints());
        Assert.Empty(bright.Intersect(dull));

        Color[] Tints() => [.. screws.Select(screw => screw.Body.Head.Tint)];
    }

    /// <summary>This is how listeners can tell how long the player thought before a tap. A blow of the hammer counts at once.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Listeners_to_a_removed_screw_still_see_the_time_of_the_one_before_unless_the_hammer_struck(bool withHammer)
    {
        using var game = new BoardGame("B K", "RR");
        double before = Screw.LastScrewTime, now = game.Host.Runtime.Clock.Time, heard = 0;
        game.Screws[0].OnScrewRemoved.Add(_ => heard = Screw.LastScrewTime);
        if (withHammer) game.Board.activeLevelObjects[0].RemoveAllScrew(game.Board.freeSpotStorage);
        else game.Tap("B", pause: 0);
        Assert.True(before < now);
        Assert.Equal((withHammer ? now : before, now), (heard, Screw.LastScrewTime));
    }

    [Fact]
    public void Colours_are_counted_and_reassigned_in_threes()
    {
        using var game = new BoardGame("RRR/BB G", "RB");
        var colors = game.Board.screwColorHelper;
        Assert.Equal([MyColor.GREEN, MyColor.BLUE], colors.GetScrewColorRealistic().Order());
        colors.DebugPrintScrewCount();
        Assert.Equal(
            ["Total screw count: 6, isTripe: True", "RED: 3, isTriple: True", "BLUE: 2, isTriple: False", "GREEN: 1, isTriple: False"],
            game.Host.Messages().Where(text => text.Contains("isTri")));

        colors.AutoRandomAssignColor();
        Assert.All(colors.GetScrewCntSummary().Colors, color => Assert.Equal(0, color.Value % 3));
    }
}
