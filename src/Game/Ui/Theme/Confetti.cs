using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>Confetti in the colours of the screws, which is the same each time. It leaves room for the text in the middle.</summary>
/// <param name="IsRight">Whether this is the right half of the picture. There are two halves so that they can move differently.</param>
public sealed record Confetti(bool IsRight) : ILook
{
    /// <summary>How far down the confetti reaches.</summary>
    public const float Height = 1260;

    const int Count = 230;

    static readonly Color[] colors =
    [
        .. new[] { MyColor.YELLOW, MyColor.GREEN, MyColor.RED, MyColor.BLUE, MyColor.ORANGE, MyColor.PINK, MyColor.JADE }
            .Select(ScrewColors.Of),
        Color.White,
    ];

    /// <summary>Bits at the edge are painted whole, because they sway into view.</summary>
    public Edges Overflow => new(30);

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        var random = new RandomSource(11);
        var middle = new Vector2(size.X, 0);
        using var paint = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round };
        using var curl = SKPath.ParseSvgPathData("M-1 0q.5-1 1 0t1 0");
        for (int i = 0; i < Count; i++)
        {
            var at = new Vector2(random.Range(0f, 1f), MathF.Pow(random.Range(0f, 1f), 1.3f)) * (size + middle);
            float length = random.Range(12f, 28f), turn = random.Range(0f, 180f);
            if (at.X >= middle.X != IsRight || IsKeptFree(at - middle)) continue;
            canvas.Save();
            canvas.Translate(IsRight ? at.X - middle.X : at.X, at.Y);
            canvas.RotateDegrees(turn);
            paint.ColorF = colors[i % colors.Length].ToSkia();
            PaintBit(i % 4, length);
            canvas.Restore();
        }

        void PaintBit(int kind, float length)
        {
            switch (kind)
            {
                case 0:
                    canvas.DrawCircle(0, 0, length * 0.45f, paint);
                    break;
                case 1:
                    canvas.Scale(length);
                    (paint.Style, paint.StrokeWidth) = (SKPaintStyle.Stroke, 0.42f);
                    canvas.DrawPath(curl, paint);
                    paint.Style = SKPaintStyle.Fill;
                    break;
                default:
                    canvas.DrawRoundRect(-length / 2, -length * 0.8f, length, length * 1.6f, length / 4, length / 4, paint);
                    paint.ColorF = new(1, 1, 1, 0.3f);
                    canvas.DrawRoundRect(-length / 2, -length * 0.8f, length, length * 0.8f, length / 4, length / 4, paint);
                    break;
            }
        }
    }

    static bool IsKeptFree(Vector2 at) =>
        MathF.Abs(at.X) < 350 && at.Y is > 80 and < 360
        || MathF.Abs(at.X) < 270 && at.Y is >= 360 and < 860
        || at.Y > 820 && MathF.Abs(at.X) < 480;
}
