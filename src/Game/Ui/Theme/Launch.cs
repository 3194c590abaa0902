using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>The fire below a rocket.</summary>
public sealed record Flame : ILook
{
    public void Paint(SKCanvas canvas, Vector2 size)
    {
        Tongue(Color.Hex("#FF8A2A"), size.X / 2, size.Y);
        Tongue(Color.Hex("#FFE067"), size.X * 0.3f, size.Y * 0.66f);

        void Tongue(Color color, float half, float length)
        {
            float middle = size.X / 2;
            using var builder = new SKPathBuilder();
            builder.MoveTo(middle - half, 0);
            builder.CubicTo(middle - half, length * 0.5f, middle - half * 0.3f, length * 0.6f, middle, length);
            builder.CubicTo(middle + half * 0.3f, length * 0.6f, middle + half, length * 0.5f, middle + half, 0);
            using var tongue = builder.Detach();
            using var paint = new SKPaint { IsAntialias = true, ColorF = color.ToSkia() };
            canvas.DrawPath(tongue, paint);
        }
    }
}

/// <summary>Two banks of smoke along the bottom, at any width.</summary>
public sealed record Smoke : ILook
{
    const float Step = 190;

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        Bank(Color.Hex("#E9C9F2"), 190, 0);
        Bank(Color.Hex("#FFF1F6"), 320, Step / 2);

        void Bank(Color color, float down, float aside)
        {
            using var paint = new SKPaint { IsAntialias = true, ColorF = color.ToSkia() };
            canvas.DrawRect(0, down, size.X, size.Y, paint);
            for (int puff = 0; puff * Step < size.X + Step; puff++)
                canvas.DrawCircle(puff * Step - aside, down, 150 + 35 * MathF.Cos(puff * 2.3f), paint);
        }
    }
}

/// <summary>A dark disc with a golden ring that shows which fraction of the time is left.</summary>
public sealed record TimeRing(float Share) : ILook
{
    const float Width = 12, Inset = 16;

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        var ring = new SKRect(Inset, Inset, size.X - Inset, size.Y - Inset);
        using var paint = new SKPaint { IsAntialias = true, ColorF = Palette.VioletEdge.ToSkia() };
        canvas.DrawOval(new(0, 0, size.X, size.Y), paint);
        (paint.Style, paint.StrokeWidth, paint.StrokeCap) = (SKPaintStyle.Stroke, Width, SKStrokeCap.Round);
        paint.ColorF = Palette.Violet.ToSkia();
        canvas.DrawOval(ring, paint);
        paint.ColorF = Palette.GoldLow.ToSkia();
        canvas.DrawArc(ring, -90, 360 * Share, useCenter: false, paint);
    }
}
