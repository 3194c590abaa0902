using System.Collections.Concurrent;
using System.Globalization;
using System.Text;
using HarfBuzzSharp;
using SkiaSharp;

namespace Velkora.Engine.Text;

/// <summary>The game's own font, and those of the system for the scripts that it lacks. They never change, so all runtimes share them.</summary>
public static class Fonts
{
    static readonly Lazy<FontFace> Own = new(() =>
    {
        using var file = typeof(Fonts).Assembly.GetManifestResourceStream("Roboto-Black.ttf")!;
        return new FontFace(SKTypeface.FromStream(file));
    });

    static readonly ConcurrentDictionary<string, FontFace> Known = [];
    static readonly ConcurrentDictionary<(string Language, Script Script), FontFace> Usual = [];

    /// <summary>Whether this system has a font for every letter of a sample.</summary>
    public static bool CanDraw(string sample, string language = "en") =>
        sample.EnumerateRunes().All(rune => IsInvisible(rune.Value) || For(rune.Value, language).Has(rune.Value));

    /// <summary>The font for a letter; the game's own where nothing has it, which shows an empty box.</summary>
    internal static FontFace For(int codepoint, string language)
    {
        if (Own.Value.Has(codepoint)) return Own.Value;
        var usual = (language, UnicodeFunctions.Default.GetScript(codepoint));
        if (Usual.TryGetValue(usual, out var face) && face.Has(codepoint)) return face;

        var found = SKFontManager.Default.MatchCharacter(null, 900, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright, [language], codepoint);
        if (found == null) return Own.Value;
        face = Known.GetOrAdd($"{found.PostScriptName} {found.FontWeight}", _ => new FontFace(found));
        Usual.TryAdd(usual, face);
        return face;
    }

    /// <summary>Characters that only steer how others join, break or look.</summary>
    internal static bool IsInvisible(int codepoint) =>
        Rune.GetUnicodeCategory(new Rune(codepoint)) is UnicodeCategory.Format or UnicodeCategory.Control
        || codepoint is >= 0xFE00 and <= 0xFE0F;
}
