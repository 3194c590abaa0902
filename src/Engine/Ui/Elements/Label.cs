using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

/// <summary>Shows a text. In a layout, it takes the size that its text needs.</summary>
public sealed class Label : Element, IMeasured
{
    readonly TextBlock block = new() { Fit = TextFit.Shrink };
    float? naturalWidth;
    (Vector2 Size, Edges Edges)? overflow;

    public string Text { get; set { if (field != value) { field = value ?? ""; Changed(); } } } = "";
    public required TextStyle Style { get; set { if (field != value) { field = value; Changed(); } } }

    /// <summary>How to fit a text that is too long for its rectangle.</summary>
    public TextFit Fit { get; set { field = value; Changed(); } } = TextFit.Shrink;

    /// <summary>Where the text is aligned in its rectangle.</summary>
    public Spot Alignment { get; set { field = value; Changed(); } } = Spot.Middle;

    /// <summary>The language of the text, if it isn't the game's.</summary>
    public string? Language { get; set { if (field != value) { field = value; Changed(); } } }

    /// <summary>Whether the whole text fits its rectangle without becoming too small to read.</summary>
    public bool IsLegible => LaidOut.IsLegible;

    public bool SplitsAWord => LaidOut.SplitsAWord;

    /// <summary>The area that the lines cover, measured from the upper left corner of the rectangle.</summary>
    public SKRect TextBounds
    {
        get
        {
            var block = LaidOut;
            return SKRect.Create(block.Lines.Min(line => line.Left), Top(block, Rect.Size), block.Size.X, block.Size.Y);
        }
    }

    TextBlock LaidOut => Block(Rect.Size.X, Rect.Size.Y);

    public override Edges Overflow
    {
        get
        {
            if (overflow?.Size != Rect.Size) overflow = (Rect.Size, FindOverflow());
            return overflow.Value.Edges;
        }
    }

    public SizeRequest Measure(int axis)
    {
        if (axis == 1)
        {
            var block = Block(Rect.Size.X, float.PositiveInfinity);
            return new(block.Size.Y, block.Size.Y);
        }
        float width = naturalWidth ??= MathF.Ceiling(Block(float.PositiveInfinity, float.PositiveInfinity).Size.X);
        return new(Fit == TextFit.Line ? width : 0, width);
    }

    protected internal override void Paint(SKCanvas canvas, Vector2 size)
    {
        if (Text.Length == 0) return;
        var block = Block(size.X, size.Y);
        block.Paint(canvas, new(0, Top(block, size)), Tint.A);
    }

    float Top(TextBlock block, Vector2 size) => (size.Y - block.Size.Y) * (1 - Alignment.ToFraction().Y);

    Edges FindOverflow()
    {
        if (Text.Length == 0) return default;
        var size = Rect.Size;
        var block = Block(size.X, size.Y);
        var painted = block.PaintedBounds;
        float top = Top(block, size);
        return new(-painted.Left, -painted.Top - top, painted.Right - size.X, painted.Bottom + top - size.Y);
    }

    /// <summary>Returns the style with the tint applied to the letters, but not to their outline.</summary>
    TextStyle TintedStyle()
    {
        var tint = Tint.WithAlpha(1);
        return tint == Color.White ? Style : Style with { Fill = Style.Fill.Times(tint), FillLow = Style.FillLow?.Times(tint) };
    }

    void Changed()
    {
        (naturalWidth, overflow) = (null, null);
        Repaint();
        if (Object != null) LayoutGroup.Changed(Rect);
    }

    TextBlock Block(float width, float height)
    {
        (block.Text, block.Style, block.Fit) = (Text, TintedStyle(), Fit);
        (block.Width, block.Height, block.Language) = (width, height, Language ?? Runtime.Canvases.Language);
        block.Alignment = (TextAlignment)((int)Alignment % 3);
        return block;
    }
}
