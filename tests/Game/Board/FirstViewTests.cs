using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board;

public sealed class FirstViewTests
{
    [Fact]
    public void A_long_model_that_is_first_seen_from_its_end_stays_in_the_window_while_it_turns()
    {
        using var game = new BoardGame("R G B Y P", "RG", isWhole: true, decorate: wall => wall.Transform.LocalRotation = Turn(90));
        var (model, eye) = (game.Board.levelRigidBody.Transform, CameraController.Instance!.mainCamera);
        for (int side = 0; side < 36; side++)
        {
            model.Rotation = Turn(10 * side);
            var corners = model.Object.AllBelow<Collider>()
                .Where(collider => collider.Object.Layer == BoardLayer.Piece)
                .SelectMany(collider => collider.Points.Select(collider.Transform.ToWorld));
            Assert.All(corners, corner => Assert.InRange(eye.ToScreen(corner).X, 0, 540));
        }
    }

    /// <summary>This is how the level builder can tell whether a toy needs wide heads.</summary>
    [Fact]
    public void The_width_of_a_head_is_known_before_the_toy_is_played()
    {
        var toy = BoardGame.ToyOf("R G B Y P");
        using var game = new BoardGame("R G B Y P", "RG", isWhole: true);
        var (screw, eye) = (game.Screws[2].Transform, CameraController.Instance!.mainCamera);
        var aside = Vector3.Transform(Vector3.UnitX, eye.Transform.Rotation) * ScrewShape.HeadRadius;
        float width = eye.ToScreen(screw.Position + aside).X - eye.ToScreen(screw.Position - aside).X;
        Assert.Equal(width, FirstView.HeadWidth(toy), width / 50);
    }

    static Quaternion Turn(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees));
}
