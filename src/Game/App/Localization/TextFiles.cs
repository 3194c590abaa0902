using System.Text.Json;

namespace Velkora.Game.App;

/// <summary>The text files: one folder per language, with one file for each area of the game.</summary>
public static class TextFiles
{
    public static string FolderOf(LanguageSetting language) => $"texts/{language}";

    public static IReadOnlyList<string> Of(LanguageSetting language, ContentFiles content) => content.List(FolderOf(language), "*.json");

    /// <summary>
    /// Reads all texts of a language into one table. Files that can't be read are logged and skipped. Returns null if there are
    /// no texts.
    /// </summary>
    internal static Dictionary<string, string>? Read(LanguageSetting language)
    {
        var texts = new Dictionary<string, string>();
        foreach (var item in Of(language, Runtime.Current.Content).SelectMany(ItemsOf))
            if (!texts.TryAdd(item.key, item.value)) WQLogger.Log($"Key duplicated: {item.key}");
        return texts.Count > 0 ? texts : null;
    }

    static IEnumerable<LocalizationItem> ItemsOf(string file)
    {
        try { return JsonHelper.getJsonArray<LocalizationItem>(Runtime.Current.Content.Text(file)).OfType<LocalizationItem>(); }
        catch (Exception error) when (error is JsonException or IOException)
        {
            Runtime.Current.Log.Error($"{file} can't be read. {error.Message}");
            return [];
        }
    }
}
