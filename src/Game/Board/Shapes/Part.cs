namespace Velkora.Game.Board.Shapes;

public enum Axis { Right, Up, Front }

/// <summary>How a face of a part is covered with plates.</summary>
public sealed class Skin
{
    public Tint[] Tints = [Tint.Cream];
    public int Shells = 1;

    /// <summary>About as wide as a plate of the innermost shell gets.</summary>
    public float Size = 0.5f;

    /// <summary>The share of plates that the outer shells leave out.</summary>
    public float Gaps = 0.4f;

    /// <summary>True for one tint a row.</summary>
    public bool Striped;
}

/// <summary>A single plate on top of the others: a door, a window, an eye.</summary>
public sealed class Detail
{
    /// <summary>The side that it lies on.</summary>
    public int Face;

    /// <summary>On a turned part: the degrees from its front.</summary>
    public float Angle;

    /// <summary>Around the middle of the face; on a turned part its y is the way along the outline.</summary>
    public Vector2[] Corners = [];

    public Tint Tint;
    public int Shell = 1;
    public float Corner = PlateShape.Corner;

    /// <summary>How many screws hold it. Below 0 its size tells.</summary>
    public int Screws = -1;

    /// <summary>Where they sit. When empty, its shape tells.</summary>
    public Vector2[] Spots = [];

    /// <summary>The colour of its screws, where it must be a certain one.</summary>
    public MyColor? Color;
}

/// <summary>A solid body of wood that plates cover, one of a few that make a toy. It is stored by its fields.</summary>
public abstract class Part
{
    public const int Cap = -1, Base = -2;

    public Vector3 At;
    public Axis Axis;

    /// <summary>Degrees around x, then z, then y.</summary>
    public Vector3 Turn;

    public Skin Skin = new();

    /// <summary>Faces that are covered in another way, or that stay bare (null).</summary>
    public Dictionary<int, Skin?> Faces = [];

    public Detail[] Details = [];
    public Tint Core = Tint.Wood;

    public abstract void Build(ToyBuilder toy);

    protected Skin? SkinOf(int face) => Faces.TryGetValue(face, out var own) ? own : Skin;

    /// <summary>From a body that is drawn along z to its place in the toy.</summary>
    protected Matrix4x4 Place()
    {
        const float Degree = MathF.PI / 180;
        var along = Axis switch
        {
            Axis.Right => Matrix4x4.CreateRotationY(MathF.PI / 2),
            Axis.Up => Matrix4x4.CreateRotationX(-MathF.PI / 2),
            _ => Matrix4x4.Identity,
        };
        return along * Matrix4x4.CreateRotationX(Turn.X * Degree) * Matrix4x4.CreateRotationZ(Turn.Z * Degree)
            * Matrix4x4.CreateRotationY(Turn.Y * Degree) * Matrix4x4.CreateTranslation(At);
    }
}
