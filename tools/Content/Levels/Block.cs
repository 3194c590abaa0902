using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>What a level shows, before plates cover it.</summary>
public sealed record Thing(params IEnumerable<Block> Blocks)
{
    /// <summary>Each gets the screw that is nearest to it.</summary>
    public DecorationRecipe[] Decorations { get; init; } = [];

    /// <summary>
    /// Its blocks, larger and with more shells. These grow inwards, so the thing looks as it was drawn; what the thinner wood no
    /// longer holds gets a dowel.
    /// </summary>
    public Block[] Grow(float scale, int moreShells)
    {
        List<Block> blocks = [.. Blocks];
        foreach (var block in blocks.Concat(Decorations.SelectMany(decoration => decoration.parts).OfType<Block>())) block.Scale(scale);
        var before = Space.Joints(blocks);
        foreach (var block in blocks) block.Sink(moreShells);
        var after = Space.Joints(blocks);
        for (int i = 0; i < before.Length; i++)
        {
            var parted = before[i].Except(after[i]);
            foreach (int other in parted.Where(other => blocks[other].Sunk > 0 && (blocks[i].Sunk == 0 || other < i)).Order())
                blocks.Add(blocks[i].DowelTo(blocks[other]));
        }
        return [.. blocks];
    }
}

/// <summary>How a face is covered with plates.</summary>
/// <param name="Rows">How many there are of the outermost shell, as of columns.</param>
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

    /// <summary>How high its rows are against each other, from the foot up: a face needs a row of its own.</summary>
    public float[]? Heights { get; init; }

    /// <summary>Where a row begins, from 0 to 1.</summary>
    public float StartOf(int row) => Heights == null ? (float)row / Rows : Heights.Take(row).Sum() / Heights.Sum();

    public Tint TintOf(int shell, int row, int column)
    {
        var tints = shell < Shells - 1 && Inside != null ? Inside : Tints;
        return tints[((IsPillared ? 0 : row) + (IsStriped ? 0 : column)) % tints.Length];
    }
}

/// <summary>A part of a model with what is to cover it. Until then it is bare wood.</summary>
public sealed partial class Block : PartRecipe
{
    /// <summary>The faces of a cuboid, seen from the player.</summary>
    public const int Front = Solid.Cap, Back = Solid.Base, Bottom = 0, Right = 1, Top = 2, Left = 3;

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
    public static Block Turned(params Vector2[] outline) => new() { outline = [.. outline.Select(Neat)] };

    /// <summary>A turned part whose outline bends smoothly through these points.</summary>
    public static Block Smooth(params Vector2[] points)
    {
        int steps = 3 * (points.Length - 1);
        Vector3[] path = [.. points.Select(point => new Vector3(point, 0))];
        var curve = Enumerable.Range(0, steps + 1).Select(i => Hose.Through(path, (float)i / steps));
        return Turned([.. curve.Select(point => new Vector2(point.X, point.Y))]);
    }

    /// <summary>A hose through places in the toy, with its radius at both ends.</summary>
    public static Block Bent(float from, float to, params Vector3[] path) => new() { path = path, girth = new(from, to) };

    /// <summary>One for the left and one for the right.</summary>
    public static IEnumerable<Block> Pair(Func<int, Block> make) => [make(-1), make(1)];

    /// <summary>So many around the upright axis; each is told its angle from the front.</summary>
    public static IEnumerable<Block> Ring(int count, Func<float, Block> make) =>
        Enumerable.Range(0, count).Select(i => make(360f * i / count));

    public static Block Tube(float radius, float height, float? top = null) => Turned(new(radius, 0), new(top ?? radius, height));

    /// <param name="flat">How high it is against its width.</param>
    public static Block Ball(float radius, float flat = 1)
    {
        int steps = radius > 0.25f ? 20 : radius > 0.1f ? 10 : 6;
        return Turned([.. Enumerable.Range(0, steps + 1).Select(i => i * MathF.PI / steps)
            .Select(angle => new Vector2(radius * MathF.Sin(angle), radius * flat * (1 - MathF.Cos(angle))))]);
    }

    /// <summary>Puts it there with its foot.</summary>
    public Block At(float x, float y, float z)
    {
        at = new(x, y + lift, z);
        return this;
    }

    /// <summary>Puts it with its foot so far from the upright axis, at an angle from the front, and lets it look outwards.</summary>
    public Block Around(float angle, float away, float y)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        turn.Y = angle;
        return At(away * sin, y, away * cos);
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

    /// <summary>Prints a picture on a face. On the side of a turned part, y is the height above its foot.</summary>
    public Block Print(int face, float x, float y, IEnumerable<MarkRecipe> marks, float angle = 0, int shell = 0, bool takesScrews = false)
    {
        var middle = new Vector2(x, depth == 0 && face == Lathe.Side ? WayTo(y) : y);
        prints =
        [
            .. prints,
            new() { face = face, at = Neat(middle), angle = angle, shell = shell, takesScrews = takesScrews, marks = [.. marks] },
        ];
        return this;
    }

    /// <summary>A picture on the wood alone, which the player finds below the plates.</summary>
    public Block Hides(int face, float x, float y, IEnumerable<MarkRecipe> marks) => Print(face, x, y, marks, shell: -1);

    /// <summary>The way along the outline of a turned part up to this height.</summary>
    float WayTo(float height)
    {
        float way = 0;
        foreach (var (from, to) in outline.Zip(outline.Skip(1)))
        {
            if (to.Y >= height && to.Y > from.Y) return way + Vector2.Distance(from, to) * (height - from.Y) / (to.Y - from.Y);
            way += Vector2.Distance(from, to);
        }
        return way;
    }

    public Block Add(
        int face, Tint tint, Vector2[] corners, float angle = 0, int shell = 1, float rounding = 0.08f, params Vector2[] screws)
    {
        Details.Add(new()
        {
            face = face,
            tint = tint,
            corners = corners,
            angle = angle,
            shell = shell,
            rounding = rounding,
            screws = screws,
        });
        return this;
    }

    public Block Panel(int face, Tint tint, float left, float low, float right, float high, float angle = 0, int shell = 1) =>
        Add(face, tint, [new(left, low), new(right, high)], angle, shell);

    /// <summary>A panel on two screws. With room around it, it swings.</summary>
    public Block Shutter(int face, Tint tint, float left, float low, float right, float high)
    {
        const float FromEdge = 0.09f;
        Vector2[] screws = [new(left + FromEdge, high - FromEdge), new(right - FromEdge, low + FromEdge)];
        return Add(face, tint, [new(left, low), new(right, high)], screws: screws);
    }

    public Block Disc(int face, Tint tint, float x, float y, float radius, float angle = 0, int shell = 1) =>
        Add(face, tint, [new(x, y)], angle, shell, radius);

    static float Neat(float value) => MathF.Round(value, 3) + 0f;
    static Vector2 Neat(Vector2 point) => new(Neat(point.X), Neat(point.Y));
    static Vector3 Neat(Vector3 point) => new(Neat(point.X), Neat(point.Y), Neat(point.Z));
}
