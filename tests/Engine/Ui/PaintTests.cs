using SkiaSharp;

namespace Velkora.Engine.Tests.Ui;

public sealed class PaintTests : UiTestBase
{
    ILayer Layer => Canvas;

    /// <summary>Returns what has been repainted since this version, as "left top width height" in units.</summary>
    string ChangedSince(int version)
    {
        var area = Layer.ChangedSince(version);
        return FormattableString.Invariant($"{area.Left * 2 + 540:0} {area.Top * 2 + 960:0} {area.Width * 2:0} {area.Height * 2:0}");
    }

    [Fact]
    public void Only_what_looks_different_is_repainted()
    {
        var red = Root.Add(Place.At(100, 100, 200, 200), new Shape { Look = new Plate(new Color(1, 0, 0), 0) });
        var blue = Root.Add(Place.At(600, 600, 200, 200), new Shape { Look = new Plate(new Color(0, 0, 1), 0) });
        Host.Step();
        int version = Layer.Version;
        Assert.Equal("98 98 704 704", ChangedSince(version - 1));

        Host.Run(0.1f);
        red.Look = new Plate(new Color(1, 0, 0), 0);
        Host.Step();
        Assert.Equal(version, Layer.Version);

        red.Transform.LocalPosition += new Vector3(50, 0, 0);
        Host.Step();
        Assert.Equal("98 98 254 204", ChangedSince(version));
        blue.Object.Active = false;
        Host.Step();
        Assert.Equal("598 598 204 204", ChangedSince(version + 1));

        red.Transform.SiblingIndex = 5;
        Host.Step();
        Assert.Equal(version + 2, Layer.Version);
    }

    [Fact]
    public void A_separate_canvas_moves_and_fades_without_being_repainted()
    {
        var popup = Root.Add(Place.At(100, 100, 400, 400), new Canvas());
        popup.Rect.Add(Place.Fill(), new Shape { Look = new Plate(new Color(1, 0, 0), 0) });
        var group = popup.Object.Add(new CanvasGroup());
        Host.Step();
        int version = ((ILayer)popup).Version;

        popup.Rect.LocalScale = new(0.5f);
        popup.Rect.LocalPosition += new Vector3(100, 0, 0);
        group.Alpha = 0.25f;
        Host.Step();
        Assert.Equal(version, ((ILayer)popup).Version);
        Assert.Equal(0.25f, popup.Opacity);
        Assert.Equal(new(0.5f, 0, 0, 0.5f, 200, 150), popup.Placement);
    }

    [Fact]
    public void A_canvas_grows_only_to_the_side_that_needs_it()
    {
        var popup = Root.Add(Place.At(400, 400, 200, 200), new Canvas());
        var part = popup.Rect.Add(Place.Fill(), new Shape { Look = new Plate(new Color(1, 0, 0), 0) }).Rect;
        Host.Step();
        var before = ((ILayer)popup).Bounds;

        part.LocalPosition += new Vector3(0.0001f, 0, 0); // as a rounding error does
        Host.Step();
        Assert.Equal(before, ((ILayer)popup).Bounds);

        part.LocalPosition += new Vector3(20, 0, 0);
        Host.Step();
        var grown = ((ILayer)popup).Bounds;
        Assert.Equal((before.Left, before.Top, before.Bottom), (grown.Left, grown.Top, grown.Bottom));
        Assert.InRange(grown.Right, before.Right + 10, before.Right + 50);
    }

    [Fact]
    public void Groups_fade_as_one_and_clips_cut_in_the_right_order()
    {
        var window = Root.Add(Place.At(0, 0, 400, 400));
        window.Object.Add(new ClipArea());
        var group = window.Add(Place.Fill(), new CanvasGroup { Alpha = 0.5f });
        foreach (var color in new Color[] { new(1, 0, 0), new(0, 0, 1) })
            ((RectTransform)group.Transform).Add(Place.At(200, 200, 400, 100), new Shape { Look = new Plate(color, 0) });
        Root.Add(Place.At(500, 200, 200, 100), new Shape { Look = new Plate(new Color(0, 1, 0), 0) });
        Host.Step();

        using var bitmap = Painted();
        Assert.Equal(new SKColor(0, 0, 255, 128), bitmap.GetPixel(150, 120));
        Assert.Equal(SKColor.Empty, bitmap.GetPixel(210, 120));
        Assert.Equal(new SKColor(0, 255, 0), bitmap.GetPixel(300, 120));
    }

