namespace Velkora.Game.Board;

/// <summary>
/// A polygon extruded along an axis: walls, roofs, hulls, fins. Side i of the polygon becomes face i. The far end is the cap, and
/// the near end the base.
/// </summary>
public sealed class Prism : Solid
{
    readonly Dictionary<int, FlatFace> faces = [];

    /// <param name="taper">
    /// The size of the far end, relative to the near one. Unless the polygon is a rectangle, it must be the same in both directions.
    /// </param>
    public Prism(Vector2[] corners, float depth, Vector2 taper)
    {
        var near = Polygon.Area(corners) < 0 ? [.. corners.Reverse()] : corners;
        var far = near.Select(corner => corner * taper).ToArray();
        var mirrored = near.Select(corner => corner with { X = -corner.X }).Reverse().ToArray();
        faces[Cap] = new(far, new(0, 0, depth / 2), Vector3.UnitX, Vector3.UnitY);
        faces[Base] = new(mirrored, new(0, 0, -depth / 2), -Vector3.UnitX, Vector3.UnitY);
        for (int i = 0; i < near.Length; i++) faces[i] = Side(near, far, depth, i);
        foreach (var face in faces.Values) face.Spreads = [.. face.Corners.Select((_, side) => SpreadOver(face, side))];
    }

    public IReadOnlyDictionary<int, FlatFace> Faces => faces;

    public override ToyCore Core(Tint tint, Matrix4x4 place) => CoreShape.Flat(faces.Values, tint, place);
    public override Face? Face(int number, float angle, float height) => faces.GetValueOrDefault(number);

    /// <summary>Returns the index of the neighbouring face at a side of this one.</summary>
    public int NeighborAt(FlatFace face, int side)
    {
        var edge = face.At((face.Corners[side] + face.Corners[(side + 1) % face.Corners.Length]) / 2).Translation;
        return faces
            .Where(other => other.Value != face)
            .MinBy(other => MathF.Abs(Vector3.Dot(edge - other.Value.Middle, other.Value.Outward)))
            .Key;
    }

    /// <summary>
    /// Returns how far shells extend beyond a side. At a blunt edge to the next face, they meet sooner than at a right-angled one.
    /// </summary>
    float SpreadOver(FlatFace face, int side)
    {
        float cosine = Vector3.Dot(face.Outward, faces[NeighborAt(face, side)].Outward);
        return MathF.Min(1, MathF.Sqrt((1 - cosine) / Math.Max(1e-3f, 1 + cosine)));
    }

    static FlatFace Side(Vector2[] near, Vector2[] far, float depth, int i)
    {
        int next = (i + 1) % near.Length;
        Vector3[] corners = [new(near[i], -depth / 2), new(near[next], -depth / 2), new(far[next], depth / 2), new(far[i], depth / 2)];
        var right = Vector3.Normalize(corners[1] - corners[0]);
        var up = corners[3] + corners[2] - corners[0] - corners[1];
        up = Vector3.Normalize(up - right * Vector3.Dot(up, right));
        var middle = (corners[0] + corners[1] + corners[2] + corners[3]) / 4;
        var drawn = corners.Select(corner => new Vector2(Vector3.Dot(corner - middle, right), Vector3.Dot(corner - middle, up)));
        return new(Polygon.WithoutShortSides([.. drawn], 0.01f), middle, right, up);
    }
}
