using SkiaSharp;

namespace Velkora.Engine.Text;

/// <summary>A text broken into lines, with all its glyphs in place.</summary>
sealed class TextLayout
{
    readonly ShapedText text;

    public TextLayout(ShapedText text, TextBlock block)
    {
        this.text = text;
        var style = block.Style;
        var ranges = Break(block, out float scale);
        Scale = scale;
        float size = style.Size * scale, lineHeight = size * style.LineHeight;
        float widest = ranges.Max(Width) * size, room = float.IsFinite(block.Width) ? block.Width : widest;
        float side = block.Alignment switch { TextAlignment.Left => 0, TextAlignment.Center => 0.5f, _ => 1 };

        Lines = new TextLine[ranges.Count];
        for (int i = 0; i < Lines.Length; i++)
        {
            float width = Width(ranges[i]) * size;
            Lines[i] = new(ranges[i].Start.Value, ranges[i].End.Value, (room - width) * side, i * lineHeight, width);
        }
        Size = new(widest, lineHeight * Lines.Length);
        Gradient = style.FillLow is { } low ? Shade(style.Fill, low, size, lineHeight, Lines.Length) : null;
        (Letters, Emoji) = (Blob(size, lineHeight, colored: false), Blob(size, lineHeight, colored: true));
    }

    public TextLine[] Lines { get; }
    public float Scale { get; }
    public Vector2 Size { get; }

    /// <summary>The glyphs that use the style's colours. Those with colours of their own are in <see cref="Emoji"/>.</summary>
    public SKTextBlob? Letters { get; }
    public SKTextBlob? Emoji { get; }

    /// <summary>The fill, if it is a gradient. It starts again on each line.</summary>
    public SKShader? Gradient { get; }

    /// <summary>Returns the distance from a line's upper edge to its baseline. It centres capitals vertically.</summary>
    public static float Baseline(float size, float lineHeight) => lineHeight / 2 + size * TextStyle.CapitalHeight / 2;

    List<Range> Break(TextBlock block, out float scale)
    {
        var lines = LineBreaks.Paragraphs(text.Text).ToList();
        scale = 1;
        return block.Fit switch
        {
            TextFit.Line => lines,
            TextFit.Shrink => Shrink(lines, block, out scale),
            _ => Wrap(lines, block, out scale),
        };
    }

    /// <summary>Wraps the text. If it is too high, shrinks it step by step until it fits or has reached the smallest scale.</summary>
    List<Range> Wrap(List<Range> lines, TextBlock block, out float scale)
    {
        var style = block.Style;
        bool isEven = block.Fit == TextFit.WrapEvenly;
        for (int percent = 100; ; percent -= 5)
        {
            scale = percent / 100f;
            float width = block.Width / style.Size / scale;
            var wrapped = lines
                .SelectMany(line => isEven ? LineBreaks.WrapEvenly(text, line, width) : LineBreaks.Wrap(text, line, width))
                .ToList();
            if (scale <= TextBlock.SmallestScale || wrapped.Count * style.Size * style.LineHeight * scale <= block.Height) return wrapped;
        }
    }

    /// <summary>
    /// Shrinks the text to fit. If that would make it too small to read, its lines are first split in two, if that helps.
    /// </summary>
    List<Range> Shrink(List<Range> lines, TextBlock block, out float scale)
    {
        var style = block.Style;
        scale = Fitting(lines);
        if (scale >= TextBlock.SmallestScale) return lines;
        var halves = lines.SelectMany(line => LineBreaks.Halve(text, line)).ToList();
        if (Fitting(halves) <= scale) return lines;
        scale = Fitting(halves);
        return halves;

        float Fitting(List<Range> lines) => Math.Min(
            Share(block.Width, lines.Max(Width) * style.Size), Share(block.Height, lines.Count * style.Size * style.LineHeight));
        static float Share(float room, float needed) => needed <= room ? 1 : room / needed;
    }

    float Width(Range line) => text.Width(line.Start.Value, line.End.Value);

    static SKShader Shade(Color fill, Color low, float size, float lineHeight, int lines)
    {
        float baseline = Baseline(size, lineHeight), start = baseline - 0.65f * size * TextStyle.CapitalHeight;
        SKColorF upper = new(fill.R, fill.G, fill.B, fill.A), lower = new(low.R, low.G, low.B, low.A);
        return SKShader.CreateLinearGradient(new(0, 0), new(0, lineHeight), [upper, lower, lower], SKColorSpace.CreateSrgb(),
            [start / lineHeight, baseline / lineHeight, 1], lines > 1 ? SKShaderTileMode.Repeat : SKShaderTileMode.Clamp);
    }

    SKTextBlob? Blob(float size, float lineHeight, bool colored)
    {
        using var builder = new SKTextBlobBuilder();
        var ids = new List<ushort>();
        var positions = new List<SKPoint>();
        FontFace? face = null;
        foreach (var line in Lines)
        {
            float x = line.Left, y = line.Top + Baseline(size, lineHeight);
            foreach (var glyph in text.Glyphs)
            {
                if (glyph.Start < line.Start || glyph.Start >= line.End) continue;
                if (glyph.Face.IsColored == colored)
                {
                    if (face != glyph.Face) Finish();
                    face = glyph.Face;
                    ids.Add(glyph.Id);
                    positions.Add(new(x + glyph.Offset.X * size, y + glyph.Offset.Y * size));
                }
                x += glyph.Advance * size;
            }
        }
        Finish();
        return builder.Build();

        void Finish()
        {
            if (ids.Count == 0) return;
            using var font = face!.At(size);
            builder.AddPositionedRun([.. ids], font, [.. positions]);
            ids.Clear();
            positions.Clear();
        }
    }
}
