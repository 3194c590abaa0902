namespace Velkora.Game.Board;

/// <summary>
/// A bevelled plate with its soft contact shadow and its collision hulls, relative to the plate's centre. x points right, y up,
/// and the top side faces along z.
/// </summary>
public sealed class PlateShape
{
    public const float Thickness = 0.05f;

    /// <summary>The gap between two shells, the layers of plates around a wooden part. A screw head just fits.</summary>
    public const float Gap = 0.04f;

    /// <summary>The distance from one shell to the next.</summary>
    public const float Step = Thickness + Gap;

    /// <summary>The gap between the wood of a part and the innermost shell.</summary>
    public const float BaseGap = 0.012f;

    /// <summary>The gap between neighbouring plates of a shell.</summary>
    public const float Seam = 0.022f;

    public const float Corner = 0.07f;

    readonly Face face;
    readonly Vector2[] corners;
    readonly Rim rim;
    readonly float height;
    readonly Matrix4x4 partToPlate;
    readonly int segmentsAcross, segmentsUp;

    /// <param name="ground">The outline of what lies below the plate, where the shadow ends. Without one, the shadow isn't clipped.</param>
    public PlateShape(Vector2[] corners, Face face, int shell, float corner = Corner, Vector2[]? ground = null)
    {
        this.corners = corners;
        this.face = face;
        height = BaseGap + shell * Step;
        Place = Matrix4x4.CreateTranslation(0, 0, height) * face.At(Polygon.Middle(corners));
        Matrix4x4.Invert(Place, out partToPlate);

        var (min, max) = Polygon.Extent(corners);
        var middle = (min + max) / 2;
        segmentsAcross = face.CountSegments(new(min.X, middle.Y), new(max.X, middle.Y));
        segmentsUp = face.CountSegments(new(middle.X, min.Y), new(middle.X, max.Y));
        rim = new Rim(corners, corner, face, 0.6f);

        Body = MakeBody();
        ContactShadow = MakeContactShadow(shell, ground);
        Hulls = MakeHulls(min, max);
    }

    /// <summary>Where the plate sits on its part.</summary>
    public Matrix4x4 Place { get; }

    public Mesh Body { get; }
    public Mesh ContactShadow { get; }

    /// <summary>The convex hulls that together have the plate's shape.</summary>
    public Vector3[][] Hulls { get; }

    /// <summary>False for a plate that bends around or over something, so that its border faces another way than its centre.</summary>
    public bool IsFlat => segmentsAcross == 1 && segmentsUp == 1;

    /// <summary>Returns the position on the plate's top side above a point of the flat drawing, in the space of the part.</summary>
    public Matrix4x4 OnTop(Vector2 point) => Matrix4x4.CreateTranslation(0, 0, height + Thickness) * face.At(point);

    /// <summary>Returns what the plate shows of a print, which ends at the plate's bevel.</summary>
    public IEnumerable<PrintShape> Print(IEnumerable<Patch> patches) =>
        PrintShape.Build(patches, Polygon.WithoutShortSides(rim.Ring(0.012f), 0.002f), IsFlat, point => OnTop(point) * partToPlate);

    /// <summary>Whether the plate is level around a screw at this point. It isn't at a tip, where it slopes away.</summary>
    public bool IsLevelAt(Vector2 point)
    {
        const float Around = 0.08f, Drop = 0.015f;
        Matrix4x4.Invert(OnTop(point), out var toPoint);
        return Math.Min(Height(new(Around, 0)), Height(new(0, Around))) > -Drop;

        float Height(Vector2 away) => Vector3.Transform(OnTop(point + away).Translation, toPoint).Z;
    }

    Mesh MakeBody()
    {
        var mesh = new MeshBuilder();
        float bevel = Math.Min(0.018f, 0.7f * rim.Radius), half = bevel * (1 - MathF.Sqrt(0.5f));
        int foot = AddRing(mesh, 0.4f * bevel, 0, -0.6f, 0.62f);
        int wall = AddRing(mesh, 0, Thickness - bevel, 0, 0.97f);
        int edge = AddRing(mesh, half, Thickness - half, MathF.PI / 4, 1);
        int top = AddRing(mesh, bevel, Thickness, MathF.PI / 2, 1);
        mesh.Join(foot, wall, rim.Count);
        mesh.Join(wall, edge, rim.Count);
        mesh.Join(edge, top, rim.Count);
        if (segmentsAcross > 1 && segmentsUp > 1) AddDome(mesh, top, bevel);
        else mesh.Fill(top, rim.Ring(bevel));
        mesh.Fill(AddRing(mesh, 0.4f * bevel, 0, -MathF.PI / 2, 0.62f), rim.Ring(0.4f * bevel), fromBehind: true);
        return mesh.Build();
    }

