using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>A part of a model with what is to cover it. Until then it is bare wood.</summary>
public sealed partial class Block : PartRecipe
{
    /// <summary>The faces of a cuboid, seen from the player.</summary>
    public const int Front = Solid.Cap, Back = Solid.Base, Bottom = 0, Right = 1, Top = 2, Left = 3;

    /// <summary>The faces of a turned part: around it, its upper end and its foot.</summary>
    public const int Side = Lathe.Side, Cap = Solid.Cap, Foot = Solid.Base;

    /// <summary>Of a cuboid: all four upright faces, the two that look to and from the player, and the other two.</summary>
    public static readonly int[] Walls = [Front, Back, Left, Right], Flanks = [Front, Back], Ends = [Left, Right];

    /// <summary>From where it stands to its own middle.</summary>
    float lift;

    public static Block Cuboid(float width, float height, float length) =>
        new() { outline = Polygon.Rectangle(width, height), depth = length, axis = Axis.Front, lift = height / 2 };

    /// <summary>An outline as the player sees it. Its sides count from 0, against the clock.</summary>
    public static Block Slab(float length, params Vector2[] outline) => new() { outline = outline, depth = length, axis = Axis.Front };

    /// <summary>An outline seen from above.</summary>
    public static Block Upright(float height, params Vector2[] outline) => new() { outline = outline, depth = height, lift = height / 2 };

    /// <summary>Radius and height, from the foot up. A new face begins wherever the outline turns sharply.</summary>
    public static Block Turned(params Vector2[] outline) => new() { outline = [.. outline.Select(Round)] };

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

    /// <summary>One for each corner; each is told its side along x and along z.</summary>
    public static IEnumerable<Block> Four(Func<int, int, Block> make) => [make(-1, -1), make(1, -1), make(-1, 1), make(1, 1)];

    /// <summary>So many around the upright axis; each is told its angle from the front.</summary>
    public static IEnumerable<Block> Ring(int count, Func<float, Block> make) =>
        Enumerable.Range(0, count).Select(i => make(360f * i / count));

    public static Block Tube(float radius, float height, float? top = null) => Turned(new(radius, 0), new(top ?? radius, height));

    /// <summary>A bare disc with a round edge: a rim, a saucer, a tyre.</summary>
    public static Block Puck(float radius, float height)
    {
        float edge = Math.Min(0.04f, 0.35f * height);
        return Turned(new(radius - edge, 0), new(radius, edge), new(radius, height - edge), new(radius - edge, height));
    }

    /// <summary>The upper half of a ball.</summary>
    public static Block Dome(float radius, float height) =>
        Turned([.. Enumerable.Range(0, 9).Select(i => Polygon.Direction(i * MathF.PI / 16) * new Vector2(radius, height))]);

    /// <summary>A hose that is as thick everywhere.</summary>
    public static Block Rod(float radius, params Vector3[] path) => Bent(radius, radius, path);

    /// <summary>A hose that lies in a circle around the upright axis.</summary>
    public static Block Hoop(float radius, float girth, int sides = 12) =>
        Rod(girth, [.. Enumerable.Range(0, sides + 1).Select(i => radius * Polygon.Direction(i * MathF.Tau / sides))
            .Select(point => new Vector3(point.X, 0, point.Y))]);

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

    /// <summary>Takes it along with the others of a group that was drawn somewhere else.</summary>
    public Block Move(float x, float y, float z)
    {
        at += new Vector3(x, y, z);
        return this;
    }

    /// <summary>Takes it round the toy's upright axis, from the front to the right.</summary>
    public Block Swivel(float angle)
    {
        turn.Y += angle;
        at = Vector3.Transform(at, Matrix4x4.CreateRotationY(float.DegreesToRadians(angle)));
        return this;
    }

    /// <summary>Takes it round the line of sight, against the clock.</summary>
    public Block Lean(float angle)
    {
        turn.Z += angle;
        at = Vector3.Transform(at, Matrix4x4.CreateRotationZ(float.DegreesToRadians(angle)));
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

    static float Round(float value) => MathF.Round(value, 3) + 0f;
    static Vector2 Round(Vector2 point) => new(Round(point.X), Round(point.Y));
    static Vector3 Round(Vector3 point) => new(Round(point.X), Round(point.Y), Round(point.Z));
}
