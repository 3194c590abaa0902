using SkiaSharp;
using Svg.Skia;

namespace Velkora.Engine.Drawing;

/// <summary>Vector art from a file.</summary>
sealed class SvgPicture(ContentFiles content, string name) : Picture
{
    SKPicture? art;

    SKPicture Art => art ??= Read();

    public override Vector2 Size => new(Art.CullRect.Width, Art.CullRect.Height);

    public override void Paint(SKCanvas canvas, SKRect place, PictureLook look)
    {
        canvas.Save();
        canvas.Translate(place.Left, place.Top);
        canvas.Scale(place.Width / Art.CullRect.Width, place.Height / Art.CullRect.Height);
        canvas.DrawPicture(Art);
        canvas.Restore();
    }

    SKPicture Read()
    {
        using var file = content.Open(name);
        return new SKSvg().Load(file) ?? throw new InvalidDataException($"{name} is no picture");
    }
}
