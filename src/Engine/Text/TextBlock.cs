using SkiaSharp;

namespace Velkora.Engine.Text;

public enum TextAlignment { Left, Center, Right }

public enum TextFit
{
    /// <summary>A single line, however long it gets.</summary>
    Line,
    /// <summary>As many lines as needed. If they are too high for the available space, the text shrinks, down to 70%.</summary>
    Wrap,
    /// <summary>Like <see cref="Wrap"/>, but with lines of similar length.</summary>
    WrapEvenly,
    /// <summary>
    /// A single line. If it is too long, it shrinks. If it would shrink below 70%, it is split into two lines first, if that helps.
    /// </summary>
    Shrink,
}

/// <summary>A line of a finished layout: which part of the text it shows, and where.</summary>
/// <param name="Top">The distance from the block's upper edge. All lines have the same height.</param>
public readonly record struct TextLine(int Start, int End, float Left, float Top, float Width);

/// <summary>
/// A text laid out in a given space, ready to be painted as often as needed. It is only laid out again after a relevant change.
/// </summary>
public sealed class TextBlock
{
    /// <summary>The smallest scale at which shrunk letters are still easy to read.</summary>
    public const float SmallestScale = 0.7f;

    ShapedText? shaped;
    TextLayout? layout;

    public string Text { get; set => Set(ref field, value, reshape: true); } = "";
    public TextStyle Style { get; set => Set(ref field, value); } = new(40);
    public TextFit Fit { get; set => Set(ref field, value); }
    public TextAlignment Alignment { get; set => Set(ref field, value); }

    /// <summary>The available width. If infinite, lines are aligned to the longest one.</summary>
    public float Width { get; set => Set(ref field, value); } = float.PositiveInfinity;
    public float Height { get; set => Set(ref field, value); } = float.PositiveInfinity;

    /// <summary>
    /// The code of the language ("ja", "zh-TW"). It matters because languages share characters but write them differently.
    /// </summary>
    public string Language { get; set => Set(ref field, value, reshape: true); } = "en";

    /// <summary>The size of the lines, without outline and drop.</summary>
    public Vector2 Size => Layout.Size;

    /// <summary>The scale to which the letters have shrunk; 1 is full size.</summary>
    public float Scale => Layout.Scale;

    public float LineHeight => Style.Size * Style.LineHeight * Scale;

    public IReadOnlyList<TextLine> Lines => Layout.Lines;

    /// <summary>Whether the whole text fits the available space without becoming too small to read.</summary>
    public bool IsLegible => Scale >= SmallestScale && Size.X < Width + 1 && Size.Y < Height + 1;

    /// <summary>Whether a word was too long for a line and continues on the next.</summary>
    public bool SplitsAWord =>
        Lines.Zip(Lines.Skip(1)).Any(two => two.First.End == two.Second.Start && !LineBreaks.IsAllowed(Text, two.Second.Start));

    /// <summary>The bounds of everything the text may paint, measured from the block's upper left corner.</summary>
    public SKRect PaintedBounds
    {
        get
        {
            float left = Lines.Min(line => line.Left), around = (Style.Outline + Style.Soften + Style.Glow + 0.3f * Style.Size) * Scale;
            return new(left - around, -around, left + Size.X + around, Size.Y + around + Style.Drop * Scale);
        }
    }

    TextLayout Layout => layout ??= new(shaped ??= new(Text, Language), this);

    /// <summary>Returns the upper end of the caret before this letter. The caret is as high as a line.</summary>
    public Vector2 CaretAt(int index)
    {
        var line = Layout.Lines[0];
        foreach (var next in Layout.Lines) if (next.Start <= index) line = next;
        return new(line.Left + shaped!.Caret(line.Start, line.End, index) * Style.Size * Scale, line.Top);
    }

    /// <summary>Returns the first and the last caret position in the line at this height.</summary>
    public (int First, int Last) CaretRangeAt(float y)
    {
        int row = Math.Clamp((int)MathF.Floor(y / LineHeight), 0, Lines.Count - 1);
        var line = Lines[row];
        bool wraps = row + 1 < Lines.Count && Lines[row + 1].Start == line.End;
        return (line.Start, wraps ? Letters.Previous(Text, line.End) : line.End);
    }

    /// <summary>Returns the caret position that is closest to this point.</summary>
    public int IndexAt(Vector2 point)
    {
        var (first, last) = CaretRangeAt(point.Y);
        int best = first;
        float nearest = float.MaxValue;
        for (int index = first; ; index = Letters.Next(Text, index))
        {
            float distance = Math.Abs(CaretAt(index).X - point.X);
            if (distance < nearest) (best, nearest) = (index, distance);
            if (index >= last) return best;
        }
    }

    /// <summary>Paints the text with its upper left corner at this point.</summary>
    public void Paint(SKCanvas canvas, Vector2 corner, float opacity = 1) => TextPainter.Paint(canvas, this, Layout, corner, opacity);

    void Set<T>(ref T field, T value, bool reshape = false)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        layout = null;
        if (reshape) shaped = null;
    }
}
