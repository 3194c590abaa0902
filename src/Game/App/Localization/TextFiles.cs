using System.Text.Json;

namespace Velkora.Game.App;

/// <summary>Where the texts lie: a folder for each language, and in it a file for each subject of the game.</summary>
public static class TextFiles
{
    public static string FolderOf(LanguageSetting language) => $"texts/{language}";

    public static IReadOnlyList<string> Of(LanguageSetting language, ContentFiles content) => content.List(FolderOf(language), "*.json");

    /// <summary>All texts of a language in one table. A file that can't be read is reported and left out. Null without any.</summary>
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
