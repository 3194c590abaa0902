using System.Globalization;

namespace Velkora.Backend;

static class Texts
{
    /// <summary>The maximum number of chars in what a reader sees as one letter. No emoji needs more.</summary>
    const int MaxLetterLength = 16;

    /// <summary>
    /// Cleans up a text from a player before others see it. Removes control characters, and limits the number of letters, as a
    /// reader would count them.
    /// </summary>
    public static string Sanitize(this string text, int maxLetters) =>
        string.Concat(LettersOf(text).Where(letter => letter.Length <= MaxLetterLength && !char.IsControl(letter[0])).Take(maxLetters));

    static IEnumerable<string> LettersOf(string text)
    {
        for (var letters = StringInfo.GetTextElementEnumerator(text); letters.MoveNext();) yield return letters.GetTextElement();
    }
}
