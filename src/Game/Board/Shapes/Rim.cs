namespace Velkora.Game.Board;

/// <summary>
/// The border of a plate with rounded corners. Rings at any distance from it have the same number of points, so that they can be
/// joined to a surface.
/// </summary>
public sealed class Rim
{
    /// <summary>The angle in radians below which a corner has only one point.</summary>
    const float Blunt = 0.5f;

    readonly List<(Vector2 Center, Vector2 Out)> points = [];

    /// <param name="turn">How far the border may turn from one point of a corner to the next, in radians.</param>
    public Rim(Vector2[] corners, float radius, Face face, float turn)
    {
        var normals = Polygon.Normals(corners);
        Radius = FitRadius(corners, normals, radius);
        var centers = Polygon.Inset(corners, Radius);
        for (int i = 0; i < corners.Length; i++)
        {
            int next = (i + 1) % corners.Length;
            AddCorner(centers[i], normals[(i + corners.Length - 1) % corners.Length], normals[i], turn);
            int pieces = face.CountSegments(centers[i] + normals[i] * Radius, centers[next] + normals[i] * Radius);
            for (int k = 1; k < pieces; k++)
                points.Add((Vector2.Lerp(centers[i], centers[next], (float)k / pieces), normals[i]));
        }
    }

    public int Count => points.Count;

    /// <summary>The radius of the corners, which is smaller than requested where the sides are too short.</summary>
    public float Radius { get; }

    public Vector2 Out(int i) => Vector2.Normalize(points[i].Out);

    /// <summary>Returns a point of the ring that runs this far inside the border.</summary>
    public Vector2 At(int i, float inside) => points[i].Center + points[i].Out * (Radius - inside);

    public Vector2[] Ring(float inside) => [.. Enumerable.Range(0, Count).Select(i => At(i, inside))];

    void AddCorner(Vector2 center, Vector2 from, Vector2 to, float turn)
    {
        float angle = MathF.Acos(Math.Clamp(Vector2.Dot(from, to), -1, 1));
        if (angle < Blunt)
        {
            points.Add((center, (from + to) / (1 + Vector2.Dot(from, to))));
            return;
        }
        int steps = (int)MathF.Ceiling(angle / turn);
        float start = MathF.Atan2(from.Y, from.X);
        for (int k = 0; k <= steps; k++) points.Add((center, Polygon.Direction(start + angle * k / steps)));
    }

    static float FitRadius(Vector2[] corners, Vector2[] normals, float radius)
    {
        for (int i = 0; i < corners.Length; i++)
        {
            int next = (i + 1) % corners.Length;
            float needed = Needs(normals[(i + corners.Length - 1) % corners.Length], normals[i]) + Needs(normals[i], normals[next]);
            radius = Math.Min(radius, 0.95f * Vector2.Distance(corners[i], corners[next]) / (needed + 1e-6f));
        }
        return radius;

        // How much of a side the rounding of a corner takes up, for a radius of 1.
        static float Needs(Vector2 before, Vector2 after)
        {
            float straight = Vector2.Dot(before, after);
            return MathF.Sqrt(Math.Max(0, (1 - straight) / (1 + straight)));
        }
    }
}
