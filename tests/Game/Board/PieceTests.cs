namespace Velkora.Game.Tests.Board;

public sealed class PieceTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_piece_stays_swings_about_its_last_screw_falls_and_is_gone(bool swings)
    {
        using var game = new BoardGame("BBB/RRR K K", "RK", swings);
        var piece = game.Board.activeLevelObjects[1];
        var start = piece.Transform.Rotation;
        float Turned() => MathF.Abs((Quaternion.Inverse(start) * piece.Transform.Rotation).Z);

        game.Tap("R", pause: 1);
        Assert.Equal((false, 2), (Turned() > 0.01f, piece.GetActiveScrewCount()));
        game.Tap("R", pause: 1);
        Assert.Equal((swings, true), (Turned() > 0.1f, piece.IsActive));
        Assert.Contains(game.Screws[..3], screw => !screw.CanRemove());

        game.Tap("R", pause: 0);
        Assert.All(game.Screws[..3], screw => Assert.True(screw.CanRemove()));
        Assert.Equal((false, 3), (piece.IsActive, game.Board.activeLevelObjects.Count));
        game.Host.Run(5.2f);
        Assert.True(piece.IsDestroyed);
    }
}
