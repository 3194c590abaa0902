using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>
/// A white disc with a tip that points down at a place. The disc is as wide as its rectangle, and the tip hangs below it.
/// </summary>
public sealed record Pin : ILook
{
    const float Edge = 5;

    public Edges Overflow => new(16, 10, 16, 40);

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        float radius = size.X / 2;
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9);
        using var paint = new SKPaint { IsAntialias = true, ColorF = Palette.Shadow.ToSkia(), MaskFilter = blur };
        canvas.DrawCircle(radius, radius + 12, radius + 4, paint);
        paint.MaskFilter = null;
        Shape(Palette.VioletEdge, Edge);
        Shape(Color.White, 0);

        void Shape(Color color, float outset)
        {
            paint.ColorF = color.ToSkia();
            canvas.DrawCircle(radius, radius, radius + outset, paint);
            canvas.Save();
            canvas.Translate(radius, radius * 1.86f);
            canvas.RotateDegrees(45);
            float half = radius * 0.36f + outset;
            canvas.DrawRoundRect(-half, -half, 2 * half, 2 * half, 12, 12, paint);
            canvas.Restore();
        }
    }
}

/// <summary>A thick white triangle that points down.</summary>
public sealed record Arrow : ILook
{
    public Edges Overflow => new(4, 4, 4, 9);

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Scale(size.X / 112, size.Y / 96);
        using var triangle = SKPath.ParseSvgPathData("M22 18H90L56 66Z");
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeWidth = 32,
            ColorF = Palette.VioletEdge.ToSkia(),
        };
        canvas.Translate(0, 5);
        canvas.DrawPath(triangle, paint);
        canvas.Translate(0, -5);
        (paint.ColorF, paint.StrokeWidth) = (Color.White.ToSkia(), 18);
        canvas.DrawPath(triangle, paint);
    }
}
