namespace Velkora.Game.Tests.Ui;

public sealed class SafeAreaTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly MySafeArea area = new();

    public SafeAreaTests()
    {
        host.Resize(1080, 2340);
        host.AddScreen().Add(Place.Fill(), area);
    }

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(true, true, true, true, 0.1, 0.0427, 0.9, 0.9573)]
    [InlineData(false, true, true, true, 0, 0.0427, 1, 0.9573)]
    [InlineData(true, false, true, true, 0.1, 0, 0.9, 1)]
    [InlineData(true, true, false, true, 0.1, 0.0427, 0.9, 1)]
    [InlineData(true, true, true, false, 0.1, 0, 0.9, 0.9573)]
    public void Only_the_sides_that_conform_follow_the_free_area(
        bool x, bool y, bool top, bool bottom, double minX, double minY, double maxX, double maxY)
    {
        (area.ConformX, area.ConformY, area.StretchTop, area.StretchBot) = (x, y, top, bottom);
        area.ApplySafeArea(new(108, 100, 864, 2140));
        Assert.Equal((minX, minY, maxX, maxY),
            (Round(area.Panel.AnchorMin.X), Round(area.Panel.AnchorMin.Y), Round(area.Panel.AnchorMax.X), Round(area.Panel.AnchorMax.Y)));
    }

    [Fact]
    public void A_covered_screen_is_followed_through_every_change_of_the_window()
    {
        Assert.Equal((Vector2.Zero, Vector2.One), (area.Panel.AnchorMin, area.Panel.AnchorMax));
        MySafeArea.Sim = SimDevice.iPhoneX;
        host.Resize(1080, 2341);
        Assert.Equal(0.0419, Round(area.Panel.AnchorMin.Y));
        host.Resize(2340, 1080);
        Assert.Equal(0.0542, Round(area.Panel.AnchorMin.X));
        area.ResetArea();
        Assert.Equal((Vector2.Zero, Vector2.One), (area.Panel.AnchorMin, area.Panel.AnchorMax));
    }

    static double Round(float number) => Math.Round(number, 4);
}
