using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>
/// Rain for when something is lost. It leaves the middle free for the picture. The drops repeat after
/// <see cref="Period"/>, so that the rain can go on for ever.
/// </summary>
public sealed record Rain : ILook
{
    public const float Period = 480, Speed = 240;

    static readonly Vector2[] drops =
    [
        new(0.07f, 80), new(0.17f, 200), new(0.25f, 40), new(0.1f, 320), new(0.28f, 400),
        new(0.73f, 60), new(0.84f, 170), new(0.93f, 50), new(0.74f, 290), new(0.9f, 430),
    ];

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        using var paint = new SKPaint { IsAntialias = true, ColorF = new(1, 1, 1, 0.85f), StrokeWidth = 10, StrokeCap = SKStrokeCap.Round };
        for (float top = 0; top < size.Y; top += Period)
            foreach (var drop in drops)
                canvas.DrawLine(drop.X * size.X, top + drop.Y, drop.X * size.X - 9, top + drop.Y + 34, paint);
    }
}
