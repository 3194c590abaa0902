namespace Velkora.Engine.Tests.Ui;

public sealed class PlaceTests : UiTestBase
{
    public static TheoryData<Place, string> Places => new()
    {
        { Place.At(44, 54, 270, 84), "144 254 270 84" },
        { Place.On(Spot.TopRight, 104, 104, 26, 20), "770 220 104 104" },
        { Place.On(Spot.Bottom, 300, 100, 10, 30), "360 670 300 100" },
        { Place.Middle(200, 100, 50, 20), "450 470 200 100" },
        { Place.Fill(30, 150, 30, 34), "130 350 740 416" },
        { Place.Top(150, 10, 5, 20), "110 205 770 150" },
        { Place.Bottom(150, 10, 5, 20), "110 645 770 150" },
        { Place.Left(90, 10, 5, 20), "110 205 90 575" },
        { Place.Right(90, 5, 10, 20), "800 205 90 575" },
    };

    [Theory, MemberData(nameof(Places))]
    public void A_place_is_measured_inwards_from_the_edges(Place place, string expected) =>
        Assert.Equal(expected, Where(Root.Add(Place.At(100, 200, 800, 600)).Add(place)));

    [Fact]
    public void A_rectangle_follows_its_parent_and_can_be_moved_like_anything_else()
    {
        var panel = Root.Add(Place.At(100, 100, 400, 400));
        var bar = panel.Add(Place.Bottom(100));
        panel.Size = new(600, 200);
        Assert.Equal("0 300 600 100", Where(bar));

        bar.OffsetMin = new(50, 0);
        bar.OffsetMax += new Vector2(0, 20);
        Assert.Equal("50 280 550 120", Where(bar));

        bar.LocalPosition += new Vector3(10, -10, 0);
        panel.Size = new(600, 400);
        Assert.Equal("60 390 550 120", Where(bar));

        bar.SetParent(Root);
        Assert.Equal("60 390 550 120", Where(bar));
    }

    [Theory]
    [InlineData(540, 960, 1080, 1920)]
    [InlineData(540, 1170, 1080, 2340)]
    [InlineData(960, 960, 1080, 1920)]
    public void A_canvas_fits_the_camera_s_view_and_can_cover_the_whole_window(int width, int height, float unitsWide, float unitsHigh)
    {
        var eye = Host.Runtime.Scenes.Active.Add(new SceneObject("Eye")).Add(new Camera { FieldOfView = 40 });
        eye.Transform.Position = new(3, 2, 1);
        eye.Transform.Rotation = Quaternion.CreateFromYawPitchRoll(0.5f, -0.2f, 0);
        Host.Resize(width, height);
        var sky = Host.Runtime.Scenes.Active.Add(new SceneObject("Sky", transform: new RectTransform()));
        var background = sky.Add(new Canvas { FillsWindow = true });
        Host.Step();

        Assert.Equal(new(unitsWide, unitsHigh), Root.Size);
        var corner = eye.ToScreen(Root.ToWorld(new(Root.Max, 0)));
        Assert.Equal(width / 2f + unitsWide * height / unitsHigh / 2, corner.X, 1f);
        Assert.Equal(0, corner.Y, 1f);
        var ground = Root.Add(Place.At(30, 40, 50, 60), new WindowCover()).Transform as RectTransform;
        var strip = Root.Add(Place.Bottom(70), new WindowCover { IsWidthOnly = true }).Transform as RectTransform;
        Assert.Equal((70, Root.Min.Y), (strip!.Size.Y, strip.LocalPosition.Y - 35));
        foreach (var wide in new[] { background.Rect, ground!, strip })
            Assert.Equal(width, eye.ToScreen(wide.ToWorld(new(wide.Max, 0))).X, 1f);
    }

    [Fact]
    public void An_object_flying_from_a_model_to_the_interface_starts_where_the_camera_sees_it()
    {
        var eye = Host.Runtime.Scenes.Active.Add(new SceneObject("Eye")).Add(new Camera());
        eye.Transform.Position = new(0, 1, 10);
        Host.Step();
        var coin = Root.Add(Place.Middle(100, 100), new TouchArea());
        foreach (var point in new Vector3[] { new(1, 2, 0.5f), new(-0.5f, 0, -3), Root.ToWorld(new(300, 800, 0)) })
        {
            coin.Transform.Position = point;
            Host.Step();
            var seen = eye.ToScreen(point);
            Assert.Equal(seen.X, coin.WindowCenter.X, 0.1f);
            Assert.Equal(seen.Y, coin.WindowCenter.Y, 0.1f);
        }
    }
}
