using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Velkora.Content;

/// <summary>Compares the texts of all languages with the English ones, and those with the keys that the game asks for.</summary>
public static partial class TextCheck
{
    /// <summary>
    /// The maximum width of a translation, relative to the English text: layouts leave 40 % spare, and letters shrink to 70 %.
    /// </summary>
    const float MaxGrowth = 2;

    /// <summary>The width that any text may have, and the maximum for a popup's title, in multiples of the font size.</summary>
    const float MinRoom = 6.5f, TitleRoom = 13;

    const string Chinese = @"\p{IsCJKUnifiedIdeographs}\p{IsCJKSymbolsandPunctuation}\p{IsHalfwidthandFullwidthForms}";

    /// <summary>The characters that a language may take from the system's fonts.</summary>
    static readonly Dictionary<LanguageSetting, string> scripts = new()
    {
        [LanguageSetting.Japanese] = $@"[{Chinese}\p{{IsHiragana}}\p{{IsKatakana}}]",
        [LanguageSetting.Taiwanese] = $"[{Chinese}]",
        [LanguageSetting.HongKong] = $"[{Chinese}]",
        [LanguageSetting.Korean] = @"\p{IsHangulSyllables}",
        [LanguageSetting.Hindi] = @"\p{IsDevanagari}",
        [LanguageSetting.Thai] = @"\p{IsThai}",
    };

    public static List<string> Faults(ContentFiles content)
    {
        var faults = new List<string>();
        var english = new Dictionary<string, Entry>();
        foreach (var language in LocalizationManager.ReadyLanguages.Order()) // English is the first
        {
            var unreadable = new List<string>();
            var entries = TextFiles.Of(language, content).SelectMany(file => Read(file, content, unreadable)).ToList();
            faults.AddRange(unreadable);
            if (language == LanguageSetting.English)
            {
                if (unreadable.Count > 0) return faults; // nothing to compare the others with
                english = entries.DistinctBy(entry => entry.Item.key).ToDictionary(entry => entry.Item.key);
            }
            faults.AddRange(InOrder(entries).Concat(AgainstEnglish(entries, language, english)));
            if (unreadable.Count == 0) faults.AddRange(Missing(entries, language, english));
        }
        string folder = TextFiles.FolderOf(LanguageSetting.English);
        faults.AddRange(KeysInCode().Except(english.Keys).Select(key => $"{folder}: {key} is missing"));
        return faults;
    }

    static IEnumerable<Entry> Read(string file, ContentFiles content, List<string> unreadable)
    {
        try
        {
            var items = (List<LocalizationItem>?)StrictJson.Read(content.Text(file), typeof(List<LocalizationItem>));
            if (items == null || items.Contains(null!)) throw new JsonException("A text is null.");
            return items.Select(item => new Entry(file, item));
        }
        catch (JsonException error)
        {
            unreadable.Add($"{file}: {error.Message}");
            return [];
        }
    }

    static IEnumerable<string> InOrder(List<Entry> entries)
    {
        foreach (var (one, next) in entries.Zip(entries.Skip(1)))
            if (one.File == next.File && string.CompareOrdinal(one.Item.key, next.Item.key) > 0)
                yield return next.Fault($"belongs before {one.Item.key}");
        foreach (var again in entries.GroupBy(entry => entry.Item.key).SelectMany(same => same.Skip(1)))
            yield return again.Fault("appears twice");
    }

    static IEnumerable<string> AgainstEnglish(List<Entry> entries, LanguageSetting language, Dictionary<string, Entry> english)
    {
        foreach (var entry in entries)
            if (!english.TryGetValue(entry.Item.key, out var original)) yield return entry.Fault("has no English text");
            else if (entry.Subject != original.Subject) yield return entry.Fault($"belongs in {original.Subject}");
            else if (InText(entry.Item, original.Item.value, language) is { } fault) yield return entry.Fault(fault);
    }

    static IEnumerable<string> Missing(List<Entry> entries, LanguageSetting language, Dictionary<string, Entry> english) =>
        from key in english.Keys.Except(entries.Select(entry => entry.Item.key))
        select $"{TextFiles.FolderOf(language)}/{english[key].Subject}: {key} is missing";

    static string? InText(LocalizationItem item, string english, LanguageSetting language)
    {
        string text = item.value;
        if (text == "") return "is empty";
        if (text.Contains('<')) return "contains markup, which the game ignores; for a new line, write \\n";
        try { _ = string.Format(text, 1, 2); }
        catch (FormatException) { return "has a brace that is neither {0} nor {1}"; }
        if (!Slots(text).SetEquals(Slots(english))) return $"needs {string.Join(" and ", Slots(english).DefaultIfEmpty("no {0}"))}";
        if (UnsupportedCharacters(text, language) is [var sign, ..]) return $"has {sign} (U+{sign.Value:X4}), which the game's font lacks";
        if (item.key.StartsWith("notification_", StringComparison.Ordinal)) return null; // the desktop lays these out
        if (language is LanguageSetting.Thai or LanguageSetting.Japanese && LongWord().IsMatch(text))
            return "needs zero-width spaces (U+200B) where its lines may break";
        float room = Math.Max(MinRoom, MaxGrowth * Width(english, LanguageSetting.English)), width = Width(text, language);
        if (item.key.Contains("_title")) room = Math.Min(room, TitleRoom);
        return width > room ? $"is too long by {width / room - 1:0%}" : null;
    }

    /// <summary>Returns the characters that would stand out in another font, or be an empty box on some systems.</summary>
    static List<Rune> UnsupportedCharacters(string text, LanguageSetting language) =>
    [
        .. Fonts.NotInOwnFont(text)
            .Where(sign => !scripts.TryGetValue(language, out string? script) || !Regex.IsMatch($"{sign}", script)),
    ];

    static HashSet<string> Slots(string text) => [.. Slot().Matches(text).Select(match => match.Value)];

    static float Width(string text, LanguageSetting language) =>
        new TextBlock { Text = text, Style = new(1), Language = LanguageCode.Of(language) }.Size.X;

    /// <summary>Returns all strings in the game's code that look like text keys.</summary>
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
    private static partial Regex Slot();

    [GeneratedRegex(@"[\p{L}\p{M}]{16}")]
    private static partial Regex LongWord();

    /// <summary>A text, and the file that it is in.</summary>
    sealed record Entry(string File, LocalizationItem Item)
    {
        public string Subject => Path.GetFileName(File);

        public string Fault(string what) => $"{File}: {Item.key} {what}";
    }
}
