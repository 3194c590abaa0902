using SkiaSharp;

namespace Velkora.Engine.Tests.Drawing;

public class RenderingTests : IDisposable
{
    static readonly Color Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1);
    static readonly Vector2 Middle = new(50, 50);

    readonly HeadlessHost host = new();

    public RenderingTests()
    {
        host.Runtime.Stage.Background = [(0, Blue), (1, Blue)];
        var camera = new SceneObject("Camera");
        camera.Add(new Camera { OrthographicSize = 1 });
        camera.Transform.LocalPosition = new(0, 0, 10);
        host.Runtime.Scenes.Persistent.Add(camera);
    }

    public void Dispose() => host.Dispose();

    [DrawingFact]
    public void Nearer_meshes_hide_farther_ones_and_higher_orders_hide_all()
    {
        var near = Square(Red, z: 1);
        Square(Green, z: 0);
        Assert.Equal(Red, ColorAt(Middle));

        near.Transform.LocalPosition = new(0, 0, -1);
        Assert.Equal(Green, ColorAt(Middle));

        near.Get<MeshRenderer>()!.Order = 1;
        Assert.Equal(Red, ColorAt(Middle));
        Assert.Equal(Blue, ColorAt(new(2, 2)));
    }

    [Fact]
    public void A_colour_is_read_from_three_six_or_eight_digits()
    {
        Assert.Equal([Green, Green, Green.WithAlpha(0)], ((string[])["#0f0", "#00FF00", "#00ff0000"]).Select(Color.Hex));
        Assert.Throws<FormatException>(() => Color.Hex("#0f0f"));
    }

    [DrawingFact]
    public void Layers_lie_between_meshes_by_their_order()
    {
        Square(Red, z: 0);
        var layer = new TestLayer { Order = 1, Color = SKColors.Lime };
        host.Runtime.Stage.Layers.Add(layer);
        Assert.Equal(Green, ColorAt(Middle));

        Square(Red, z: -5).Get<MeshRenderer>()!.Order = 2;
        Assert.Equal(Red, ColorAt(Middle));
    }

    [DrawingFact]
    public void Shadows_darken_and_transparent_meshes_show_what_is_behind_them()
    {
        Square(Color.White, z: 0);
        var shadow = new Material(Surface: Surface.Shadow) { ShadowStrength = 0.5f, ShadowColor = new(0, 0.5f, 1) };
        Square(Color.White, z: 1, shadow);
        AssertNear(new(0.5f, 0.75f, 1), ColorAt(Middle));

        Square(Red.WithAlpha(0.5f), z: 2);
        AssertNear(new(0.75f, 0.375f, 0.5f), ColorAt(Middle));
    }

    [DrawingFact]
    public void A_world_that_stood_still_shows_every_change()
    {
        var square = Square(Red, z: 0);
        var layer = new TestLayer { Order = 1, Color = SKColors.Lime, Bounds = new(0, 0, 10, 10) };
        host.Runtime.Stage.Layers.Add(layer);
        void Stand(Color world, Color? corner = null)
        {
            for (int i = 0; i < 10; i++) Assert.Equal((world, corner ?? Green), (ColorAt(Middle), ColorAt(new(5, 5))));
        }
        void ShiftPoints(float x)
        {
            var mesh = square.Get<MeshRenderer>()!.Mesh;
            mesh.Reshape([.. mesh.Vertices.Select(point => point with { Position = point.Position + new Vector3(x, 0, 0) })]);
        }

        Stand(Red);
        square.Get<MeshRenderer>()!.Tint = Green;
        Stand(Green);
        square.Transform.LocalPosition = new(5, 0, 0);
        Stand(Blue);
        ShiftPoints(-5);
        Stand(Green);
        ShiftPoints(0.7f);
        Stand(Blue);
        host.Runtime.Stage.Background = [(0, Red), (1, Red)];
        Stand(Red);
        layer.Placement = Matrix3x2.CreateTranslation(50, 50);
        Stand(Green, corner: Red);
    }

    [DrawingFact]
    public void Anything_under_an_opaque_layer_costs_nothing_until_that_layer_fades()
    {
        var (beneath, page) = (new TestLayer { Color = SKColors.Lime }, new TestLayer { Color = SKColors.Red, Order = 1, IsOpaque = true });
        host.Runtime.Stage.Layers.AddRange([beneath, page]);
        Square(Green, z: 0);
        Square(Blue, z: 0).Get<MeshRenderer>()!.Order = 2;
        Assert.Equal((Red, Blue, 0), (ColorAt(new(2, 2)), ColorAt(Middle), beneath.Painted));

        page.Opacity = 0.5f;
        AssertNear(new(0.5f, 0.5f, 0), ColorAt(new(2, 2)));
    }

    [DrawingFact]
    public void A_layer_is_only_repainted_where_it_has_changed()
    {
        var layer = new TestLayer { Color = SKColors.Red, Bounds = new(20, 20, 80, 80) };
        host.Runtime.Stage.Layers.Add(layer);
        Assert.Equal(Red, ColorAt(Middle));
        Assert.Equal(Blue, ColorAt(new(10, 10)));

        layer.Placement = Matrix3x2.CreateTranslation(-20, -20);
        layer.Opacity = 0.5f;
        AssertNear(new(0.5f, 0, 0.5f), ColorAt(new(10, 10)));
        Assert.Equal(1, layer.Painted);

        (layer.Placement, layer.Opacity) = (Matrix3x2.Identity, 1);
        (layer.Color, layer.Changed, layer.Version) = (SKColors.Lime, new(20, 20, 40, 40), 2);
        Assert.Equal(Green, ColorAt(new(30, 30)));
        Assert.Equal(Red, ColorAt(Middle));
        Assert.Equal(2, layer.Painted);

        layer.Clip = new(0, 0, 25, 40);
        Assert.Equal(Green, ColorAt(new(22, 30)));
        Assert.Equal(Blue, ColorAt(new(30, 30)));
    }

    [DrawingFact]
    public void A_layer_of_one_colour_isn_t_painted()
    {
        var layer = new TestLayer { Plain = Red, Opacity = 0.25f };
        host.Runtime.Stage.Layers.Add(layer);
        foreach (var corner in (Vector2[])[default, new(99)]) AssertNear(new(0.25f, 0, 0.75f), ColorAt(corner));
        Assert.Equal(0, layer.Painted);
        for (int shade = 1; shade <= 100; shade++)
        {
            layer.Opacity = shade / 100f;
            using var picture = host.Picture(300, 300);
            Assert.Single(picture.Pixels.Distinct());
        }
    }

    [DrawingFact]
    public void A_layer_that_takes_the_place_of_another_shows_its_own_picture()
    {
        var (old, next) = (new TestLayer { Color = SKColors.Red }, new TestLayer { Color = SKColors.Lime });
        host.Runtime.Stage.Layers.Add(old);
        Assert.Equal(Red, ColorAt(Middle));

        (old.IsDestroyed, host.Runtime.Stage.Layers[0]) = (true, new TestLayer { Bounds = new(0, 0, 10, 10) });
        Assert.Equal(Blue, ColorAt(Middle));
        host.Runtime.Stage.Layers[0] = next;
        Assert.Equal(Green, ColorAt(Middle));
    }

    [DrawingTheory]
    [InlineData(false, 50)]
    [InlineData(true, 75)]
    public void Particles_stay_in_the_world_or_move_along_with_their_object(bool movesAlong, int x)
    {
        var emitter = new SceneObject("Emitter");
        emitter.Add(new ParticleEmitter
        {
            Shape = ParticleShapes.Disc,
            Tints = [Red],
            Burst = 1,
            Speed = 0,
            Size = 0.2f,
            EndSize = 1,
            MovesAlong = movesAlong,
            Order = 1,
        });
        host.Runtime.Scenes.Persistent.Add(emitter);
        emitter.Transform.Position = new(0.5f, 0, 0);
        host.Step();
        Assert.Equal(Red, ColorAt(new(x, 50)));
        Assert.Equal(Blue, ColorAt(new(125 - x, 50)));

        emitter.Transform.Position = new(50, 0, 0);
        Assert.Equal(movesAlong ? Blue : Red, ColorAt(new(x, 50)));
    }

    Color ColorAt(Vector2 point)
    {
        using var picture = host.Picture(100, 100);
        var pixel = picture.GetPixel((int)point.X, (int)point.Y);
        return new(pixel.Red / 255f, pixel.Green / 255f, pixel.Blue / 255f);
    }

    SceneObject Square(Color tint, float z, Material? material = null)
    {
        Vertex At(float x, float y) => new(new(x, y, 0), Vector3.UnitZ);
        var square = new SceneObject("Square");
        square.Transform.LocalPosition = new(0, 0, z);
        square.Add(new MeshRenderer
        {
            Mesh = new Mesh([At(-0.5f, -0.5f), At(0.5f, -0.5f), At(0.5f, 0.5f), At(-0.5f, 0.5f)], [0, 1, 2, 0, 2, 3]),
            Material = material ?? new Material(),
            Tint = tint,
        });
        return host.Runtime.Scenes.Persistent.Add(square);
    }

    static void AssertNear(Color expected, Color seen)
    {
        Assert.Equal(expected.R, seen.R, 0.01f);
        Assert.Equal(expected.G, seen.G, 0.01f);
        Assert.Equal(expected.B, seen.B, 0.01f);
    }

    sealed class TestLayer : ILayer
    {
        public int Order { get; init; }
        public int Version { get; set; } = 1;
        public bool IsDestroyed { get; set; }
        public SKRect Bounds { get; init; } = new(0, 0, 100, 100);
        public Matrix3x2 Placement { get; set; } = Matrix3x2.Identity;
        public float Opacity { get; set; } = 1;
        public bool IsOpaque { get; init; }
        public SKRect? Clip { get; set; }
        public Color? Plain { get; init; }
        public SKColor Color { get; set; }
        public SKRect Changed { get; set; }
        public int Painted { get; private set; }

        public SKRect ChangedSince(int version) => Changed;

        public void Paint(SKCanvas canvas)
        {
            Painted++;
            canvas.Clear(Color);
        }
    }
}
