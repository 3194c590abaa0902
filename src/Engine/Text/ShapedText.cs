using System.Text;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Velkora.Engine.Text;

/// <summary>A glyph of a font with its position. Lengths are fractions of the font size.</summary>
/// <param name="Start">The index of the first character that it stands for.</param>
readonly record struct Glyph(FontFace Face, ushort Id, int Start, float Advance, Vector2 Offset);

/// <summary>A text as a single endless line of glyphs, in the order in which they appear from left to right.</summary>
sealed class ShapedText
{
    // Turns off ligatures, so that a caret can go between f and i.
    static readonly Feature[] SeparateLetters = [new(Tag.Parse("liga"), 0)];

    // The width of a narrow space, as a fraction of the font size. By default, it would be half a plain space, which outlines
    // would fill.
    const float NarrowSpace = 0.2f;

    readonly float[] widthBefore;
    readonly List<(int Start, int End)> rightToLeftRuns = [];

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

    /// <summary>Returns the width of a part of the text without trailing spaces, as a multiple of the font size.</summary>
    public float Width(int start, int end)
    {
        while (end > start && char.IsWhiteSpace(Text[end - 1])) end--;
        return widthBefore[end] - widthBefore[start];
    }

    /// <summary>
    /// Returns the distance from the left end of a line to the caret before a character, as a multiple of the font size.
    /// </summary>
    public float Caret(int lineStart, int lineEnd, int index)
    {
        foreach (var (start, end) in rightToLeftRuns)
        {
            if (index < start || index >= end) continue;
            int left = Math.Max(start, lineStart), right = Math.Min(end, lineEnd);
            return widthBefore[left] + widthBefore[right] - widthBefore[index] - widthBefore[lineStart];
        }
        return widthBefore[index] - widthBefore[lineStart];
    }

    // Returns how far a single font and script reach from here, and that font. Line breaks and other control characters have none.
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

        if (buffer.Direction == Direction.RightToLeft) rightToLeftRuns.Add((start, end));
        float unit = 1f / face.Typeface.UnitsPerEm;
        var glyphs = buffer.GetGlyphInfoSpan();
        var positions = buffer.GetGlyphPositionSpan();
        for (int i = 0; i < glyphs.Length; i++)
        {
            var position = positions[i];
            int cluster = (int)glyphs[i].Cluster;
            float advance = Text[cluster] == '\u202F' ? NarrowSpace : position.XAdvance * unit;
            var offset = new Vector2(position.XOffset, -position.YOffset) * unit;
            Glyphs.Add(new(face, (ushort)glyphs[i].Codepoint, cluster, advance, offset));
            widthBefore[cluster + 1] += advance;
        }
    }
}
