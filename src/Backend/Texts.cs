using System.Globalization;

namespace Velkora.Backend;

static class Texts
{
    /// <summary>No emoji is made of more characters.</summary>
    const int LongestLetter = 16;

    /// <summary>What a player has written, as others get it: no control characters, and so many letters as a reader counts them.</summary>
    public static string Plain(this string text, int longest) =>
        string.Concat(LettersOf(text).Where(letter => letter.Length <= LongestLetter && !char.IsControl(letter[0])).Take(longest));

    static IEnumerable<string> LettersOf(string text)
    {
        for (var letters = StringInfo.GetTextElementEnumerator(text); letters.MoveNext();) yield return letters.GetTextElement();
    }
}
