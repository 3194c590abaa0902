namespace Velkora.Game.Board;

/// <summary>A convex piece of a print, drawn flat.</summary>
public sealed record Patch(Vector2[] Corners, Tint Tint, int Layer);

/// <summary>All paint of one tint on a plate or on wood.</summary>
public sealed record PrintShape(Mesh Mesh, Tint Tint)
{
    /// <param name="border">The outline that clips the paint. Without one, the paint isn't clipped.</param>
    /// <param name="surface">Returns the place on the surface for a point of the drawing.</param>
    public static IEnumerable<PrintShape> Build(
        IEnumerable<Patch> patches, Vector2[]? border, bool isFlat, Func<Vector2, Matrix4x4> surface)
    {
        const float Layer = 0.004f;
        float above = isFlat ? 0.003f : 0.006f;
        foreach (var paint in patches.GroupBy(patch => patch.Tint))
        {
            var mesh = new MeshBuilder();
            foreach (var patch in paint)
                foreach (var cell in Cells(border == null ? patch.Corners : Within(patch.Corners, border), isFlat ? 9 : 0.075f))
                {
                    var lift = new Vector3(0, 0, above + Layer * patch.Layer);
                    foreach (var place in cell.Select(surface))
                        mesh.Add(Vector3.Transform(lift, place), Vector3.TransformNormal(Vector3.UnitZ, place));
                    mesh.Fill(mesh.Count - cell.Length, cell);
                }
            if (mesh.Count > 0) yield return new(mesh.Build(), paint.Key);
        }
    }

    static Vector2[] Within(Vector2[] corners, Vector2[] border)
    {
        foreach (var (i, side) in Polygon.Normals(border).Index())
            corners = Polygon.Slice(corners, side, -99, Vector2.Dot(border[i], side));
        return corners;
    }

    /// <summary>Cuts a polygon into pieces that are small enough to follow a curve.</summary>
    static IEnumerable<Vector2[]> Cells(Vector2[] corners, float size)
    {
        if (corners.Length < 3) yield break;
        var (min, max) = Polygon.Extent(corners);
        for (float x = min.X; x < max.X; x += size)
            for (float y = min.Y; y < max.Y; y += size)
            {
                var strip = Polygon.Slice(corners, Vector2.UnitX, x, x + size);
                if (Polygon.Slice(strip, Vector2.UnitY, y, y + size) is { Length: > 2 } cell) yield return cell;
            }
    }
}
