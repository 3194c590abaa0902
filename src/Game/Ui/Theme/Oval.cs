using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>Fills the ellipse in its rectangle, as the shadow of something that stands on the ground.</summary>
public sealed record Oval(Color Color) : ILook
{
    public static readonly Oval OnGrass = new(Color.Hex("#1F6B4A").WithAlpha(0.3f));

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        using var paint = new SKPaint { IsAntialias = true, ColorF = Color.ToSkia() };
        canvas.DrawOval(size.X / 2, size.Y / 2, size.X / 2, size.Y / 2, paint);
    }
}
