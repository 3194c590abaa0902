using System.Text;
using SkiaSharp;

namespace Velkora.Engine.Tests.Drawing;

public class ArtPictureTests
{
    const string Red = "<path d=\"M0 0H40V40H0Z\" fill=\"#FF0000\"/>";

    [Theory]
    [InlineData(Red, "#FF0000")]
    [InlineData("<g transform=\"translate(-40 0) scale(2)\">" + Red + "</g>", "#FF0000")]
    [InlineData("<path d=\"M0 0H40V40H0Z\" fill=\"#0000FF\" transform=\"rotate(180 25 20)\"/>", "#0000FF")]
    [InlineData("<path d=\"M0 20H40\" fill=\"none\" stroke=\"#00FF00\" stroke-width=\"40\"/>", "#00FF00")]
    [InlineData("<path d=\"M0 0H40V40H0ZM10 10H30V30H10Z\" fill-rule=\"evenodd\"/>", "#00000000")]
    [InlineData("<path d=\"M0 0H40V40H0Z\" fill=\"#FF0000\" stroke=\"#FF0000\" opacity=\"0.5\"/>", "#FF000080")]
    [InlineData("<defs><linearGradient id=\"a\" gradientUnits=\"userSpaceOnUse\" x1=\"0\" y1=\"0\" x2=\"40\" y2=\"0\">"
        + "<stop offset=\"0\" stop-color=\"#000000\"/><stop offset=\"1\" stop-color=\"#FFFFFF\"/>"
        + "</linearGradient></defs><path d=\"M0 0H40V40H0Z\" fill=\"url(#a)\"/>", "#808080")]
    public void Vector_art_is_drawn_as_its_file_says(string shapes, string middle)
    {
        var (color, wanted) = (Middle(new Picture(() => Read(shapes))), Color.Hex(middle));
        Assert.Equal(wanted.R * wanted.A, color.R * color.A, 0.02f);
        Assert.Equal(wanted.G * wanted.A, color.G * color.A, 0.02f);
        Assert.Equal(wanted.B * wanted.A, color.B * color.A, 0.02f);
        Assert.Equal(wanted.A, color.A, 0.02f);
    }

    [Theory]
    [InlineData("<circle cx=\"20\" cy=\"20\" r=\"9\"/>")]
    [InlineData("<path d=\"M0 0H40V40H0Z\" style=\"fill:#FF0000\"/>")]
    [InlineData("<path d=\"M0 0H40V40H0Z\" transform=\"skewX(3)\"/>")]
    [InlineData("<g opacity=\"0.5\">" + Red + "</g>")]
    [InlineData("<defs><linearGradient id=\"a\" x1=\"0\" x2=\"1\"><stop stop-color=\"#000000\"/></linearGradient></defs>")]
    [InlineData("<path d=\"nonsense\"/>")]
    public void Vector_art_with_unsupported_features_is_refused(string shapes) => Assert.Throws<InvalidDataException>(() => Read(shapes));

    [Fact]
    public void Pictures_are_tinted_and_grayed()
    {
        var white = Picture.Drawn(40, 40, canvas => canvas.Clear(SKColors.White));
        var red = new Picture(() => Read(Red));
        Assert.Equal(Color.Hex("#336699"), Middle(white, Color.Hex("#336699")));
        var gray = Middle(red, gray: true);
        Assert.Equal(gray.R, gray.B);
        Assert.InRange(Middle(red, Color.White.WithAlpha(0.5f)).A, 0.49f, 0.51f);
    }

    static SKPicture Read(string shapes)
    {
        string file = $"<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 40 40\">{shapes}</svg>";
        return SvgReader.Read(new MemoryStream(Encoding.UTF8.GetBytes(file)));
    }

    static Color Middle(Picture picture, Color? tint = null, bool gray = false)
    {
        using var pixels = new SKBitmap(30, 30);
        using var canvas = new SKCanvas(pixels);
        picture.Paint(canvas, new(0, 0, 30, 30), tint, gray);
        var color = pixels.GetPixel(15, 15);
        return new(color.Red / 255f, color.Green / 255f, color.Blue / 255f, color.Alpha / 255f);
    }
}
