using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>The background of a whole page, with an optional soft light behind the most important part.</summary>
/// <param name="Colors">One of <see cref="BackgroundGradients"/>.</param>
/// <param name="LightY">How far the centre of the light is below the upper edge. 0 means there is none.</param>
public sealed record PageBackground((float At, Color Color)[] Colors, float LightY = 0) : ILook
{
    public void Paint(SKCanvas canvas, Vector2 size)
    {
        using var shader = Gradient.Down(0, size.Y, Colors);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(0, 0, size.X, size.Y, paint);
        if (LightY > 0) Spotlight.Paint(canvas, new(size.X / 2, LightY), new(760), Color.Hex("#B79CFF"));
    }
}
