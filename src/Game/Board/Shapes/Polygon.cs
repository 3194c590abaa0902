namespace Velkora.Game.Board;

/// <summary>Helpers for flat convex polygons. Their corners run counter-clockwise.</summary>
public static class Polygon
{
    public static Vector2[] Rectangle(float width, float height, Vector2 at = default) =>
    [
        at + new Vector2(-width, -height) / 2, at + new Vector2(width, -height) / 2,
        at + new Vector2(width, height) / 2, at + new Vector2(-width, height) / 2,
    ];

    public static Vector2[] Round(float radius, int sides, Vector2 at = default, float turn = 0)
    {
        var corners = new Vector2[sides];
        for (int i = 0; i < sides; i++) corners[i] = at + radius * Direction(turn + i * MathF.Tau / sides);
        return corners;
    }

    /// <summary>Returns the outline of a door with a round top. Its position is the middle of its bottom edge.</summary>
    public static Vector2[] Arch(float width, float height, Vector2 at = default)
    {
        const int Steps = 6;
        var corners = new Vector2[Steps + 3];
        corners[0] = at - new Vector2(width / 2, 0);
        corners[1] = at + new Vector2(width / 2, 0);
        for (int i = 0; i <= Steps; i++)
            corners[i + 2] = at + new Vector2(0, height - width / 2) + width / 2 * Direction(i * MathF.PI / Steps);
        return corners;
    }

    public static Vector2 Direction(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));

    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>Returns the area, which is negative when the corners run clockwise.</summary>
    public static float Area(Vector2[] corners)
    {
        float sum = 0;
        for (int i = 0; i < corners.Length; i++) sum += Cross(corners[i], corners[(i + 1) % corners.Length]);
        return sum / 2;
    }

    public static Vector2 Middle(Vector2[] corners)
    {
        var sum = Vector2.Zero;
        foreach (var corner in corners) sum += corner;
        return sum / corners.Length;
    }

    public static (Vector2 Min, Vector2 Max) Extent(Vector2[] corners)
    {
        var (min, max) = (corners[0], corners[0]);
        foreach (var corner in corners) (min, max) = (Vector2.Min(min, corner), Vector2.Max(max, corner));
        return (min, max);
    }

    /// <summary>Returns the outward direction of each side. Side i runs from corner i to the next one.</summary>
    public static Vector2[] Normals(Vector2[] corners)
    {
        var normals = new Vector2[corners.Length];
        for (int i = 0; i < corners.Length; i++)
        {
            var along = Vector2.Normalize(corners[(i + 1) % corners.Length] - corners[i]);
            normals[i] = new(along.Y, -along.X);
        }
        return normals;
    }

    /// <summary>Moves every side inwards, or outwards if the distance is negative.</summary>
    public static Vector2[] Inset(Vector2[] corners, float distance)
    {
        var normals = Normals(corners);
        var moved = new Vector2[corners.Length];
        for (int i = 0; i < corners.Length; i++)
        {
            var (before, after) = (normals[(i + corners.Length - 1) % corners.Length], normals[i]);
            moved[i] = corners[i] - (before + after) * (distance / (1 + Vector2.Dot(before, after)));
        }
        return moved;
    }

    /// <summary>Clamps a point to the polygon. Returns the point itself or, if it lies outside, a point on the border.</summary>
    public static Vector2 Clamp(Vector2[] corners, Vector2 point)
    {
        var normals = Normals(corners);
        for (int i = 0; i < corners.Length; i++)
            point -= normals[i] * Math.Max(0, Vector2.Dot(point - corners[i], normals[i]));
        return point;
    }

    /// <summary>Returns the part of the polygon between two lines that are perpendicular to the given direction.</summary>
    public static Vector2[] Slice(Vector2[] corners, Vector2 along, float from, float to) =>
        Cut(Cut(corners, along, from), -along, -to);

    /// <summary>Removes corners that lie close to the previous one, so that no side is too short to be rounded.</summary>
    public static Vector2[] WithoutShortSides(Vector2[] corners, float shortest = 0.03f) =>
        [.. corners.Where((corner, i) => Vector2.Distance(corner, corners[(i + corners.Length - 1) % corners.Length]) > shortest)];

    static Vector2[] Cut(Vector2[] corners, Vector2 along, float from)
    {
        var kept = new List<Vector2>(corners.Length + 1);
        for (int i = 0; i < corners.Length; i++)
        {
            var (a, b) = (corners[i], corners[(i + 1) % corners.Length]);
            float before = Vector2.Dot(a, along) - from, after = Vector2.Dot(b, along) - from;
            if (before > 0) kept.Add(a);
            if (before > 0 != after > 0) kept.Add(Vector2.Lerp(a, b, before / (before - after)));
        }
        return [.. kept];
    }
}
