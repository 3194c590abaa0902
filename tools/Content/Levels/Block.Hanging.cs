using Velkora.Game.Board;
using Velkora.Content.Levels.Things;

namespace Velkora.Content.Levels;

// What hangs in front of a block, and how it gets there.
public sealed partial class Block
{
    public List<Hanging> Hangings { get; } = [];

    /// <summary>Hangs a decoration from the two screws of a bar, which lies on the skin like any other single plate.</summary>
    public Block Hang(int face, Tint bar, float x, float y, Hanging what, float angle = 0)
    {
        const float Width = Hanging.ScrewDistance + 0.17f, Height = 0.16f;
        Flap(face, bar, x, y, Outlines.Box(Width, Height), angle);
        Hangings.Add(what with { Bar = Details[^1] });
        return this;
    }

    /// <summary>Moves and turns the block from the space that it was drawn in to its final place.</summary>
    public Block Move(Matrix4x4 seat)
    {
        const float Degrees = 180 / MathF.PI;
        var turned = Matrix4x4.CreateRotationX(turn.X / Degrees)
            * Matrix4x4.CreateRotationZ(turn.Z / Degrees)
            * Matrix4x4.CreateRotationY(turn.Y / Degrees)
            * seat;
        turn = Round(Degrees * new Vector3(
            MathF.Atan2(-turned.M32, turned.M22), MathF.Atan2(-turned.M13, turned.M11), MathF.Asin(Math.Clamp(turned.M12, -1, 1))));
        at = Round(Vector3.Transform(at, seat));
        return this;
    }
}
