namespace Velkora.Content.Levels;

/// <summary>What a level shows, before plates cover it.</summary>
public sealed record Thing(params IEnumerable<Block> Blocks)
{
    /// <summary>Each gets the screw that is nearest to it.</summary>
    public DecorationRecipe[] Decorations { get; init; } = [];
}

/// <summary>How a face is covered with plates.</summary>
/// <param name="Rows">How many there are of the innermost shell, as of columns.</param>
public sealed record Skin(int Rows, int Columns, params Tint[] Tints)
{
    public int Shells { get; init; } = 1;

    /// <summary>What shows when the outermost plates are gone.</summary>
    public Tint[]? Inside { get; init; }

    /// <summary>True for one tint a row.</summary>
    public bool IsStriped { get; init; }

    /// <summary>True for one tint a column.</summary>
    public bool IsPillared { get; init; }

    /// <summary>True for seams that run on from row to row.</summary>
    public bool IsStraight { get; init; }

    public Tint TintOf(int shell, int row, int column)
    {
        var tints = shell < Shells - 1 && Inside != null ? Inside : Tints;
        return tints[((IsPillared ? 0 : row) + (IsStriped ? 0 : column)) % tints.Length];
    }
}

/// <summary>A part of a model with what is to cover it. Until then it is bare wood.</summary>
public sealed class Block : PartRecipe
{
    /// <summary>The faces of a cuboid, seen from the player.</summary>
    public const int Front = Solid.Cap, Back = Solid.Base, Bottom = 0, Right = 1, Top = 2, Left = 3;

    /// <summary>Tints that can stand for each other.</summary>
    static readonly Tint[] cloths = [Tint.Coral, Tint.Azure, Tint.Mint, Tint.Lilac, Tint.Butter, Tint.Teal, Tint.Rose, Tint.Peach];

    /// <summary>From where it stands to its own middle.</summary>
    float lift;

    public Dictionary<int, Skin> Skins { get; } = [];

    /// <summary>Single plates on top of the others: a door, a window, an eye.</summary>
    public List<PlateRecipe> Details { get; } = [];

    /// <summary>How far the plate over a pointed end of a turned part reaches down.</summary>
    public float Pole { get; private set; } = 0.24f;

    public static Block Cuboid(float width, float height, float length) =>
        new() { outline = Polygon.Rectangle(width, height), depth = length, axis = Axis.Front, lift = height / 2 };

    /// <summary>An outline as the player sees it. Its sides count from 0, against the clock.</summary>
    public static Block Pulled(float length, params Vector2[] outline) => new() { outline = outline, depth = length, axis = Axis.Front };

    /// <summary>An outline seen from above.</summary>
    public static Block Upright(float height, params Vector2[] outline) => new() { outline = outline, depth = height, lift = height / 2 };

    /// <summary>Radius and height, from the foot up. A new face begins wherever the outline turns sharply.</summary>
    public static Block Turned(params Vector2[] outline) => new() { outline = outline };

    public static Block Tube(float radius, float height, float? top = null) => Turned(new(radius, 0), new(top ?? radius, height));

    /// <param name="flat">How high it is against its width.</param>
    public static Block Ball(float radius, float flat = 1)
    {
        const int Steps = 24;
        return Turned([.. Enumerable.Range(0, Steps + 1).Select(i => i * MathF.PI / Steps)
            .Select(angle => new Vector2(radius * MathF.Sin(angle), radius * flat * (1 - MathF.Cos(angle))))]);
    }

    /// <summary>Puts it there with its foot.</summary>
    public Block At(float x, float y, float z)
    {
        at = new(x, y + lift, z);
        return this;
    }

    /// <summary>Lays a turned part along another axis.</summary>
    public Block Along(Axis direction)
    {
        axis = direction;
        return this;
    }

    /// <summary>Degrees around x, then z, then y.</summary>
    public Block Turn(float x, float z, float y = 0)
    {
        turn = new(x, y, z);
        return this;
    }

    public Block Paint(Tint wood)
    {
        tint = wood;
        return this;
    }

    /// <summary>Makes the far end larger or smaller.</summary>
    public Block Taper(float size)
    {
        taper = new(size);
        return this;
    }

    /// <summary>Makes a turned part longer or shorter in each direction.</summary>
    public Block Squash(float x, float y, float z)
    {
        squash = new(x, y, z);
        return this;
    }

    public Block Cover(Skin skin, params int[] faces)
    {
        foreach (int face in faces) Skins[face] = skin;
        return this;
    }

    /// <summary>Covers a pointed end with a round plate that reaches so far down.</summary>
    public Block Hat(Tint tint, float reach)
    {
        Pole = reach;
        return Cover(new(1, 1, tint), Solid.Cap);
    }

    /// <summary>Gives what is covered other tints, and more shells of plates.</summary>
    public void Dress(int way, int moreShells)
    {
        if (Skins.Count > 0) tint = Other(tint);
        foreach (var (face, skin) in Skins)
            Skins[face] = skin with { Shells = skin.Shells + moreShells, Tints = [.. skin.Tints.Select(Other)] };
        foreach (var detail in Details) (detail.shell, detail.tint) = (detail.shell + moreShells, Other(detail.tint));

        Tint Other(Tint tint) => Array.IndexOf(cloths, tint) is >= 0 and var i ? cloths[(i + way) % cloths.Length] : tint;
    }

    public Block Add(int face, Tint tint, Vector2[] corners, float angle = 0, int shell = 1, float rounding = 0.08f, params Vector2[] screws)
    {
        Details.Add(new() { face = face, tint = tint, corners = corners, angle = angle, shell = shell, rounding = rounding, screws = screws });
        return this;
    }

    public Block Panel(int face, Tint tint, float left, float low, float right, float high, float angle = 0, int shell = 1) =>
        Add(face, tint, [new(left, low), new(right, high)], angle, shell);

    /// <summary>A panel on two screws. With room around it, it swings.</summary>
    public Block Shutter(int face, Tint tint, float left, float low, float right, float high)
    {
        const float FromEdge = 0.09f;
        return Add(face, tint, [new(left, low), new(right, high)], screws: [new(left + FromEdge, high - FromEdge), new(right - FromEdge, low + FromEdge)]);
    }

    public Block Disc(int face, Tint tint, float x, float y, float radius, float angle = 0, int shell = 1) =>
        Add(face, tint, [new(x, y)], angle, shell, radius);
}
