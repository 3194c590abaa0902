namespace Velkora.Game.Board.Shapes;

/// <summary>
/// A polygon pulled along an axis: walls, roofs, hulls, fins. Side i of the polygon gives face i; its far end is the
/// cap, its near end the base.
/// </summary>
public sealed class Prism : Part
{
    public Vector2[] Corners = [];
    public float Depth = 1;

    /// <summary>The size of the far end against the near one.</summary>
    public float Taper = 1;

    public Prism() => Axis = Axis.Front;

    public override void Build(ToyBuilder toy)
    {
        toy.Part = Place();
        var near = Polygon.Area(Corners) < 0 ? [.. Corners.Reverse()] : Corners;
        var far = near.Select(corner => corner * Taper).ToArray();
        var mirrored = near.Select(corner => corner with { X = -corner.X }).Reverse().ToArray();
        var faces = new Dictionary<int, FlatFace>
        {
            [Cap] = new(far, new(0, 0, Depth / 2), Vector3.UnitX, Vector3.UnitY),
            [Base] = new(mirrored, new(0, 0, -Depth / 2), -Vector3.UnitX, Vector3.UnitY),
        };
        for (int i = 0; i < near.Length; i++) faces[i] = Side(near, far, i);

        toy.Add(CoreShape.Flat(faces.Values, Core, toy.Part));
        foreach (var (number, face) in faces)
            if (SkinOf(number) is { } skin && face.Corners.Length > 2) toy.Cover(face, skin);
        foreach (var detail in Details) toy.Add(detail, faces[detail.Face]);
    }

    FlatFace Side(Vector2[] near, Vector2[] far, int i)
    {
        int next = (i + 1) % near.Length;
        Vector3[] corners =
        [
            new(near[i], -Depth / 2), new(near[next], -Depth / 2), new(far[next], Depth / 2), new(far[i], Depth / 2),
        ];
        var right = Vector3.Normalize(corners[1] - corners[0]);
        var up = corners[3] + corners[2] - corners[0] - corners[1];
        up = Vector3.Normalize(up - right * Vector3.Dot(up, right));
        var middle = (corners[0] + corners[1] + corners[2] + corners[3]) / 4;
        var drawn = corners.Select(corner => new Vector2(Vector3.Dot(corner - middle, right), Vector3.Dot(corner - middle, up)));
        return new(Polygon.WithoutShortSides([.. drawn], 0.01f), middle, right, up);
    }
}
