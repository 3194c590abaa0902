namespace Velkora.Game.Board;

/// <summary>
/// A round tube with rounded ends that curves through some points: handles, spouts, tails, struts. No plate can lie on it.
/// </summary>
/// <param name="girth">The radius at the start and at the end.</param>
public sealed class Hose(Vector3[] path, Vector2 girth) : Solid
{
    public override Face? Face(int number, float angle, float height) => null;

    public override ToyCore Core(Tint tint, Matrix4x4 place)
    {
        int sides = Math.Max(girth.X, girth.Y) > 0.06f ? 14 : 8, steps = path.Length == 2 ? 1 : 4 * (path.Length - 1);
        var (mesh, hulls) = (new MeshBuilder(), new List<Vector3[]>());
        var right = MathF.Abs(DirectionAt(0).Z) < 0.9f ? Vector3.UnitZ : Vector3.UnitX;
        (int Step, float Tilt)[] rings =
        [
            (0, -1.57f), (0, -1), (0, -0.5f),
            .. Enumerable.Range(0, steps + 1).Select(step => (step, 0f)),
            (steps, 0.5f), (steps, 1), (steps, 1.57f),
        ];
        foreach (var (step, tilt) in rings)
        {
            float share = (float)step / steps;
            var ahead = DirectionAt(share);
            right = Vector3.Normalize(right - ahead * Vector3.Dot(right, ahead));
            foreach (var around in Polygon.Round(MathF.Cos(tilt), sides))
            {
                var normal = right * around.X + Vector3.Cross(ahead, right) * around.Y + ahead * MathF.Sin(tilt);
                var position = At(share) + normal * float.Lerp(girth.X, girth.Y, share);
                mesh.Add(Vector3.Transform(position, place), Vector3.TransformNormal(normal, place));
            }
            if (mesh.Count > sides) mesh.Join(mesh.Count - 2 * sides, mesh.Count - sides, sides);
        }
        var body = mesh.Build();
        for (int step = 0; step < steps; step += 2)
        {
            int first = step == 0 ? 1 : step + 3, last = step + 2 >= steps ? rings.Length - 2 : step + 5;
            var section = body.Vertices[(first * sides)..((last + 1) * sides)];
            hulls.Add([.. section.Where((_, i) => i % 2 == 0).Select(vertex => vertex.Position)]);
        }
        return new(body, tint, [.. hulls]);
    }

    Vector3 DirectionAt(float share) => Vector3.Normalize(At(Math.Min(1, share + 0.01f)) - At(Math.Max(0, share - 0.01f)));

    Vector3 At(float share) => Through(path, share);

    /// <summary>Returns a position on the smooth curve through all points, from 0 at the first to 1 at the last.</summary>
    public static Vector3 Through(Vector3[] points, float share)
    {
        int i = Math.Min((int)(share * (points.Length - 1)), points.Length - 2);
        float t = share * (points.Length - 1) - i;
        var (b, c) = (points[i], points[i + 1]);
        var (a, d) = (i > 0 ? points[i - 1] : 2 * b - c, i + 2 < points.Length ? points[i + 2] : 2 * c - b);
        return b + 0.5f * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }
}
