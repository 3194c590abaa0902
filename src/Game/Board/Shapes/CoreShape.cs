namespace Velkora.Game.Board.Shapes;

/// <summary>The solid body below the plates of a part.</summary>
public static class CoreShape
{
    const int Sides = 24;

    static readonly Vector2[] round = Polygon.Round(1, Sides);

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
        var mesh = new MeshBuilder();
        for (int row = 0; row <= rows; row++)
        {
            AddRing(row, null);
            if (row > 0) mesh.Join((row - 1) * Sides, row * Sides, Sides);
        }
        mesh.Fill(AddRing(0, -Vector3.UnitY), round, fromBehind: true);
        mesh.Fill(AddRing(rows, Vector3.UnitY), round);
        var body = mesh.Build();
        return new(body, tint, [.. Hulls(body, profile, rows)]);

        int AddRing(int row, Vector3? normal)
        {
            const float Slimmer = 0.006f;
            int first = mesh.Count;
            for (int side = 0; side < Sides; side++)
            {
                var at = new BandFace(profile, 0, side * MathF.Tau / Sides).At(new(0, profile.Length * row / rows));
                var outward = Vector3.TransformNormal(Vector3.UnitZ, at);
                mesh.Add(Vector3.Transform(at.Translation - outward * Slimmer, place), Vector3.TransformNormal(normal ?? outward, place));
            }
            return first;
        }
    }

    /// <summary>A new hull begins wherever the outline bends inwards.</summary>
    static IEnumerable<Vector3[]> Hulls(Mesh body, Profile profile, int rows)
    {
        int first = 0;
        for (int row = 1; row <= rows; row++)
        {
            if (row < rows && Polygon.Cross(Point(row) - Point(row - 1), Point(row + 1) - Point(row)) > -1e-5f) continue;
            yield return [.. body.Vertices[(first * Sides)..((row + 1) * Sides)].Where((_, i) => i % 2 == 0).Select(vertex => vertex.Position)];
            first = row;
        }

        Vector2 Point(int row) => profile.Point(profile.Length * row / rows);
    }
}
