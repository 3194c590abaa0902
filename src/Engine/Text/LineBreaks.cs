namespace Velkora.Engine.Text;

/// <summary>Breaks texts into lines.</summary>
static class LineBreaks
{
    // Characters that mustn't start a line, and those that mustn't end one.
    const string Closing = "、。，．・：；？！ー々〜…‥）」』】〉》］｝〕”’ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ!?.,:;)]}%»";
    const string Opening = "（「『【〈《［｛〔“‘([{«";

    /// <summary>Splits a text at its own line breaks.</summary>
    public static IEnumerable<Range> Paragraphs(string text)
    {
        int start = 0;
        for (int end; (end = text.IndexOf('\n', start)) >= 0; start = end + 1) yield return start..end;
        yield return start..text.Length;
    }

    /// <summary>
    /// Wraps a paragraph into as many lines as it needs. A word that is longer than a line may be split after any letter.
    /// </summary>
    public static IEnumerable<Range> Wrap(ShapedText text, Range paragraph, float width)
    {
        int line = paragraph.Start.Value, lastBreak = line, at = line;
        while (at < paragraph.End.Value)
        {
            if (IsAllowed(text.Text, at)) lastBreak = at;
            int next = Letters.Next(text.Text, at);
            if (at == line || text.Width(line, next) <= width)
            {
                at = next;
                continue;
            }
            // Breaks even after a single letter, rather than split a word.
            if (lastBreak <= line) lastBreak = text.Text.LastIndexOf(' ', at - 1, at - line) + 1;
            int cut = lastBreak > line ? lastBreak : at;
            yield return line..cut;
            line = cut;
        }
        yield return line..paragraph.End;
    }

    /// <summary>Wraps a paragraph into as many lines as it needs, with their lengths as equal as possible.</summary>
    public static List<Range> WrapEvenly(ShapedText text, Range paragraph, float width)
    {
        const int Tries = 8;
        var lines = Wrap(text, paragraph, width).ToList();
        float low = width / 2, high = width;
        for (int i = 0; i < Tries && lines.Count > 1; i++)
        {
            float middle = (low + high) / 2;
            var narrower = Wrap(text, paragraph, middle).ToList();
            bool isGood = narrower.Count == lines.Count
                && narrower.TrueForAll(line => line.Start.Equals(paragraph.Start) || IsAllowed(text.Text, line.Start.Value));
            if (isGood) (lines, high) = (narrower, middle);
            else low = middle;
        }
        return lines;
    }

    /// <summary>Splits a paragraph into two lines, as equal as possible, or returns it whole if it can't be broken anywhere.</summary>
    public static IEnumerable<Range> Halve(ShapedText text, Range paragraph)
    {
        var (start, end) = (paragraph.Start.Value, paragraph.End.Value);
        var (best, shortest) = (end, text.Width(start, end));
        for (int at = Letters.Next(text.Text, start); at < end; at = Letters.Next(text.Text, at))
        {
            if (!IsAllowed(text.Text, at)) continue;
            float longer = Math.Max(text.Width(start, at), text.Width(at, end));
            if (longer < shortest) (best, shortest) = (at, longer);
        }
        yield return start..best;
        if (best < end) yield return best..end;
    }

    public static bool IsAllowed(string text, int at)
    {
        if (at == 0) return false;
        char last = text[at - 1], next = text[at];
        if (next is ' ' or '\u200B') return false;
        if (last == ' ') return !IsSingleLetter(text, at - 2);
        if (last == '\u200B') return true;
        if (last == '-') return char.IsLetter(next) && at > 1 && char.IsLetter(text[at - 2]);
        if (IsKatakana(last) && IsKatakana(next)) return false;
        if (text.Contains('\u200B')) return false; // the text marks the ends of its words itself
        return (IsIdeographic(last) || IsIdeographic(next))
            && !Closing.Contains(next) && !Opening.Contains(last)
            && next != '\u00A0' && last != '\u00A0';
    }

    // A single letter such as "a" or "w" stays with the word that follows. Korean syllables needn't.
    static bool IsSingleLetter(string text, int at) =>
        at >= 0 && char.IsLetter(text[at]) && text[at] < '\u1100' && (at == 0 || text[at - 1] is ' ' or '\n');

    // Katakana, which Japanese uses for foreign words. They are hard to read when split.
    static bool IsKatakana(char sign) => sign is >= '\u30A1' and <= '\u30FC';

    // Chinese and Japanese. Korean separates its words with spaces.
    static bool IsIdeographic(char sign) =>
        sign is >= '\u2E80' and <= '\u30FF'
            or >= '\u3400' and <= '\u9FFF'
            or >= '\uF900' and <= '\uFAFF'
            or >= '\uFF00' and <= '\uFFEF';
}
