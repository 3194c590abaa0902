using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board;

public sealed class MoveTests
{
    [Theory]
    [InlineData("RRR GGG", "R", true)]
    [InlineData("RRR GGG BBB", "B", false)]
    [InlineData("RRR GGG BBB", "GGG", true)] // the full box comes back for the blue ones
    [InlineData("RRR GGG BBB KKK", "GGG", false)]
    [InlineData("RRR RRR GGG", "R", false)]
    public void Another_box_is_needed_unless_the_boxes_have_room_for_all_screws(string level, string taps, bool isEnough)
    {
        using var game = new BoardGame(level, "RG");
        game.Tap(taps);
        Assert.Equal(isEnough, ColorRule.HasRoomForAll(game.Board));
    }

    /// <summary>The board some seconds after the taps, and whether the level is won or lost by then.</summary>
    [Theory]
    // A screw goes into a box of its colour, otherwise into a free spot.
    [InlineData("R G B", "RG", "RB", 1.5f, "R1 G0 x x|B....|", "")]
    // Of two boxes with the same colour, the first one is filled up first.
    [InlineData("R R R R G", "RR", "RRRR", 1, "! R1 x x|.....|", "")]
    // The third screw sends the box away. It comes back in the next colour, and the screws that were waiting for it move in.
    [InlineData("R R R G B B", "RGB", "BBRRR", 6, "B2 G0 x x|.....|", "")]
    // If more screws are waiting than fit, the others go into the box after that one.
    [InlineData("R R R G B B B B", "RGBB", "BBBBRRR", 9, "B1 G0 x x|.....|", "")]
    // No screws are left that need another box.
    [InlineData("R R R G G B", "RG", "RRRG", 6, "- G1 x x|.....|", "")]
    // Without a list of colours, the screws are counted: two aren't enough for a box, and colours within reach come first.
    [InlineData("R R R G G", "", "", 0, "R0 - x x|.....|", "")]
    [InlineData("RRR/BBB", "", "", 0, "B0 R0 x x|.....|", "")]
    // The level is lost with the last free spot, unless that took the last screw.
    [InlineData("Y G B P O K", "RR", "YGBPO", 0, "R0 R0 x x|YGBPO|", "lost")]
    [InlineData("Y G B P O", "RR", "YGBPO", 0, "R0 R0 x x|YGBPO|", "won")]
    // The level isn't lost while a box is on its way, because it may take some of the waiting screws.
    [InlineData("R R R Y G B P B K", "RAB", "RRRYGBPB", 0.5f, "! A0 x x|YGBPB|", "")]
    [InlineData("R R R Y G B P B K", "RAB", "RRRYGBPB", 6, "B2 A0 x x|YG.P.|", "")]
    [InlineData("R R R Y G B P O K", "RAN", "RRRYGBPO", 6, "N0 A0 x x|YGBPO|", "lost")]
    // Two boxes are on their way: the first to come back doesn't decide for the second.
    [InlineData("R R R A A A Y G B P O K", "RANO", "RRRAAAYGBPO", 6, "N0 O1 x x|YGBP.|", "")]
    // The level is won although screws are still waiting.
    [InlineData("R R R B", "RA", "BRRR", 6, "- A0 x x|B....|", "won")]
    public void Taps_lead_to_the_expected_board(string level, string queue, string taps, float seconds, string board, string results)
    {
        using var game = new BoardGame(level, queue);
        game.Tap(taps);
        game.Host.Run(seconds);
        Assert.Equal((board, results), (game.State, game.Results));
    }

    [Fact]
    public void A_screw_under_a_piece_stays_until_the_piece_is_gone()
    {
        using var game = new BoardGame("R/G B", "RG");
        game.Tap(game.Screws[0]);
        game.Host.Run(0.6f);
        Assert.Equal("R0 G0 x x|.....|", game.State);
        game.Tap("GR");
        Assert.Equal("R1 G1 x x|.....|", game.State);
    }

    [Fact]
    public void A_full_box_waits_for_a_screw_that_has_another_move_to_finish_first()
    {
        using var game = new BoardGame("R R R G", "RG");
        for (int shakes = 0; shakes < 4; shakes++) game.Screws[2].AnimateScrewCantRemove();
        game.Tap("RRR", pause: 0);
        game.Host.Run(3);
        Assert.True(game.Screws[2].isAnimating);
        Assert.False(game.Board.boxes[0].Look.Lid.IsOn);
        game.Host.Run(2);
        Assert.Equal("- G0 x x|.....|", game.State);
    }

    [Fact]
    public void A_locked_box_opens_for_free_when_no_shop_can_sell_it()
    {
        using var game = new BoardGame("B R G", "RGB");
        game.Tap("B");
        foreach (var box in game.Board.boxes) box.TryUnlock();
        game.Host.Run(1);
        Assert.Equal(("R0 G0 B1 -|.....|", 2), (game.State, game.Board.useBoosterCount));
    }

    [Fact]
    public void Boxes_that_come_back_together_take_each_screw_from_the_tray_once()
    {
        using var game = new BoardGame("R R R G G G B B K K", "RGBK");
        game.Tap("BB");
        game.Board.freeSpotStorage.DoClear();
        game.Host.Run(2);
        game.Tap("RGRGRG", pause: 0.02f);
        game.Host.Run(4);
        Assert.Equal("B2 K0 x x|.....|", game.State);
        Assert.DoesNotContain(game.Host.Lines, line => line.Level is LogLevel.Error or LogLevel.Exception);
    }

    [Fact]
    public void A_won_level_does_not_wait_until_the_tray_is_empty()
    {
        using var game = new BoardGame("R R R G G G R R R B B B A A A K", "BARGR");
        foreach (string aside in (string[])["RRRG", "GGRR", "R"])
        {
            game.Tap(aside);
            game.Board.freeSpotStorage.DoClear();
            game.Host.Run(2);
        }
        game.Tap("BBB");
        game.Host.Run(0.7f);
        game.Tap("AAAK");
        game.Host.Run(2);
        Assert.Equal("won", game.Results);
        Assert.NotEmpty(game.Board.freeSpotStorage.holdingScrew);
    }

    [Fact]
    public void The_board_is_packed_into_integers_for_analytics()
    {
        using var game = new BoardGame("R G B", "RG");
        game.Tap("RB");
        long red = 0b01_01_0010_10, green = 0b00_00_0001_10, locked = 0b00_00_0000_01, blue = 0b0100_0, free = 0b1111_1;
        Assert.Equal(red | green << 15 | locked << 30 | locked << 45, ScrewGameManager.GetPotData());
        Assert.Equal(blue | free << 5 | free << 10 | free << 15 | free << 20, ScrewGameManager.GetFreeSlotData());
        Assert.Equal(1 << 6, ScrewGameManager.GetScrewData());

        game.Board.freeSpotStorage.DoClear();
        Assert.Equal(1 << 24, ScrewGameManager.GetScrewStorageData());
    }

    [Fact]
    public void The_same_seed_and_taps_end_in_the_same_board()
    {
        string Play()
        {
            using var game = new BoardGame("RR/G YY/BB G G/K B KK Y", swings: true, seed: 7);
            game.Tap("GBKY", pause: 0.37f);
            game.Host.Run(4);
            var meshes = game.Board.TheWorld.Scene!.Roots.SelectMany(root => root.AllBelow<MeshRenderer>());
            return $"{game.State} {string.Join(' ', meshes.Select(mesh => mesh.Transform.World.Translation))}";
        }
        Assert.Equal(Play(), Play());
    }
}
