using System.Globalization;
using System.Text;
using Velkora.Protocol;

namespace Velkora.Game.Ui;

/// <summary>Words that other people have written, made fit for a row. Put them into a label, never into a text's key.</summary>
public static class PlainText
{
    /// <summary>No script stacks more marks on a letter, and no emoji is made of more characters.</summary>
    const int MaxMarks = 3, LongestLetter = 16;

    /// <summary>So many letters at most, as a reader counts them, and none of them cut.</summary>
    public static string Of(string? words, int longest = MessageEntry.LongestText)
    {
        string clean = Clean(words);
        var kept = new StringBuilder();
        for (int start = 0, count = 0; start < clean.Length && count < longest; count++)
        {
            int end = Letters.Next(clean, start);
            if (end - start <= LongestLetter) kept.Append(clean, start, end - start);
            start = end;
        }
        return kept.ToString();
    }

    /// <summary>Without what breaks the line, turns its direction, or towers over the rows around it.</summary>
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
