using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Velkora.Content;

/// <summary>Holds the texts of all languages against the English ones, and these against the keys that the game asks for.</summary>
public static partial class TextCheck
{
    /// <summary>How much wider than in English a text may be: places leave 40 %, and letters shrink to 70 %.</summary>
    const float MostGrowth = 2;

    /// <summary>What has room everywhere, and what a popup has for its title, in sizes.</summary>
    const float LeastRoom = 5, TitleRoom = 13;

    public static List<string> Faults(ContentFiles content)
    {
        var faults = new List<string>();
        var english = new Dictionary<string, string>();
        foreach (var language in LocalizationManager.Translated(content)) // English is the first
        {
            string file = LocalizationManager.FileOf(language);
            try
            {
                var items = (List<LocalizationItem>)StrictJson.Read(content.Text(file), typeof(List<LocalizationItem>))!;
                if (language == LanguageSetting.English) english = items.DistinctBy(item => item.key).ToDictionary(item => item.key, item => item.value);
                faults.AddRange(InTable(items, language, english).Select(fault => $"{file}: {fault}"));
            }
            catch (JsonException error)
            {
                faults.Add($"{file}: {error.Message}");
                if (language == LanguageSetting.English) return faults; // nothing to hold the others against
            }
        }
        faults.AddRange(KeysInCode().Except(english.Keys).Select(key => $"{LocalizationManager.FileOf(LanguageSetting.English)}: {key} is missing"));
        return faults;
    }

    static IEnumerable<string> InTable(List<LocalizationItem> items, LanguageSetting language, Dictionary<string, string> english)
    {
        foreach (var (one, next) in items.Zip(items.Skip(1)))
        {
            int order = string.CompareOrdinal(one.key, next.key);
            if (order == 0) yield return $"{one.key} is there twice";
            if (order > 0) yield return $"{next.key} belongs before {one.key}";
        }
        foreach (string key in english.Keys.Except(items.Select(item => item.key))) yield return $"{key} is missing";
        foreach (var item in items)
            if (!english.TryGetValue(item.key, out var original)) yield return $"{item.key} has no English text";
            else if (InText(item, original, language) is { } fault) yield return $"{item.key} {fault}";
    }

    static string? InText(LocalizationItem item, string english, LanguageSetting language)
    {
        string text = item.value;
        if (text == "") return "is empty";
        if (text.Contains('<')) return "has markup, which nobody reads; a new line is \\n";
        try { _ = string.Format(text, 1, 2); }
        catch (FormatException) { return "has a brace that is neither {0} nor {1}"; }
        if (!Blanks(text).SetEquals(Blanks(english))) return $"needs {string.Join(" and ", Blanks(english).DefaultIfEmpty("no {0}"))}";
        if (language is LanguageSetting.Thai or LanguageSetting.Japanese && Endless().IsMatch(text)) return "needs zero-width spaces (U+200B) where its lines may break";
        float room = Math.Max(LeastRoom, MostGrowth * Width(english, LanguageSetting.English)), width = Width(text, language);
        if (item.key.Contains("_title")) room = Math.Min(room, TitleRoom);
        return width > room ? $"is too long by {width / room - 1:0%}" : null;
    }

    static HashSet<string> Blanks(string text) => [.. Blank().Matches(text).Select(match => match.Value)];

    static float Width(string text, LanguageSetting language) =>
        new TextBlock { Text = text, Style = new(1), Language = LanguageCode.Of(language) }.Size.X;

    /// <summary>All words in the game's code that look like the key of a text.</summary>
    static IEnumerable<string> KeysInCode()
    {
        using var program = new PEReader(File.OpenRead(typeof(LocalizationManager).Assembly.Location));
        var code = program.GetMetadataReader();
        for (var at = MetadataTokens.UserStringHandle(1); !at.IsNil; at = code.GetNextHandle(at))
            if (code.GetUserString(at) is var word && Key().IsMatch(word)) yield return word;
    }

    [GeneratedRegex(@"^\w+_(text|popup|button|label|gamescene)_\w*[^_\W]$")]
    private static partial Regex Key();

    [GeneratedRegex(@"\{\d\}")]
    private static partial Regex Blank();

    [GeneratedRegex(@"[\p{L}\p{M}]{16}")]
    private static partial Regex Endless();
}
