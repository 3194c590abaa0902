using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>A screw seen from above, drawn flat for places where there can't be a real one.</summary>
public sealed record ScrewHead(Color Color) : ILook
{
    public void Paint(SKCanvas canvas, Vector2 size)
    {
        float radius = Math.Min(size.X, size.Y) / 2;
        canvas.Translate(size.X / 2, size.Y / 2);
        canvas.Scale(radius);
        using var paint = new SKPaint { IsAntialias = true };
        Disc(1, Color.Mix(Color.White, 0.2f), Color.Mix(Palette.Night, 0.16f));
        Disc(0.8f, Color.Mix(Palette.Night, 0.12f), Color.Mix(Color.White, 0.3f));
        Disc(0.76f, Color.Mix(Color.White, 0.24f), Color);

        canvas.RotateDegrees(-14);
        using var cross = Cross();
        Fill(cross, Color.Mix(Palette.Night, 0.42f));
        canvas.Save();
        canvas.ClipPath(cross, antialias: true);
        canvas.Translate(0.05f, 0.1f);
        Fill(cross, Color.Mix(Palette.Night, 0.2f));
        canvas.Restore();

        paint.Style = SKPaintStyle.Stroke;
        (paint.StrokeWidth, paint.StrokeCap, paint.ColorF) = (0.07f, SKStrokeCap.Round, new(1, 1, 1, 0.55f));
        canvas.DrawArc(new(-0.9f, -0.9f, 0.9f, 0.9f), -142, 64, false, paint);
        canvas.DrawArc(new(-0.9f, -0.9f, 0.9f, 0.9f), -66, 6, false, paint);

        void Disc(float radius, Color top, Color bottom)
        {
            using var shader = Gradient.Down(-radius, radius, (0, top), (1, bottom));
            paint.Shader = shader;
            canvas.DrawCircle(0, 0, radius, paint);
            paint.Shader = null;
        }

        void Fill(SKPath path, Color color)
        {
            paint.ColorF = color.ToSkia();
            canvas.DrawPath(path, paint);
        }
    }

    static SKPath Cross()
    {
        const float Arm = 0.5f, Width = 0.17f, Corner = 0.06f;
        using var upright = Bar(Width, Arm);
        using var across = Bar(Arm, Width);
        return upright.Op(across, SKPathOp.Union);

        static SKPath Bar(float x, float y)
        {
            using var builder = new SKPathBuilder();
            builder.AddRoundRect(new SKRect(-x, -y, x, y), Corner, Corner, SKPathDirection.Clockwise);
            return builder.Detach();
        }
    }
}
