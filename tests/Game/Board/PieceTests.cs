using Velkora.Game.Board;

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

    [Fact]
    public void What_is_left_of_the_model_moves_to_the_middle_together_with_what_swings_on_it()
    {
        using var game = new BoardGame("R R R R Y YY K", "RR", swings: true);
        game.Tap("Y");
        var (swinging, screw) = (game.Board.activeLevelObjects[4], game.Screws[6]);
        game.Tap("YRRRR", pause: 0.8f);
        Assert.Equal(2, game.Board.activeLevelObjects.Count);
        Assert.InRange(game.Board.activeLevelObjects.Average(piece => piece.Transform.Position.X), -0.5f, 0.5f);
        Assert.InRange(Vector3.Distance(swinging.Transform.Position, screw.Transform.Position), 0.05f, 0.2f);
    }

    [Fact]
    public void A_decoration_turns_with_the_model_hangs_on_its_last_screw_and_falls()
    {
        DecorateObject flag = null!;
        using var game = new BoardGame("R R K", "RK", decorate: level =>
        {
            var place = new SceneObject("Flag", level.Transform) { Transform = { LocalPosition = new(-0.2f, 0, 0.3f) } };
            place.Add(Collider.Box(new(0.5f, 0.1f, 0.05f)));
            place.Add(new Body());
            flag = place.Add(new DecorateObject
            {
                HingeScrews = [.. level.AllBelow<Screw>().Take(2)],
                ColorVariants = [new("Red", place.Transform), new("Blue", place.Transform)],
            });
        });
        Assert.Single(flag.ColorVariants, variant => variant.Active);
        game.Board.levelRigidBody.TurnTo(Quaternion.CreateFromAxisAngle(Vector3.UnitY, 1));
        game.Host.Run(0.5f);
        Assert.Equal(MathF.Sin(1), flag.Transform.Front.X, 0.05f);

        game.Tap(game.Screws[1]);
        game.Host.Run(1);
        Assert.InRange(MathF.Abs(flag.Transform.Right.Y), 0.3f, 1);
        Assert.True(flag.Transform.Position.Y > -1);
        game.Tap(game.Screws[0]);
        game.Host.Run(0.1f);
        flag.PausePhysics(); // what falls isn't held up by it
        game.Host.Run(6);
        Assert.True(flag.IsDestroyed);
    }
}
