namespace Velkora.Content.Levels;

/// <summary>A part of a model with what is to cover it.</summary>
public class Block : PartRecipe
{
    public Skin? Skin = new();

    /// <summary>
    /// Faces that are covered in another way, or that stay bare (null). Those of a turned part are counted from the foot
    /// up, with an edge wherever its outline turns sharply.
    /// </summary>
    public Dictionary<int, Skin?> Faces = [];

    public Detail[] Details = [];

    /// <summary>How far the plate over a pointed end of a turned part reaches down.</summary>
    public float Pole = 0.24f;

    public Skin? SkinOf(int face) => Faces.TryGetValue(face, out var own) ? own : Skin;
}

/// <summary>Its sides are the bottom (0), the right one (1), the top (2) and the left one (3).</summary>
public sealed class Cuboid : Block
{
    public Cuboid(float width, float height, float length) =>
        (outline, depth, axis) = (Polygon.Rectangle(width, height), length, Axis.Front);
}

/// <summary>An outline seen from the front.</summary>
public sealed class Pulled : Block
{
    public Pulled(float length, params Vector2[] corners) => (outline, depth, axis) = (corners, length, Axis.Front);
}

/// <summary>An outline turned round an upright axis.</summary>
public sealed class Turned : Block
{
    public Turned(params Vector2[] from) => outline = from;
}

/// <summary>How a face is covered with plates.</summary>
public sealed class Skin
{
    public Tint[] Tints = [Tint.Cream];

    /// <summary>What shows when the outermost plates are gone.</summary>
    public Tint[]? Inside;

    public int Shells = 1;

    /// <summary>About as wide as a plate of the innermost shell gets.</summary>
    public float Size = 0.5f;

    /// <summary>Where they are above 0, the face is cut into so many, whatever the size.</summary>
    public int Rows, Columns;

    /// <summary>The share of plates that the outer shells leave out.</summary>
    public float Gaps;

    /// <summary>True for one tint a row.</summary>
    public bool IsStriped;

    /// <summary>Chooses the tint by row and column, where the pattern is a special one.</summary>
    public Func<int, int, Tint>? Paint;

    /// <summary>True for seams that run on from row to row.</summary>
    public bool IsStraight;

    public Tint TintOf(int shell, int row, int column)
    {
        if (Paint != null && shell == Shells - 1) return Paint(row, column);
        var tints = shell < Shells - 1 && Inside != null ? Inside : Tints;
        return tints[(row + (IsStriped ? 0 : column)) % tints.Length];
    }
}

/// <summary>A single plate on top of the others: a door, a window, an eye.</summary>
public sealed class Detail
{
    /// <summary>The side that it lies on.</summary>
    public int Face;

    /// <summary>On a turned part: the degrees from its front.</summary>
    public float Angle;

    /// <summary>As in a <see cref="PlateRecipe"/>.</summary>
    public Vector2[] Corners = [];

    public float Rounding = PlateShape.Corner;
    public int Shell = 1;
    public Tint Tint;

    /// <summary>Where its screws sit. When empty, its shape tells.</summary>
    public Vector2[] Screws = [];
}
