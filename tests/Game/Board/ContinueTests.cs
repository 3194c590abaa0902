using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board;

public sealed class ContinueTests
{
    /// <summary>All spots are taken, the level is lost, and the player continues it.</summary>
    [Theory]
    // The box gets the colour with the most waiting screws or, if there are equally many, the first of them.
    [InlineData("GRGRB", "box", 4, "Y0 Y0 G2 x|.R.RB|", 1)]
    // If all boxes are open, there is none left to add, so the broom sweeps the spots into the tray.
    [InlineData("GRGRB", "box box box", 6, "Y0 Y0 G2 R2|.....|B", 3)]
    [InlineData("GRGRB", "broom", 4, "Y0 Y0 x x|.....|GRGRB", 1)]
    [InlineData("GRGRB", "drill", 4, "Y0 Y0 x x|......|GRGRB", 1)]
    public void A_lost_level_can_be_continued_with(string taps, string ways, float seconds, string board, int bought)
    {
        using var game = new BoardGame("G G R R B K", "YY");
        game.Tap(taps);
        game.Host.Run(3);
        Assert.Equal(("lost", true), (game.Results, game.Board.IsGameEnd));

        foreach (string way in ways.Split(' '))
        {
            if (way == "box") game.Board.ContinueWithBox();
            else if (way == "broom") game.Board.ContinueWithBroom();
            else game.Board.ContinueWithBroomAndDrill();
        }
        game.Host.Run(seconds);
        Assert.Equal((board, bought, false), (game.State, game.Board.buyMoveCount, game.Board.IsGameEnd));

        game.Tap("K");
        Assert.Equal("lostwon", game.Results);
    }

    [Fact]
    public void A_box_that_was_added_to_continue_is_not_added_again_later()
    {
        using var game = new BoardGame("G G G R R R B K YYY", "YBGR");
        game.Tap("GRGRK");
        game.Board.ContinueWithBox();
        game.Tap("YYY");
        game.Host.Run(3);
        Assert.Equal("R2 B0 G2 x|....K|", game.State);
    }

    [Fact]
    public void After_broom_and_drill_no_booster_can_be_used_until_both_have_gone()
    {
        using var game = new BoardGame("G G R R B K", "YY");
        game.Tap("GRGRB");
        game.Host.Run(3);
        game.Board.ContinueWithBroomAndDrill();
        game.Host.Run(1);
        Assert.Equal((true, true), (game.Board.drillAnimator.IsPlaying, game.Board.broomAnim.IsPlaying));
        game.Host.Run(1.6f);
        game.Use(ItemID.DrillBooster);
        game.Host.Run(0.4f);
        game.Use(ItemID.DrillBooster);
        Assert.Equal("-+", game.Uses);
    }

    [Fact]
    public void A_lost_level_is_at_stake_until_it_is_given_up()
    {
        using var game = new BoardGame("G B K", "GG", isWhole: true);
        game.Board.freeSpots.RemoveRange(1, 4);
        int Stake(int screw)
        {
            var at = CameraController.Instance!.mainCamera.ToScreen(game.Screws[screw].Transform.Position);
            game.Host.Tap(new Vector2(at.X, at.Y));
            return game.Host.Runtime.Preferences.GetInt("IsPlaying");
        }
        Assert.Equal((1, 1), (Stake(0), Stake(1)));
        game.Host.Runtime.Preferences.Set("IsPlaying", 0);
        Assert.Equal(0, Stake(2));
        Assert.Equal("lost", game.Results);
    }
}
