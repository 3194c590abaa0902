using SkiaSharp;

namespace Velkora.Game.Ui;

/// <summary>The bubble of a chat message. Its tail points left to the speaker or, for the player's own messages, right.</summary>
public sealed record SpeechBubble(Color Fill, Color Line, Color Lip, bool IsOwn) : ILook
{
    public static readonly SpeechBubble Others = new(Color.White, Color.Hex("#A797DC"), Color.Hex("#C9BEEA"), IsOwn: false);
    public static readonly SpeechBubble Own = new(Color.Hex("#DDF7C2"), Color.Hex("#5FAF4E"), Color.Hex("#9BD67F"), IsOwn: true);

    /// <summary>The distance from the upper edge to the middle of the tail, and how far the tail sticks out.</summary>
    const float TailMiddle = 58, TailLength = 28;

    Plate Plate => new(Fill, 40) { Lip = new(8, Lip), Edge = new(4, Line), Shadow = new(18, 22, Palette.Shadow.WithAlpha(0.16f)) };

    public Edges Overflow
    {
        get
        {
            var (left, top, right, bottom) = Plate.Overflow;
            return new(Math.Max(left, TailLength), top, Math.Max(right, TailLength), bottom);
        }
    }

    public void Paint(SKCanvas canvas, Vector2 size)
    {
        Plate.Paint(canvas, size);
        if (IsOwn) canvas.Scale(-1, 1, size.X / 2, 0);
        canvas.Translate(-TailLength, TailMiddle - 24);
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = 8,
            StrokeJoin = SKStrokeJoin.Round,
            ColorF = Line.ToSkia(),
        };
        using var line = SKPath.ParseSvgPathData("M26 5L4 24L26 43");
        canvas.DrawPath(line, paint);
        (paint.Style, paint.ColorF) = (SKPaintStyle.Fill, Fill.ToSkia());
        using var tail = SKPath.ParseSvgPathData("M36 3L7 24L36 45Z");
        canvas.DrawPath(tail, paint);
    }
}
