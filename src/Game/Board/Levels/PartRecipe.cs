namespace Velkora.Game.Board.Levels;

/// <summary>A body of wood with the plates that cover it: an outline that is pulled along an axis, or turned round it.</summary>
public class PartRecipe
{
    /// <summary>Of a pulled part, the corners. Of a turned one, radius and height from its foot up.</summary>
    public Vector2[] outline = [];

    /// <summary>How far the outline is pulled. Without any, it is turned.</summary>
    public float depth;

    /// <summary>The size of a pulled part's far end against its near one.</summary>
    public Vector2 taper = Vector2.One;

    /// <summary>How much longer a turned part is in each direction.</summary>
    public Vector3 squash = Vector3.One;

    /// <summary>The middle of a pulled part, the foot of a turned one.</summary>
    public Vector3 at;

    public Axis axis = Axis.Up;

    /// <summary>Degrees around x, then z, then y.</summary>
    public Vector3 turn;

    public Tint tint;
    public PlateRecipe[] plates = [];

    public Solid Shape() => depth > 0 ? new Prism(outline, depth, taper) : new Lathe(outline, squash);

    public ToyCore Wood() => Shape().Core(tint, Place());

    /// <summary>From its own space to that of the toy.</summary>
    public Matrix4x4 Place()
    {
        const float Degree = MathF.PI / 180;
        var along = axis switch
        {
            Axis.Right => Matrix4x4.CreateRotationY(MathF.PI / 2),
            Axis.Up => Matrix4x4.CreateRotationX(-MathF.PI / 2),
            _ => Matrix4x4.Identity,
        };
        // Pulled parts are drawn along z, and turned ones upright.
        return Matrix4x4.CreateRotationX(depth > 0 ? 0 : MathF.PI / 2) * along * Matrix4x4.CreateRotationX(turn.X * Degree) * Matrix4x4.CreateRotationZ(turn.Z * Degree)
            * Matrix4x4.CreateRotationY(turn.Y * Degree) * Matrix4x4.CreateTranslation(at);
    }
}

public enum Axis { Right, Up, Front }
