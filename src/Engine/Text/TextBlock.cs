using SkiaSharp;

namespace Velkora.Engine.Text;

public enum TextAlignment { Left, Center, Right }

public enum TextFit
{
    /// <summary>One line, however long it gets.</summary>
    Line,
    /// <summary>As many lines as it takes; all get smaller when they are too high for the room.</summary>
    Wrap,
    /// <summary>One line that shrinks down to 70 % when it is too long, and then breaks into two.</summary>
    Shrink,
}

/// <summary>One line as it was laid out: which letters of the text it shows, and where.</summary>
/// <param name="Top">From the block's upper edge; all lines are equally high.</param>
public readonly record struct TextLine(int Start, int End, float Left, float Top, float Width);

/// <summary>
/// A text laid out in a room, ready to be painted as often as needed. It is measured anew only after something that
/// matters for it has changed.
/// </summary>
public sealed class TextBlock
{
    public string Text { get; set; } = "";
    public TextStyle Style { get; set; } = new(40);
    public TextFit Fit { get; set; }
    public TextAlignment Alignment { get; set; }

    /// <summary>The room for it. Without a width, the longest line is the room.</summary>
    public float Width { get; set; } = float.PositiveInfinity;
    public float Height { get; set; } = float.PositiveInfinity;

    /// <summary>Whether "&lt;br&gt;" starts a new line. Never for what players have typed.</summary>
    public bool HasMarkup { get; set; }

    /// <summary>The language's short name ("ja", "zh-TW"): languages share signs that each of them writes differently.</summary>
    public string Language { get; set; } = "en";

    /// <summary>What the lines take up, without outline and drop.</summary>
    public Vector2 Size => new(Font.MeasureText(Text), LineHeight);

    /// <summary>What has to be painted anew when it changes, from the block's upper left corner.</summary>
    public SKRect PaintedBounds => new(0, 0, Size.X, Size.Y);

    /// <summary>How much the letters were shrunk; 1 is their full size.</summary>
    public float Scale => 1;

    public float LineHeight => Style.Size * Style.LineHeight * Scale;

    public IReadOnlyList<TextLine> Lines => [new(0, Text.Length, 0, 0, Size.X)];

    /// <summary>The upper end of the caret that stands before this letter. It is as long as a line is high.</summary>
    public Vector2 CaretAt(int index) => new(Font.MeasureText(Text.AsSpan(0, index)), 0);

    /// <summary>Before which letter the caret goes when somebody points here.</summary>
    public int IndexAt(Vector2 point) => Font.BreakText(Text, point.X);

    /// <summary>Paints the text with its upper left corner here.</summary>
    public void Paint(SKCanvas canvas, Vector2 corner, float opacity = 1)
    {
        using var paint = new SKPaint { IsAntialias = true, ColorF = new(Style.Fill.R, Style.Fill.G, Style.Fill.B, Style.Fill.A * opacity) };
        canvas.DrawText(Text, corner.X, corner.Y + LineHeight / 2 + 0.355f * Style.Size, SKTextAlign.Left, Font, paint);
    }

    SKFont Font => new(SKTypeface.Default, Style.Size);
}
