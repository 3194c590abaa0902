using System.Collections.Concurrent;
using System.Globalization;
using System.Text;
using HarfBuzzSharp;
using SkiaSharp;

namespace Velkora.Engine.Text;

/// <summary>The game's own font, and system fonts for the scripts it lacks. They never change, so all runtimes share them.</summary>
public static class Fonts
{
    // The language tag by which systems find an emoji font.
    const string Emoji = "und-Zsye";

    static readonly Lazy<FontFace> OwnFont = new(() =>
    {
        using var file = typeof(Fonts).Assembly.GetManifestResourceStream("Roboto-Black.ttf")!;
        return new FontFace(SKTypeface.FromStream(file));
    });

    // Cached because asking the system takes half a millisecond. A font that has one letter of a script usually has the others.
    static readonly ConcurrentDictionary<(string Language, int Codepoint), FontFace> ByCharacter = [];
    static readonly ConcurrentDictionary<(string Language, Script Script), FontFace> ByScript = [];
    static readonly ConcurrentDictionary<string, FontFace> ByName = [];

    /// <summary>Returns whether this system has a font for every letter of a sample.</summary>
    public static bool CanDraw(string sample, string language = "en") =>
        sample.EnumerateRunes().All(rune => IsInvisible(rune) || For(rune.ToString(), language).Has(rune.Value));

    /// <summary>Returns the characters of a text that the game's own font lacks.</summary>
    public static IEnumerable<Rune> NotInOwnFont(string text) =>
        text.EnumerateRunes().Where(rune => !IsInvisible(rune) && !OwnFont.Value.Has(rune.Value));

    /// <summary>
    /// Returns the font for a letter including its marks. If no font has it, returns the game's own, which shows an empty box.
    /// </summary>
    internal static FontFace For(ReadOnlySpan<char> letter, string language)
    {
        foreach (var rune in letter.EnumerateRunes())
        {
            if (IsInvisible(rune) || OwnFont.Value.Has(rune.Value)) continue;
            if (letter.Length > 1 && HasComposed(letter)) break;
            bool isEmoji = rune.Value is >= 0x1F000 and < 0x20000 || letter.Contains('\uFE0F');
            return ByCharacter.GetOrAdd((isEmoji ? Emoji : language, rune.Value), FindSystemFont);
        }
        return OwnFont.Value;
    }

    static FontFace FindSystemFont((string Language, int Codepoint) letter)
    {
        var script = (letter.Language, UnicodeFunctions.Default.GetScript(letter.Codepoint));
        if (ByScript.TryGetValue(script, out var face) && face.Has(letter.Codepoint)) return face;

        // Asks for the heaviest weight (900), because anything lighter looks thin next to the game's own font.
        var found = SKFontManager.Default.MatchCharacter(
            null, 900, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright, [letter.Language], letter.Codepoint);
        if (found == null) return OwnFont.Value;
        return ByScript[script] = ByName.GetOrAdd($"{found.PostScriptName} {found.FontWeight}", _ => new FontFace(found));
    }

    // Returns whether the game's own font has a single character that combines a letter with all its marks.
    static bool HasComposed(ReadOnlySpan<char> letter)
    {
        int whole = 0;
        foreach (var rune in letter.EnumerateRunes())
            if (whole == 0) whole = rune.Value;
            else if (!UnicodeFunctions.Default.TryCompose(whole, rune.Value, out whole)) return false;
        return OwnFont.Value.Has(whole);
    }

    // Returns whether a character only controls how others join, break or look.
    static bool IsInvisible(Rune rune) =>
        rune.Value is >= 0xFE00 and <= 0xFE0F || Rune.GetUnicodeCategory(rune) is UnicodeCategory.Format or UnicodeCategory.Control;
}
