namespace Velkora.Game.Tests.Board;

public sealed class SpotTests
{
    [Fact]
    public void A_new_spot_can_take_a_screw_before_it_is_visible()
    {
        using var game = new BoardGame("Y G B P O K N J", "RR");
        game.Tap("YGBP");
        game.Board.freeSpots.Add(game.Board.freeSpotsController.AddSpots()!);
        game.Tap("OK", pause: 0);
        Assert.Equal(("R0 R0 x x|YGBPOK|", "lost"), (game.State, game.Results));

        game.Host.Run(3);
        var last = game.Board.freeSpots[^1];
        Assert.True(last is { IsShown: true, IsFree: false } && last.HoldingScrew!.Transform.Parent == last.Hole);
        var places = game.Board.freeSpots.Select(spot => spot.Rect.LocalPosition.X).ToArray();
        Assert.Equal([-355, -213, -71, 71, 213, 355], places.Select(place => MathF.Round(place)));
    }

    [Fact]
    public void The_tray_appears_with_its_first_screw_returns_the_oldest_first_and_leaves_after_the_last()
    {
        using var game = new BoardGame("G G B R R R G", "RG");
        var tray = game.Board.freeSpotStorage;
        float hidden = tray.Transform.LocalPosition.X;
        game.Tap("B", pause: 1.5f);
        tray.DoClear();
        game.Host.Run(2.5f);
        Assert.Equal(("R0 G0 x x|.....|B", true), (game.State, tray.Transform.LocalPosition.X < hidden - 100));
        Assert.Equal(0, tray.holdingScrew[0].Transform.LocalScale.X, 3);

        game.Board.boxes[2].UnlockBox(MyColor.BLUE);
        game.Host.Run(4);
        Assert.Equal(("R0 G0 B1 x|.....|", hidden), (game.State, tray.Transform.LocalPosition.X));
        Assert.False(game.Board.IsFreeSpotRecycling);
    }

    [Fact]
    public void The_tray_stays_for_a_screw_that_comes_while_it_is_about_to_leave()
    {
        using var game = new BoardGame("B K R G", "RG");
        var tray = game.Board.freeSpotStorage;
        game.Screws[0].RemoveToStorage(tray);
        game.Host.Run(2);
        game.Board.boxes[2].UnlockBox(MyColor.BLUE);
        while (tray.holdingScrew.Count > 0) game.Host.Step();
        game.Screws[1].RemoveToStorage(tray);
        game.Host.Run(3);
        Assert.Equal(tray.activePos.LocalPosition, tray.Transform.LocalPosition);
    }
}
