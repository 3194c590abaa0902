using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>Four-pointed glints. Their positions are fractions of the rectangle, and their radii are in layout units.</summary>
public sealed record Sparkles(params (float X, float Y, float Radius)[] Stars) : ILook
{
    /// <summary>Two pairs of glints around a picture.</summary>
    public static readonly Sparkles Some = new((0.13f, 0.3f, 38), (0.88f, 0.72f, 34)), Others = new((0.87f, 0.24f, 24), (0.14f, 0.76f, 24));

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        using var builder = new SKPathBuilder();
        foreach (var (x, y, radius) in Stars)
        {
            var (middle, waist) = (new SKPoint(x * size.X, y * size.Y), radius * 0.2f);
            builder.MoveTo(middle + new SKPoint(0, -radius));
            builder.QuadTo(middle + new SKPoint(waist, -waist), middle + new SKPoint(radius, 0));
            builder.QuadTo(middle + new SKPoint(waist, waist), middle + new SKPoint(0, radius));
            builder.QuadTo(middle + new SKPoint(-waist, waist), middle + new SKPoint(-radius, 0));
            builder.QuadTo(middle + new SKPoint(-waist, -waist), middle + new SKPoint(0, -radius));
        }
        using var path = builder.Detach();
        canvas.DrawPath(path, paint);
    }
}
