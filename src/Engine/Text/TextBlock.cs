using SkiaSharp;

namespace Velkora.Engine.Text;

public enum TextAlignment { Left, Center, Right }

public enum TextFit
{
    /// <summary>One line, however long it gets.</summary>
    Line,
    /// <summary>As many lines as it takes. All get smaller, down to 70 %, when they are too high for the room.</summary>
    Wrap,
    /// <summary>The same in lines that are equally long, as far as they can be.</summary>
    WrapEvenly,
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
    /// <summary>Letters that shrink more than that are hard to read.</summary>
    public const float SmallestScale = 0.7f;

    ShapedText? shaped;
    TextLayout? layout;

    public string Text { get; set => Set(ref field, value, reshape: true); } = "";
    public TextStyle Style { get; set => Set(ref field, value); } = new(40);
    public TextFit Fit { get; set => Set(ref field, value); }
    public TextAlignment Alignment { get; set => Set(ref field, value); }

    /// <summary>The room for it. Without a width, the longest line is the room.</summary>
    public float Width { get; set => Set(ref field, value); } = float.PositiveInfinity;
    public float Height { get; set => Set(ref field, value); } = float.PositiveInfinity;

    /// <summary>The language's short name ("ja", "zh-TW"): languages share signs that each of them writes differently.</summary>
    public string Language { get; set => Set(ref field, value, reshape: true); } = "en";

    /// <summary>What the lines take up, without outline and drop.</summary>
    public Vector2 Size => Layout.Size;

    /// <summary>How much the letters were shrunk; 1 is their full size.</summary>
    public float Scale => Layout.Scale;

    public float LineHeight => Style.Size * Style.LineHeight * Scale;

    public IReadOnlyList<TextLine> Lines => Layout.Lines;

    /// <summary>Whether the room holds the whole text, in letters that aren't too small to be read.</summary>
    public bool IsLegible => Scale >= SmallestScale && Size.X < Width + 1 && Size.Y < Height + 1;

    /// <summary>Whether a word was longer than a line, and goes on in the next.</summary>
    public bool SplitsAWord =>
        Lines.Zip(Lines.Skip(1)).Any(two => two.First.End == two.Second.Start && !LineBreaks.IsAllowed(Text, two.Second.Start));

    /// <summary>All that its letters may touch, from the block's upper left corner.</summary>
    public SKRect PaintedBounds
    {
        get
        {
            float left = Lines.Min(line => line.Left), around = (Style.Outline + Style.Soften + Style.Glow + 0.3f * Style.Size) * Scale;
            return new(left - around, -around, left + Size.X + around, Size.Y + around + Style.Drop * Scale);
        }
    }

    TextLayout Layout => layout ??= new(shaped ??= new(Text, Language), this);

    /// <summary>The upper end of the caret that stands before this letter. It is as long as a line is high.</summary>
    public Vector2 CaretAt(int index)
    {
        var line = Layout.Lines[0];
        foreach (var next in Layout.Lines) if (next.Start <= index) line = next;
        return new(line.Left + shaped!.Caret(line.Start, line.End, index) * Style.Size * Scale, line.Top);
    }

    /// <summary>The first and the last place for a caret in the line at this height.</summary>
    public (int First, int Last) EndsAt(float y)
    {
        int row = Math.Clamp((int)MathF.Floor(y / LineHeight), 0, Lines.Count - 1);
        var line = Lines[row];
        bool wraps = row + 1 < Lines.Count && Lines[row + 1].Start == line.End;
        return (line.Start, wraps ? Letters.Previous(Text, line.End) : line.End);
    }

    /// <summary>Before which letter the caret goes when somebody points here.</summary>
    public int IndexAt(Vector2 point)
    {
        var (first, last) = EndsAt(point.Y);
        int best = first;
        float nearest = float.MaxValue;
        for (int index = first; ; index = Letters.Next(Text, index))
        {
            float distance = Math.Abs(CaretAt(index).X - point.X);
            if (distance < nearest) (best, nearest) = (index, distance);
            if (index >= last) return best;
        }
    }

    /// <summary>Paints the text with its upper left corner here.</summary>
    public void Paint(SKCanvas canvas, Vector2 corner, float opacity = 1) => TextPainter.Paint(canvas, this, Layout, corner, opacity);

    void Set<T>(ref T field, T value, bool reshape = false)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        layout = null;
        if (reshape) shaped = null;
    }
}
