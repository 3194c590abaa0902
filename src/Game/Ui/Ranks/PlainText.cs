using System.Globalization;
using System.Text;
using Velkora.Protocol;

namespace Velkora.Game.Ui;

/// <summary>
/// Cleans up text that other people have written, to be shown in a row. Use the result as a label's text, never as a text key.
/// </summary>
public static class PlainText
{
    /// <summary>
    /// The most combining marks on a letter, and the most characters in a letter or emoji. No real script or emoji needs more.
    /// </summary>
    const int MaxMarks = 3, MaxLetterLength = 16;

    /// <summary>Cleans a text and limits its letters, counting them as a reader would. No letter is cut in half.</summary>
    public static string Of(string? words, int maxLength = MessageEntry.MaxTextLength)
    {
        string clean = Clean(words);
        var kept = new StringBuilder();
        for (int start = 0, count = 0; start < clean.Length && count < maxLength; count++)
        {
            int end = Letters.Next(clean, start);
            if (end - start <= MaxLetterLength) kept.Append(clean, start, end - start);
            start = end;
        }
        return kept.ToString();
    }

    /// <summary>
    /// Removes characters that break the line or change its direction, and combining marks that would tower over the rows around it.
    /// </summary>
    public static string Clean(string? words)
    {
        var kept = new StringBuilder();
        int marks = 0;
        foreach (var rune in (words ?? "").EnumerateRunes())
        {
            if (BreaksLine(rune) || ChangesDirection(rune)) continue;
            var kind = Rune.GetUnicodeCategory(rune);
            if (kind is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark) marks++;
            else if (kind != UnicodeCategory.Format) marks = 0;
            if (marks <= MaxMarks) kept.Append(rune.ToString());
        }
        return kept.ToString();
    }

    static bool BreaksLine(Rune rune) =>
        Rune.GetUnicodeCategory(rune) is UnicodeCategory.Control or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator;

    static bool ChangesDirection(Rune rune) => rune.Value is 0x200E or 0x200F or (>= 0x202A and <= 0x202E) or (>= 0x2066 and <= 0x2069);
}
