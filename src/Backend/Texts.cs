using System.Text;

namespace Velkora.Backend;

static class Texts
{
    /// <summary>What a player has written, as others get it: without control characters, and no longer than so many letters.</summary>
    public static string Plain(this string text, int longest) =>
        string.Concat(text.EnumerateRunes().Where(letter => !Rune.IsControl(letter)).Take(longest));
}
