namespace Velkora.Game.Board;

/// <summary>Builds the solid body below the plates of a part.</summary>
public static class CoreShape
{
    /// <summary>
    /// Builds a body out of flat faces. Its edges are bevelled: each face slopes down to corners that it shares with its neighbours.
    /// </summary>
    public static ToyCore Flat(IEnumerable<FlatFace> faces, Tint tint, Matrix4x4 place)
    {
        const float Bevel = 0.028f, Near = 0.012f;
        var all = faces.SelectMany(face => face.Corners.Select(corner => (Position: face.At(corner).Translation, face.Outward))).ToArray();
        var mesh = new MeshBuilder();
        foreach (var face in faces)
        {
            var (first, count, middle) = (mesh.Count, face.Corners.Length, Polygon.Middle(face.Corners));
            foreach (var corner in face.Corners)
            {
                var position = face.At(corner).Translation;
                var meeting = all.Where(other => Vector3.Distance(other.Position, position) < Near);
                var normal = Vector3.Normalize(meeting.Aggregate(Vector3.Zero, (sum, other) => sum + other.Outward));
                Add(position - normal * 0.5f * Bevel, normal);
            }
            float room = Polygon.Normals(face.Corners).Select((side, i) => Vector2.Dot(face.Corners[i] - middle, side)).Min();
            var flat = Polygon.Inset(face.Corners, Math.Min(Bevel, 0.6f * room));
            foreach (var corner in flat) Add(face.At(corner).Translation, face.Outward);
            mesh.Join(first, first + count, count);
            mesh.Fill(first + count, flat);
        }
        return new(mesh.Build(), tint, [[.. all.Select(corner => Vector3.Transform(corner.Position, place)).Distinct()]]);

        void Add(Vector3 position, Vector3 normal) => mesh.Add(Vector3.Transform(position, place), Vector3.TransformNormal(normal, place));
    }

    /// <summary>
    /// Builds a body by revolving an outline. It is a hair slimmer than the outline, so that nothing that lies on it sinks in.
    /// </summary>
    /// <param name="stops">The positions of the body's rings, as distances along the outline.</param>
    public static ToyCore Revolved(Profile profile, float[] stops, Tint tint, Matrix4x4 place)
    {
        int rows = stops.Length - 1;
        int sides = stops.Max(stop => profile.Point(stop).X) switch { > 0.7f => 48, > 0.4f => 36, > 0.1f => 24, _ => 12 };
        var (mesh, round) = (new MeshBuilder(), Polygon.Round(1, sides));
        for (int row = 0; row <= rows; row++)
        {
            AddRing(row, null);
            if (row > 0) mesh.Join((row - 1) * sides, row * sides, sides);
        }
        mesh.Fill(AddRing(0, -Vector3.UnitY), round, fromBehind: true);
        mesh.Fill(AddRing(rows, Vector3.UnitY), round);
        var body = mesh.Build();
        return new(body, tint, [.. Hulls(body, profile, stops, sides)]);

        int AddRing(int row, Vector3? normal)
        {
            const float Slimmer = 0.006f;
            int first = mesh.Count;
            for (int side = 0; side < sides; side++)
            {
                var at = new BandFace(profile, 0, side * MathF.Tau / sides).At(new(0, stops[row]));
                var outward = Vector3.TransformNormal(Vector3.UnitZ, at);
                mesh.Add(Vector3.Transform(at.Translation - outward * Slimmer, place), Vector3.TransformNormal(normal ?? outward, place));
            }
            return first;
        }
    }

    /// <summary>Returns the convex hulls of the body. A new one begins wherever the outline bends inwards.</summary>
    static IEnumerable<Vector3[]> Hulls(Mesh body, Profile profile, float[] stops, int sides)
    {
        int first = 0, rows = stops.Length - 1;
        for (int row = 1; row <= rows; row++)
        {
            if (row < rows && Polygon.Cross(Point(row) - Point(row - 1), Point(row + 1) - Point(row)) > -1e-5f) continue;
            var rings = body.Vertices[(first * sides)..((row + 1) * sides)];
            yield return [.. rings.Where((_, i) => i % (sides / 12) == 0).Select(vertex => vertex.Position)];
            first = row;
        }

        Vector2 Point(int row) => profile.Point(stops[row]);
    }
}
