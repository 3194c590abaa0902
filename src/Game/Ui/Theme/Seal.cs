using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>A red star with a white rim, as the background of a discount.</summary>
public sealed record Seal : ILook
{
    public const float Size = 214;
    const int Points = 16;

    public Edges Overflow => new(6, 6, 6, 14);

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        canvas.Translate(size.X / 2, size.Y / 2);
        canvas.Scale(size.X / Size);
        using var star = Star();
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeJoin = SKStrokeJoin.Round,
            StrokeWidth = 12,
        };
        canvas.Translate(0, 7);
        paint.ColorF = PanelLook.Red.Edge.ToSkia();
        canvas.DrawPath(star, paint);
        canvas.Translate(0, -7);
        paint.ColorF = Color.White.ToSkia();
        canvas.DrawPath(star, paint);
        canvas.Scale(0.93f);
        using var red = Gradient.Down(-Size / 2, Size / 2, (0, Color.Hex("#FF8A70")), (1, Color.Hex("#EC2F46")));
        (paint.Shader, paint.StrokeWidth) = (red, 6);
        canvas.DrawPath(star, paint);
    }

    static SKPath Star()
    {
        using var builder = new SKPathBuilder();
        var corners = new SKPoint[2 * Points];
        for (int i = 0; i < corners.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / Points);
            float reach = i % 2 == 0 ? 101 : 88;
            corners[i] = new(reach * cos, reach * sin);
        }
        builder.AddPoly(corners, true);
        return builder.Detach();
    }
}
