using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>A landscape behind the whole view. In a wider window, a repeating picture continues it on both sides.</summary>
/// <param name="Sides">
/// The repeating picture. It starts at the right edge of the middle one, and must fit
/// seamlessly onto itself and onto the left edge.
/// </param>
public sealed record Panorama(Picture Middle, Picture Sides) : ILook
{
    public static Panorama Hills => new(Art.Find("pages/hills"), Art.Find("pages/hills-side"));

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        float width = size.Y * Middle.Aspect, left = (size.X - width) / 2, period = size.Y * Sides.Aspect;
        for (float x = left + width; x < size.X; x += period)
            Sides.Paint(canvas, SKRect.Create(x, 0, period, size.Y));
        for (float x = left + width - period; x > -period && left > 0; x -= period)
            Sides.Paint(canvas, SKRect.Create(x, 0, period, size.Y));
        Middle.Paint(canvas, SKRect.Create(left, 0, width, size.Y));
    }
}