    /// <summary>Adds the top of a plate that curves both ways, which needs vertices inside its rim.</summary>
    void AddDome(MeshBuilder mesh, int ring, float inside)
    {
        const float Flat = 0.045f; // what a screw in the middle covers
        var middle = Polygon.Middle(corners);
        int steps = Math.Max(1, (Math.Max(segmentsAcross, segmentsUp) - 1) / 2);
        float way = Math.Max(0.3f, 1 - Flat / Vector2.Distance(rim.At(0, inside), middle));
        for (int k = 1; k <= steps; k++)
        {
            int inner = mesh.Count;
            for (int i = 0; i < rim.Count; i++)
                Add(mesh, Vector2.Lerp(rim.At(i, inside), middle, way * k / steps), Thickness, Vector3.UnitZ, 1);
            mesh.Join(ring, inner, rim.Count);
            ring = inner;
        }
        int last = Add(mesh, middle, Thickness, Vector3.UnitZ, 1);
        for (int i = 0; i < rim.Count; i++) mesh.Triangle(ring + i, ring + (i + 1) % rim.Count, last);
    }

    /// <summary>
    /// Builds the shadow, which lies flat on what is below and fades outwards. The shade of its vertices is the strength of the
    /// shadow.
    /// </summary>
    Mesh MakeContactShadow(int shell, Vector2[]? ground)
    {
        const float AboveGround = 0.001f, AboveBend = 0.007f;
        float width = shell == 0 ? 0.03f : 0.07f, below = (IsFlat ? AboveGround : AboveBend) - (shell == 0 ? BaseGap : Gap);
        float within = Math.Min(0.055f, 0.8f * rim.Radius);
        (float Inside, float Shade)[] rings = shell == 0
            ? [(-width, 0), (within, 1)]
            : [(-width, 0), (-0.3f * width, 0.3f), (within, 0.9f)];
        var mesh = new MeshBuilder();
        for (int k = 0; k < rings.Length; k++)
        {
            for (int i = 0; i < rim.Count; i++)
            {
                var point = rim.At(i, rings[k].Inside);
                if (ground != null) point = Polygon.Clamp(ground, point);
                Add(mesh, point, below, Vector3.UnitZ, ShadeAt(Vector2.Dot(rim.At(i, 0) - point, rim.Out(i))));
            }
            if (k > 0) mesh.Join((k - 1) * rim.Count, k * rim.Count, rim.Count);
        }
        if (shell > 0) mesh.Fill(mesh.Count - rim.Count, rim.Ring(within));
        return mesh.Build();

        // A shadow that is clipped at an edge is still dark there.
        float ShadeAt(float inside)
        {
            int next = 1;
            while (next < rings.Length - 1 && rings[next].Inside < inside) next++;
            var (from, to) = (rings[next - 1], rings[next]);
            return float.Lerp(from.Shade, to.Shade, Math.Clamp((inside - from.Inside) / (to.Inside - from.Inside), 0, 1));
        }
    }

    Vector3[][] MakeHulls(Vector2 min, Vector2 max)
    {
        // Straight segments cut corners on a curve, and on a dome in both directions. There, they need to stay clear of the shell below.
        float bend = segmentsAcross > 1 && segmentsUp > 1 && height > Step ? 0.011f : 0.02f;
        var hulls = new List<Vector3[]>();
        var outline = new Rim(corners, rim.Radius, face, 1.6f).Ring(0);
        var middle = (min + max) / 2;
        int columns = face.CountSegments(new(min.X, middle.Y), new(max.X, middle.Y), bend);
        int rows = face.CountSegments(new(middle.X, min.Y), new(middle.X, max.Y), bend);
        var edge = new Vector2(0.0001f); // rounding errors must not cut off what lies on the border itself
        (min, max) = (min - edge, max + edge);
        var size = (max - min) / new Vector2(columns, rows);
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                var from = min + size * new Vector2(column, row);
                var strip = Polygon.Slice(outline, Vector2.UnitX, from.X, from.X + size.X);
                var piece = Polygon.Slice(strip, Vector2.UnitY, from.Y, from.Y + size.Y);
                if (piece.Length > 2)
                    hulls.Add([.. piece.Select(point => ToLocal(point, 0)), .. piece.Select(point => ToLocal(point, Thickness))]);
            }
        return [.. hulls];
    }

    int AddRing(MeshBuilder mesh, float inside, float high, float tilt, float shade)
    {
        int first = mesh.Count;
        var (rise, reach) = MathF.SinCos(tilt);
        for (int i = 0; i < rim.Count; i++)
            Add(mesh, rim.At(i, inside), high, new Vector3(rim.Out(i) * reach, rise), shade);
        return first;
    }

    int Add(MeshBuilder mesh, Vector2 point, float high, Vector3 normal, float shade) =>
        mesh.Add(ToLocal(point, high), Vector3.TransformNormal(Vector3.TransformNormal(normal, face.At(point)), partToPlate), shade);

    Vector3 ToLocal(Vector2 point, float high) =>
        Vector3.Transform(Vector3.Transform(new Vector3(0, 0, height + high), face.At(point)), partToPlate);
}
