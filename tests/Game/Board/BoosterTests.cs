using Velkora.Game.Board;
using Velkora.Game.Director;
using Velkora.Game.LevelFlow;
using static Velkora.Game.Player.ItemID;

namespace Velkora.Game.Tests.Board;

public sealed class BoosterTests
{
    [Theory]
    [InlineData(DrillBooster, "B", "+", "R0 G0 x x|B.....|")]
    [InlineData(BroomBooster, "BK", "+", "R0 G0 x x|.....|BK")]
    [InlineData(BroomBooster, "G", "-", "R0 G1 x x|.....|")] // nothing to sweep
    [InlineData(MagnetBooster, "GGG", "-", "R0 Y0 x x|.....|")] // a box is on its way
    [InlineData(HammerBooster, "GGG", "-", "R0 Y0 x x|.....|")]
    [InlineData(DrillBooster, "BKBKB", "-", "R0 G0 x x|BKBKB|")] // the level is lost
    [InlineData(Coin, "", "-", "R0 G0 x x|.....|")]
    public void A_booster_says_whether_it_was_used(ItemID booster, string taps, string uses, string board)
    {
        using var game = new BoardGame("R G G G BBB KK", "RGY");
        game.Tap(taps);
        game.Use(booster);
        game.Host.Run(4);
        Assert.Equal((uses, board, true), (game.Uses, game.State, game.Board.boosterUseComplete));
    }

    [Fact]
    public void The_drill_opens_one_spot_at_a_time_which_can_take_a_screw_before_it_is_visible()
    {
        using var game = new BoardGame("BBB KKK R", "RG");
        game.Tap("BBBK");
        game.Use(DrillBooster);
        game.Use(DrillBooster);
        game.Board.freeSpots.Reverse();
        game.Tap("K", pause: 1.15f);
        var spot = game.Board.freeSpots[0];
        Assert.Equal(("+-", false, false), (game.Uses, spot.IsShown, spot.IsFree));
        game.Host.Run(0.15f);
        Assert.Equal((true, false), (spot.IsShown, spot.IsFree));

        for (int more = 0; more < 3; more++)
        {
            game.Host.Run(2);
            game.Use(DrillBooster);
        }
        Assert.Equal(("+-++-", 8), (game.Uses, game.Board.freeSpots.Distinct().Count()));
    }

    [Theory]
    [InlineData("R R/B R/B R G", "R", "Y0 G0 x x|.....|", 4)] // blocked or not, as many as fit
    [InlineData("R/B G", "", "R1 G0 x x|.....|", 2)] // all that there are
    public void The_magnet_fills_the_box_that_is_tapped(string level, string taps, string board, int left)
    {
        using var game = new BoardGame(level, "RGY", isWhole: true);
        game.Tap(taps, pause: 2);
        game.Use(MagnetBooster);
        game.Host.Run(1);
        game.Tap(game.Board.boxes[2]);
        Assert.Equal(("", BoxState.LOCKED), (game.Uses, game.Board.boxes[2].CurrentState));

        game.Tap(game.Board.boxes[0]);
        game.Host.Run(4);
        Assert.Equal(("+", board, left, true), (game.Uses, game.State, game.Board.screwLeftCnt, game.Board.boosterUseComplete));
    }

    [Fact]
    public void The_magnet_is_not_spent_on_a_box_without_screws_and_waits_for_one_that_is_on_its_way()
    {
        using var game = new BoardGame("G G G Y B", "RGY");
        game.Use(MagnetBooster);
        game.Board.boxes[0].SelectBox();
        game.Host.Step();
        Assert.Equal("-", game.Uses);

        game.Use(MagnetBooster);
        game.Tap("GGG");
        game.Board.boxes[1].SelectBox();
        game.Host.Run(4);
        game.Board.boxes[1].SelectBox();
        game.Host.Run(2);
        Assert.Equal(("-+", "R0 Y1 x x|.....|"), (game.Uses, game.State));
    }

