namespace Velkora.Game.Tests.Ui;

public sealed class ScreenHelperTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly RectTransform screen;

    public ScreenHelperTests() => screen = host.AddScreen();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(80, 100)]
    [InlineData(110, 110)]
    [InlineData(150, 120)]
    public void A_width_stays_within_its_limits(float natural, float expected)
    {
        var place = (RectTransform)screen.Add(new Row()).Transform;
        place.Add(Place.Middle(natural, 10));
        place.Object.Add(new SizeFitter());
        var clamp = place.Object.Add(new RectTransformSizeClamp { minWidth = 100, maxWidth = 120 });
        host.Step();
        Assert.Equal(expected, place.Size.X);
        clamp.minWidth = clamp.maxWidth = 130;
        host.Step();
        Assert.Equal(130, place.Size.X);
    }

    [Theory]
    [InlineData(0, 1, -20, true, 0, 179)]
    [InlineData(-50, 0, -20, false, -500, 0)]
    [InlineData(1, 0, 20, false, 500, 0)]
    public void A_marker_lies_over_its_object_or_at_the_edge_towards_it(float x, float y, float z, bool isSeen, float markX, float markY)
    {
        var eye = host.Runtime.Scenes.Active.Add(new SceneObject("Eye")).Add(new Camera());
        var thing = host.Runtime.Scenes.Active.Add(new SceneObject("Thing")).Transform;
        thing.Position = new(x, y, z);
        var mark = screen.Add(Place.Middle(80, 80));
        host.Step();
        GameObjectUtil.SetCanvasPos(thing, Vector3.Zero, eye, screen.Object.Get<Canvas>()!, mark, out bool parentOnScreen);
        Assert.Equal((isSeen, markX, markY), (parentOnScreen, MathF.Round(mark.AnchoredPosition.X), MathF.Round(mark.AnchoredPosition.Y)));
    }

    [Fact]
    public void A_clip_calls_back_at_its_end_and_a_missing_one_at_once()
    {
        var calls = new List<string>();
        var animator = screen.Object.Add(new Animator(new Clip("Wave", 0.3f)));
        AnimatorUtils.Play(animator, "Wave", () => calls.Add("waved"));
        AnimatorUtils.Play(animator, "Dance", () => calls.Add("no dance"));
        Assert.Equal(["no dance"], calls);
        host.Run(0.4f);
        Assert.Equal(["no dance", "waved"], calls);
    }
}
