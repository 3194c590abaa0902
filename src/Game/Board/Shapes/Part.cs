namespace Velkora.Game.Board.Shapes;

public enum Axis { Right, Up, Front }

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