    [Fact]
    public void A_picture_keeps_its_shape_or_its_borders_and_shows_as_much_as_is_filled()
    {
        var framed = Picture.Drawn(30, 30, canvas =>
        {
            canvas.Clear(SKColors.Red);
            canvas.DrawRect(10, 10, 10, 10, new SKPaint { Color = SKColors.Blue });
        });
        Root.Add(Place.At(0, 0, 400, 200), new Image { Picture = framed, Fit = ImageFit.Sliced, Borders = new(10), Filled = 0.5f });
        Root.Add(Place.At(0, 400, 400, 200), new Image { Picture = framed });
        Host.Step();

        using var bitmap = Painted();
        Assert.Equal(
            [SKColors.Red, SKColors.Blue, SKColors.Blue, SKColor.Empty],
            new[] { 3, 7, 97, 103 }.Select(x => bitmap.GetPixel(x, 50)));
        Assert.Equal([SKColors.Red, SKColors.Blue, SKColors.Red], new[] { 3, 7, 97 }.Select(y => bitmap.GetPixel(50, y)));
        Assert.Equal(
            [SKColor.Empty, SKColors.Red, SKColors.Blue, SKColor.Empty],
            new[] { 47, 53, 100, 153 }.Select(x => bitmap.GetPixel(x, 250)));
    }

    [Theory, InlineData(Spot.TopLeft, 0, 0), InlineData(Spot.BottomRight, 1, 1)]
    public void A_text_is_aligned_to_its_corner(Spot corner, float right, float low)
    {
        var written = Root.Add(Place.At(0, 0, 400, 200), new Label { Text = "Go", Style = new(40), Alignment = corner }).TextBounds;
        Assert.Equal((right * (400 - written.Width), low * (200 - written.Height)), (written.Left, written.Top));
    }

    [Fact]
    public void A_ghost_shows_what_has_just_gone()
    {
        var panel = Root.Add(Place.At(200, 200, 200, 200), new Shape { Look = new Plate(new Color(1, 0, 0), 0) });
        panel.Rect.Add(Place.At(0, 0, 100, 100), "Window").Add(Place.Fill(), new Shape { Look = new Plate(new Color(0, 0, 1), 0) });
        Root.Add(Place.At(300, 300, 400, 400), new Shape { Look = new Plate(new Color(0, 1, 0), 0) });
        Host.Step();
        panel.Object.Active = false;
        var ghost = Ghost.Of(panel.Rect)!;
        ghost.Rect.LocalScale = new(0.5f);
        Host.Step();

        using var bitmap = Painted();
        Assert.Equal(SKColor.Empty, bitmap.GetPixel(110, 110));
        Assert.Equal(new SKColor(0, 0, 255), bitmap.GetPixel(135, 135));
        Assert.Equal(new SKColor(255, 0, 0), bitmap.GetPixel(170, 130));
        Assert.Equal(new SKColor(0, 255, 0), bitmap.GetPixel(170, 170));
    }

    [Fact]
    public void Canvases_cover_each_other_by_order_and_then_by_their_place_in_the_tree()
    {
        var popups = Root.Add(Place.Fill(), "Popups");
        var inner = popups.Add(Place.Fill()).Add(Place.Fill(), new Canvas());
        var first = ((RectTransform)inner.Transform.Parent!).Object.Add(new Canvas());
        var second = popups.Add(Place.Fill(), new Canvas());
        Host.Step();
        Assert.Equal([Canvas, first, inner, second], Host.Runtime.Stage.Layers);
        first.Order = 5;
        Host.Step();
        Assert.Equal([Canvas, second, first, inner], Host.Runtime.Stage.Layers);
    }

    [Fact]
    public void A_dim_overlay_has_a_hole_that_follows_its_target()
    {
        var target = Root.Add(Place.At(100, 100, 200, 100), new Button());
        int clicks = 0;
        target.Clicked.Add(() => clicks++);
        var overlay = Root.Add(Place.Fill(), new DimOverlay { Tint = Color.Black.WithAlpha(0.6f), Holes = { (target.Rect, 10) } });
        Host.Step();
        Tap(200, 150);
        Assert.Equal(0, clicks);
        overlay.HolesLetTouchesThrough = true;
        Tap(200, 150);
        target.Transform.LocalPosition += new Vector3(0, -500, 0);
        Host.Step();
        Tap(200, 150);
        Tap(200, 650);
        Assert.Equal(2, clicks);
    }

    [Fact]
    public void A_dim_overlay_alone_over_the_whole_window_is_drawn_as_a_plain_colour()
    {
        var shade = Color.Black.WithAlpha(0.6f);
        var overlay = Root.Add(Place.Fill(), new Canvas()).Rect.Add(Place.Fill(), new DimOverlay { Tint = shade });
        var layer = (ILayer)Canvas.Of(overlay.Transform)!;
        void Expect(Color? plain)
        {
            Host.Step();
            Assert.Equal(plain, layer.Plain);
        }

        Expect(shade);
        overlay.Rect.Place = Place.Fill(100);
        Expect(null);
        overlay.Rect.Place = Place.Fill();
        overlay.Holes.Add((Root.Add(Place.Middle(100, 100)), 10));
        Expect(null);
        overlay.Holes.Clear();
        Expect(shade);
        overlay.Rect.Add(Place.Middle(100, 100), new DimOverlay());
        Expect(null);
    }

    SKBitmap Painted()
    {
        var bitmap = new SKBitmap(540, 960);
        using var canvas = new SKCanvas(bitmap);
        canvas.Translate(270, 480);
        Layer.Paint(canvas);
        return bitmap;
    }
}
