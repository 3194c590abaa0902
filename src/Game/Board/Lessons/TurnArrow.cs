using SkiaSharp;

namespace Velkora.Game.Board;

/// <summary>A curved arrow around the model, with a head at each end to show that the model can be rotated both ways.</summary>
sealed record TurnArrow : ILook
{
    public const float Width = 720, Height = 170;

    public Edges Overflow => new(10, 10, 10, 20);

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        using var arrow = SKPath.ParseSvgPathData("M40 40Q360 230 680 40M62 122L40 40L124 26M658 122L680 40L596 26");
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        Draw(Palette.VioletEdge, width: 46, down: 3);
        Draw(Color.White, width: 30, down: -3);

        void Draw(Color color, float width, float down)
        {
            (paint.ColorF, paint.StrokeWidth) = (color.ToSkia(), width);
            canvas.Translate(0, down);
            canvas.DrawPath(arrow, paint);
        }
    }
}
