using SkiaSharp;

namespace Velkora.Game.Tests.Content;

public class ArtTests
{
    [Fact]
    public void Every_picture_of_the_art_can_be_drawn()
    {
        using var host = new HeadlessHost();
        string[] folders = ["avatars", "frames", "icons", "pages"];
        var names = folders.SelectMany(folder => host.Runtime.Content.List($"art/{folder}", "*.svg")).ToList();
        Assert.NotEmpty(names);
        Assert.All(names, name =>
        {
            using var pixels = SKBitmap.FromImage(host.Runtime.Get<Pictures>()[name["art/".Length..^".svg".Length]].Image(24));
            Assert.Contains(pixels.Pixels, pixel => pixel.Alpha == 255);
        });
    }
}
