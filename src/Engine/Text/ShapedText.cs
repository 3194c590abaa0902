using System.Text;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Velkora.Engine.Text;

/// <summary>One shape of a font in its place. Lengths are parts of the letters' size.</summary>
/// <param name="Start">The first character that it stands for.</param>
readonly record struct Glyph(FontFace Face, ushort Id, int Start, float Advance, Vector2 Offset);

/// <summary>A text as one endless line of glyphs, in the order in which they stand side by side.</summary>
sealed class ShapedText
{
    // A caret has to find its place between f and i.
    static readonly Feature[] SeparateLetters = [new(Tag.Parse("liga"), 0)];

    // Outlines would fill the half of a plain space that the font's rules make of it.
    const float NarrowSpace = 0.2f;

    readonly float[] widthBefore;
    readonly List<(int Start, int End)> backwards = [];

    public ShapedText(string text, string language)
    {
        Text = text;
        widthBefore = new float[text.Length + 1];
        using var buffer = new Buffer { ClusterLevel = ClusterLevel.MonotoneGraphemes };
        for (int start = 0; start < text.Length;)
        {
            var (face, end) = Run(start, language);
            if (face != null) Shape(buffer, face, language, start, end);
            start = end;
        }
        for (int i = 0; i < text.Length; i++) widthBefore[i + 1] += widthBefore[i];
    }

    public string Text { get; }
    public List<Glyph> Glyphs { get; } = [];

    /// <summary>How wide a part of the text is, without the spaces at its end.</summary>
    public float Width(int start, int end)
    {
        while (end > start && char.IsWhiteSpace(Text[end - 1])) end--;
        return widthBefore[end] - widthBefore[start];
    }

    /// <summary>Where the caret before a character stands, from the beginning of its line.</summary>
    public float Caret(int lineStart, int lineEnd, int index)
    {
        foreach (var (start, end) in backwards)
        {
            if (index < start || index >= end) continue;
            int left = Math.Max(start, lineStart), right = Math.Min(end, lineEnd);
            return widthBefore[left] + widthBefore[right] - widthBefore[index] - widthBefore[lineStart];
        }
        return widthBefore[index] - widthBefore[lineStart];
    }

    // From here on, as far as one font and one script reach. Line ends and the like belong to no font.
    (FontFace? Face, int End) Run(int start, string language)
    {
        if (char.IsControl(Text[start])) return (null, start + 1);
        FontFace? face = null;
        var script = Script.Common;
        int end = start;
        while (end < Text.Length && !char.IsControl(Text[end]))
        {
            int next = Letters.Next(Text, end);
            var letter = Text.AsSpan(end, next - end);
            var own = letter is " " && face is { IsColored: false } ? face : Fonts.For(letter, language);
            if (face != null && own != face || !Continues(ref script, letter)) break;
            (face, end) = (own, next);
        }
        while (script.HorizontalDirection == Direction.RightToLeft && Text[end - 1] == ' ') end--;
        return (face, end);
    }

    static bool Continues(ref Script script, ReadOnlySpan<char> letter)
    {
        Rune.DecodeFromUtf16(letter, out var first, out _);
        var next = UnicodeFunctions.Default.GetScript(first.Value);
        if (next == Script.Common || next == Script.Inherited) return true;
        if (script != Script.Common && script != next) return false;
        script = next;
        return true;
    }

    void Shape(Buffer buffer, FontFace face, string language, int start, int end)
    {
        buffer.ClearContents();
        buffer.AddUtf16(Text, start, end - start);
        buffer.GuessSegmentProperties();
        buffer.Language = new Language(language);
        face.ShapingFont.Shape(buffer, SeparateLetters);

        if (buffer.Direction == Direction.RightToLeft) backwards.Add((start, end));
        float unit = 1f / face.Typeface.UnitsPerEm;
        var glyphs = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (int i = 0; i < glyphs.Length; i++)
        {
            var place = places[i];
            int cluster = (int)glyphs[i].Cluster;
            float advance = Text[cluster] == '\u202F' ? NarrowSpace : place.XAdvance * unit;
            var offset = new Vector2(place.XOffset, -place.YOffset) * unit;
            Glyphs.Add(new(face, (ushort)glyphs[i].Codepoint, cluster, advance, offset));
            widthBefore[cluster + 1] += advance;
        }
    }
}
