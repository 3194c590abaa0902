namespace Velkora.Game.Board.Shapes;

/// <summary>The solid body below the plates of a part.</summary>
public static class CoreShape
{
    public static ToyCore Flat(IEnumerable<FlatFace> faces, Tint tint, Matrix4x4 place)
    {
        var mesh = new MeshBuilder();
        foreach (var face in faces)
        {
            int first = mesh.Count;
            foreach (var corner in face.Corners)
            {
                var at = face.At(corner) * place;
                mesh.Add(at.Translation, Vector3.TransformNormal(Vector3.UnitZ, at));
            }
            mesh.Fill(first, face.Corners);
        }
        var body = mesh.Build();
        return new(body, tint, [[.. body.Vertices.Select(vertex => vertex.Position).Distinct()]]);
    }

    /// <summary>It is a hair slimmer than its outline, so that nothing that lies on it sinks in.</summary>
    public static ToyCore Turned(Profile profile, int rows, Tint tint, Matrix4x4 place)
    {
        const float Wide = 0.55f;
        int sides = Enumerable.Range(0, rows + 1).Any(row => profile.Point(profile.Length * row / rows).X > Wide) ? 48 : 24;
        var (mesh, round) = (new MeshBuilder(), Polygon.Round(1, sides));
        for (int row = 0; row <= rows; row++)
        {
            AddRing(row, null);
            if (row > 0) mesh.Join((row - 1) * sides, row * sides, sides);
        }
        mesh.Fill(AddRing(0, -Vector3.UnitY), round, fromBehind: true);
        mesh.Fill(AddRing(rows, Vector3.UnitY), round);
        var body = mesh.Build();
        return new(body, tint, [.. Hulls(body, profile, rows, sides)]);

        int AddRing(int row, Vector3? normal)
        {
            const float Slimmer = 0.006f;
            int first = mesh.Count;
            for (int side = 0; side < sides; side++)
            {
                var at = new BandFace(profile, 0, side * MathF.Tau / sides).At(new(0, profile.Length * row / rows));
                var outward = Vector3.TransformNormal(Vector3.UnitZ, at);
                mesh.Add(Vector3.Transform(at.Translation - outward * Slimmer, place), Vector3.TransformNormal(normal ?? outward, place));
            }
            return first;
        }
    }

    /// <summary>A new hull begins wherever the outline bends inwards.</summary>
    static IEnumerable<Vector3[]> Hulls(Mesh body, Profile profile, int rows, int sides)
    {
        int first = 0;
        for (int row = 1; row <= rows; row++)
        {
            if (row < rows && Polygon.Cross(Point(row) - Point(row - 1), Point(row + 1) - Point(row)) > -1e-5f) continue;
            yield return [.. body.Vertices[(first * sides)..((row + 1) * sides)].Where((_, i) => i % (sides / 12) == 0).Select(vertex => vertex.Position)];
            first = row;
        }

        Vector2 Point(int row) => profile.Point(profile.Length * row / rows);
    }
}
