using Velkora.Game.Board;

namespace Velkora.Game.Tests.Board.Shapes;

public sealed class PlateShapeTests
{
    static readonly Profile tower = new([new(0.3f, 0), new(0.2f, 1)], Vector3.One);
    static readonly Profile ball = new(
        [.. Enumerable.Range(0, 25).Select(i => 0.5f * new Vector2(MathF.Sin(i * MathF.PI / 24), 1 - MathF.Cos(i * MathF.PI / 24)))],
        Vector3.One);

    public static TheoryData<string, Vector2[], Face> Plates => new()
    {
        { "on a wall", Polygon.Rectangle(0.5f, 0.4f), new FlatFace([], new(1, 2, 3), Vector3.UnitX, Vector3.UnitY) },
        {
            "on a slanted roof", [new(0, 0), new(0.5f, 0), new(0.1f, 0.6f)],
            new FlatFace([], default, Vector3.UnitZ, Vector3.Normalize(new(1, 1, 0)))
        },
        { "a door", Polygon.Arch(0.34f, 0.56f), new FlatFace([], default, Vector3.UnitX, Vector3.UnitY) },
        { "around a tower", Polygon.Rectangle(0.4f, 0.4f, new(0, 0.5f)), new BandFace(tower, 0.5f, 2) },
        { "on a ball", Polygon.Round(0.2f, 16, new(0, 0.8f)), new BandFace(ball, 0.8f, 0) },
        { "over the top of a ball", Polygon.Round(0.25f, 16), new PoleFace(ball, top: true) },
        { "under a ball", Polygon.Round(0.25f, 16), new PoleFace(ball, top: false) },
    };

    [Theory, MemberData(nameof(Plates))]
    public void A_plate_is_a_closed_body_that_faces_outwards(string where, Vector2[] corners, Face face)
    {
        var plate = new PlateShape(corners, face, shell: 1);
        var (open, volume) = (Vector3.Zero, 0f);
        foreach (var (a, b, c) in Triangles(plate.Body))
        {
            var area = Vector3.Cross(b.Position - a.Position, c.Position - a.Position) / 2;
            Assert.True(area.Length() < 1e-6f || Vector3.Dot(area, a.Normal + b.Normal + c.Normal) > 0,
                $"{where}: a triangle faces inwards");
            open += area;
            volume += Vector3.Dot(a.Position, area) / 3;
        }
        Assert.True(open.Length() < 1e-4f, $"{where}: {open} is missing");
        Assert.InRange(volume / (Polygon.Area(corners) * PlateShape.Thickness), 0.8f, 2.5f); // the underside of a dome is flat
        Assert.All(plate.ContactShadow.Vertices, vertex => Assert.InRange(vertex.Normal.Z, 0.1f, 1.001f));
    }

    [Theory, MemberData(nameof(Plates))]
    public void The_hulls_of_a_plate_have_its_shape(string where, Vector2[] corners, Face face)
    {
        const float Slack = 0.03f;
        var plate = new PlateShape(corners, face, shell: 0);
        var (body, hulls) = (plate.Body.Bounds, Bounds.Of(plate.Hulls.SelectMany(hull => hull)));
        Assert.True(Vector3.Distance(body.Min, hulls.Min) < Slack && Vector3.Distance(body.Max, hulls.Max) < Slack,
            $"{where}: {hulls} is not {body}");
    }

    /// <summary>At each height, rounding moves the plate's border differently, as it does from one computer to another.</summary>
    [Fact]
    public void A_plate_has_the_same_hulls_all_the_way_up_a_pipe()
    {
        var pipe = new BandFace(new([new(0.3f, 0), new(0.3f, 1)], Vector3.One), 0.5f, 0);
        var lowest = PointsAt(30);
        for (int height = 31; height < 70; height++)
        {
            var points = PointsAt(height);
            Assert.All(points, point => AssertIsAmong(lowest, point));
            Assert.All(lowest, point => AssertIsAmong(points, point));
        }

        Vector3[] PointsAt(int height) =>
            [.. new PlateShape(Polygon.Rectangle(0.5f, 0.4f, new(0, height / 100f)), pipe, shell: 1).Hulls.SelectMany(hull => hull)];
        static void AssertIsAmong(Vector3[] points, Vector3 point) =>
            Assert.Contains(points, other => Vector3.Distance(point, other) < 1e-3f);
    }

    [Fact]
    public void A_shadow_ends_where_the_surface_below_does()
    {
        var wall = new FlatFace([], default, Vector3.UnitX, Vector3.UnitY);
        var plate = new PlateShape(Polygon.Rectangle(0.4f, 0.4f), wall, shell: 1, ground: Polygon.Rectangle(0.42f, 1));
        Assert.Equal(0.42f, plate.ContactShadow.Bounds.Size.X, 1e-3f);
        Assert.Equal(0.54f, plate.ContactShadow.Bounds.Size.Y, 1e-3f);
    }

    static IEnumerable<(Vertex, Vertex, Vertex)> Triangles(Mesh mesh)
    {
        for (int i = 0; i < mesh.Indices.Length; i += 3)
            yield return (mesh.Vertices[mesh.Indices[i]], mesh.Vertices[mesh.Indices[i + 1]], mesh.Vertices[mesh.Indices[i + 2]]);
    }
}
