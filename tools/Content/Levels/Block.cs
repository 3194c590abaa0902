using Velkora.Game.Board;

namespace Velkora.Content.Levels;

/// <summary>A part of a model, with everything that will cover it. Until then, it is bare wood.</summary>
public sealed partial class Block : PartRecipe
{
    /// <summary>The faces of a cuboid, as the player sees it.</summary>
    public const int Front = Solid.Cap, Back = Solid.Base, Bottom = 0, Right = 1, Top = 2, Left = 3;

    /// <summary>The faces of a revolved part: the one around it, its upper end and its foot.</summary>
    public const int Side = Lathe.Side, Cap = Solid.Cap, Foot = Solid.Base;

    /// <summary>Groups of a cuboid's faces: the four upright ones, front and back, and left and right.</summary>
    public static readonly int[] Walls = [Front, Back, Left, Right], Flanks = [Front, Back], Ends = [Left, Right];

    /// <summary>The height of the block's centre above its foot.</summary>
    float lift;

    public static Block Cuboid(float width, float height, float length) =>
        new() { outline = Polygon.Rectangle(width, height), depth = length, axis = Axis.Front, lift = height / 2 };

    /// <summary>Extrudes an outline drawn as the player sees it. Its sides are numbered from 0, anticlockwise.</summary>
    public static Block Slab(float length, params Vector2[] outline) => new() { outline = outline, depth = length, axis = Axis.Front };

    /// <summary>Extrudes an outline drawn as seen from above.</summary>
    public static Block Upright(float height, params Vector2[] outline) => new() { outline = outline, depth = height, lift = height / 2 };

    /// <summary>
    /// Creates a revolved part from pairs of radius and height, from the foot up. A new face begins wherever the outline bends sharply.
    /// </summary>
    public static Block Revolved(params Vector2[] outline) => new() { outline = [.. outline.Select(Round)] };

    /// <summary>Creates a revolved part whose outline curves smoothly through these points.</summary>
    public static Block Smooth(params Vector2[] points)
    {
        int steps = 3 * (points.Length - 1);
        Vector3[] path = [.. points.Select(point => new Vector3(point, 0))];
        var curve = Enumerable.Range(0, steps + 1).Select(i => Hose.Through(path, (float)i / steps));
        return Revolved([.. curve.Select(point => new Vector2(point.X, point.Y))]);
    }

    /// <summary>Creates a hose through these points of the toy, with a radius for each end.</summary>
    public static Block Bent(float from, float to, params Vector3[] path) => new() { path = path, girth = new(from, to) };

    /// <summary>Creates one block for the left (-1) and one for the right (1).</summary>
    public static IEnumerable<Block> Pair(Func<int, Block> make) => [make(-1), make(1)];

    /// <summary>Creates one block for each corner, from the corner's sides along x and z (-1 or 1).</summary>
    public static IEnumerable<Block> Four(Func<int, int, Block> make) => [make(-1, -1), make(1, -1), make(-1, 1), make(1, 1)];

    /// <summary>Creates this many blocks around the vertical axis, each from its angle to the front.</summary>
    public static IEnumerable<Block> Ring(int count, Func<float, Block> make) =>
        Enumerable.Range(0, count).Select(i => make(360f * i / count));

    public static Block Tube(float radius, float height, float? top = null) => Revolved(new(radius, 0), new(top ?? radius, height));

    /// <summary>Creates a bare disc with a rounded edge: a rim, a saucer, a tyre.</summary>
    public static Block Puck(float radius, float height)
    {
        float edge = Math.Min(0.04f, 0.35f * height);
        return Revolved(new(radius - edge, 0), new(radius, edge), new(radius, height - edge), new(radius - edge, height));
    }

    /// <summary>Creates the upper half of a ball.</summary>
    public static Block Dome(float radius, float height) =>
        Revolved([.. Enumerable.Range(0, 9).Select(i => Polygon.Direction(i * MathF.PI / 16) * new Vector2(radius, height))]);

    /// <summary>Creates a hose of the same thickness throughout.</summary>
    public static Block Rod(float radius, params Vector3[] path) => Bent(radius, radius, path);

    /// <summary>Creates a hose that forms a ring around the vertical axis.</summary>
    public static Block Hoop(float radius, float girth, int sides = 12) =>
        Rod(girth, [.. Enumerable.Range(0, sides + 1).Select(i => radius * Polygon.Direction(i * MathF.Tau / sides))
            .Select(point => new Vector3(point.X, 0, point.Y))]);

    /// <param name="flat">The height in relation to the width.</param>
    public static Block Ball(float radius, float flat = 1)
    {
        int steps = radius > 0.25f ? 20 : radius > 0.1f ? 10 : 6;
        return Revolved([.. Enumerable.Range(0, steps + 1).Select(i => i * MathF.PI / steps)
            .Select(angle => new Vector2(radius * MathF.Sin(angle), radius * flat * (1 - MathF.Cos(angle))))]);
    }

    /// <summary>Places the block with its foot at this point.</summary>
    public Block At(float x, float y, float z)
    {
        at = new(x, y + lift, z);
        return this;
    }

    /// <summary>
    /// Places the block's foot this far from the vertical axis, at an angle from the front, and turns the block outwards.
    /// </summary>
    public Block Around(float angle, float away, float y)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        turn.Y = angle;
        return At(away * sin, y, away * cos);
    }

    /// <summary>Lays a revolved part along another axis.</summary>
    public Block Along(Axis direction)
    {
        axis = direction;
        return this;
    }

    /// <summary>Moves the block along with a group that was drawn somewhere else.</summary>
    public Block Move(float x, float y, float z)
    {
        at += new Vector3(x, y, z);
        return this;
    }

    /// <summary>Rotates the block around the toy's vertical axis, from the front towards the right.</summary>
    public Block Swivel(float angle)
    {
        turn.Y += angle;
        at = Vector3.Transform(at, Matrix4x4.CreateRotationY(float.DegreesToRadians(angle)));
        return this;
    }

    /// <summary>Rotates the block around the line of sight, anticlockwise.</summary>
    public Block Lean(float angle)
    {
        turn.Z += angle;
        at = Vector3.Transform(at, Matrix4x4.CreateRotationZ(float.DegreesToRadians(angle)));
        return this;
    }

    /// <summary>Sets the rotation in degrees, around x, then z, then y.</summary>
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

    /// <summary>Stretches or squashes a revolved part in each direction.</summary>
    public Block Squash(float x, float y, float z)
    {
        squash = new(x, y, z);
        return this;
    }

    static float Round(float value) => MathF.Round(value, 3) + 0f;
    static Vector2 Round(Vector2 point) => new(Round(point.X), Round(point.Y));
    static Vector3 Round(Vector3 point) => new(Round(point.X), Round(point.Y), Round(point.Z));
}