    [Theory]
    [InlineData("RRR K K K K K", "won")]
    [InlineData("RR K K K K K K", "lost")]
    public void A_level_can_be_won_while_the_magnet_pulls_and_is_lost_only_afterwards(string level, string result)
    {
        using var game = new BoardGame(level, "RG");
        game.Tap("KKKK");
        game.Use(MagnetBooster);
        game.Host.Step();
        game.Board.boxes[0].SelectBox();
        game.Host.Run(0.1f);
        game.Tap("K", pause: 0);
        Assert.Equal(("", "+"), (game.Results, game.Uses));
        game.Host.Run(0.4f);
        Assert.Equal(result, game.Results);
    }

    [Fact]
    public void Only_one_of_two_boxes_that_arrive_together_is_chosen_for_the_screws_in_the_tray()
    {
        var level = new LevelData { forcePreset = true, isTesting = true, testDifficulty = Difficulty.Normal };
        using var game = new BoardGame("BBB RRR GGG K", "RG", data: level);
        game.Tap("BBB");
        game.Use(BroomBooster);
        game.Host.Run(4);
        game.Tap("RRRGGG");
        game.Host.Run(7);
        Assert.Equal("- - x x|.....|", game.State);
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_locked_box_is_offered_until_another_box_provides_what_is_missing_or_its_ad_has_ended(bool hasAd)
    {
        using var game = RunningGame.Start(level: 14);
        var board = ScrewGameManager.Instance!;
        BoardPlay.PlayByForce(game, left: 6); // three of each of two colours, one of which has a box
        game.Tap(UIManager.Instance!.ButtonOf(MagnetBooster).Button);
        game.Run(0.4f);
        game.Tap(board.boxes.Find(box => box.CurrentState == BoxState.ACTIVE
            && board.activeScrews.Exists(screw => screw.ScrewColor == box.BoxColor))!.Look.Button);
        game.Tap(board.boxes.Find(box => box.CurrentState == BoxState.LOCKED)!.Look.Button);
        Assert.True(game.Shows<BoosterBuyPopup>());
        if (hasAd) BoosterBuyPopup.Existing!.price.adsButton.Clicked.Invoke();
        game.Run(3);
        if (hasAd) game.Ads.Rewarded.Watch();
        Assert.Equal((false, hasAd ? 1 : 0), (game.Shows<BoosterBuyPopup>(), board.BuyBoxCount));
    }

    [Fact]
    public void A_held_box_highlights_its_screws_unless_a_booster_is_running_and_a_locked_one_opens()
    {
        using var game = new BoardGame("R G B", "RGB", isWhole: true);
        game.Host.Run(1);
        Assert.Equal("R", HoldFirstBox());
        game.Use(DrillBooster);
        Assert.Equal("", HoldFirstBox());

        game.Tap(game.Board.boxes[3]);
        Assert.Equal(("R0 G0 x B0|......|", 1), (game.State, game.Board.useBoosterCount));

        string HoldFirstBox()
        {
            var at = game.Board.boxes[0].Look.Button.WindowCenter;
            game.Host.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, PointerPhase.Down, at));
            game.Host.Run(0.1f);
            string lit = string.Concat(game.Screws.Where(screw => screw.Body.IsHighlighted).Select(BoardGame.Say));
            game.Host.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, PointerPhase.Up, at));
            game.Host.Step();
            Assert.DoesNotContain(game.Screws, screw => screw.Body.IsHighlighted);
            return lit;
        }
    }

    [Fact]
    public void A_level_can_end_while_a_box_is_held()
    {
        using var game = new BoardGame("R G B", "RGB", isWhole: true);
        game.Host.Run(1);
        game.Host.Runtime.Input.Feed(new PointerEvent(InputState.Mouse, PointerPhase.Down, game.Board.boxes[0].Look.Button.WindowCenter));
        game.Host.Step();
        Assert.True(game.Screws[0].Body.IsHighlighted);
        game.Board.RestartLevel();
        game.Host.Run(1);
        Assert.Empty(game.Host.Lines.Where(line => line.Level >= LogLevel.Error).Select(line => line.Text));
    }
}
