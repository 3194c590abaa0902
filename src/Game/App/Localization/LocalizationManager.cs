using System.Globalization;

namespace Velkora.Game.App;

/// <summary>Looks up texts by their keys, in the chosen language or, if it lacks the text, in English.</summary>
public sealed class LocalizationManager : InstantiateSingleton<LocalizationManager>
{
    public const string PREFS_LANGUAGE_SETTING = "langSettings";
    const string missingTextString = "Localized text not found";

    public static readonly IReadOnlySet<LanguageSetting> ReadyLanguages =
        Enum.GetValues<LanguageSetting>().Where(language => language != LanguageSetting.Chinese).ToHashSet();

    /// <summary>The languages that the first start can adopt from the device's settings.</summary>
    public List<LanguageSetting> availableLanguages = [];

    Dictionary<string, string> localizedText = [], defaultText = [];

    /// <summary>Whether the texts have been loaded.</summary>
    public bool isReady { get; private set; }

    /// <summary>Raised when all texts have changed to another language.</summary>
    public Event OnLanguageSettingChangeEvent { get; } = new();

    /// <summary>Returns the languages that the game has texts for.</summary>
    public static List<LanguageSetting> Translated(ContentFiles content) =>
        [.. Enum.GetValues<LanguageSetting>().Where(language => TextFiles.Of(language, content).Count > 0)];

    /// <summary>Returns the number of the chosen language, or -1 before one has been chosen.</summary>
    public int GetLanguage()
    {
        int chosen = Runtime.Preferences.GetInt(PREFS_LANGUAGE_SETTING, -1);
        if (chosen == -1 || ReadyLanguages.Contains((LanguageSetting)chosen)) return chosen;
        SetLanguage(LanguageSetting.English);
        return (int)LanguageSetting.English;
    }

    /// <summary>Saves the choice. The texts don't change until the next start.</summary>
    public void SetLanguage(LanguageSetting index) => Runtime.Preferences.Set(PREFS_LANGUAGE_SETTING, (int)index);

    /// <summary>Saves the choice, and changes all texts immediately.</summary>
    public void ChangeLaguage(LanguageSetting lang)
    {
        SetLanguage(lang);
        ReloadLanguageData();
    }

    public void ReloadLanguageData() => LoadLocalizedText(LoadLanguageSetting());

    /// <summary>Returns whether the texts currently shown include this key, not counting the English fallback.</summary>
    public bool GetKeyExist(string key) => localizedText.ContainsKey(key);

    /// <summary>Returns whether there is any text to show for this key, even if only in English.</summary>
    public bool HasText(string key) => GetKeyExist(key) || defaultText.ContainsKey(key);

    public bool GetIsReady() => isReady;

    public string GetLocalizedValue(string? key)
    {
        if (string.IsNullOrEmpty(key))
        {
            WQLogger.Log($"NUll key: {key}");
            return missingTextString;
        }
        if (localizedText.TryGetValue(key, out var value)) return value;
        WQLogger.Log($"Can not find localized text with key: {key}");
        if (!defaultText.TryGetValue(key, out value)) return missingTextString;
        WQLogger.Log("Return default key");
        return value;
    }

    /// <summary>Returns the text with {0} and {1} filled in.</summary>
    public string GetLocalizedValue(string? key, object? replaceValueFirst, object? replaceValueSecond = null)
    {
        string text = GetLocalizedValue(key);
        try { return string.Format(text, replaceValueFirst, replaceValueSecond); }
        catch (FormatException) { return text; }
    }

    public string GetLocalizedValue(LocalizeKey key) => GetLocalizedValue(key.ToString());

    public string GetLocalizedValue(LocalizeKey key, object? replaceValue, object? replaceValue2) =>
        GetLocalizedValue(key.ToString(), replaceValue, replaceValue2);

    /// <summary>Skips the base method, so that a second manager isn't destroyed.</summary>
    protected override void OnCreate()
    {
        defaultText = TextFiles.Read(LanguageSetting.English) ?? [];
        if (defaultText.Count == 0) Runtime.Log.Error($"There are no texts in {TextFiles.FolderOf(LanguageSetting.English)}");
        ReloadLanguageData();
    }

    LanguageSetting LoadLanguageSetting()
    {
        CheckDeviceSetting();
        return (LanguageSetting)GetLanguage();
    }

    void CheckDeviceSetting()
    {
        if (GetLanguage() != -1) return;
        var own = LanguageCode.ForDevice(Runtime.Language);
        SetLanguage(availableLanguages.Contains(own) ? own : LanguageSetting.English);
    }

    void LoadLocalizedText(LanguageSetting language)
    {
        localizedText = defaultText;
        if ((language == LanguageSetting.English ? defaultText : TextFiles.Read(language)) is { } texts)
        {
            string code = LanguageCode.Of(language);
            string sample = texts.Values.MaxBy(text => text.Length) ?? "";
            if (Fonts.CanDraw(sample, code)) localizedText = texts;
            else Runtime.Log.Error($"This system has no font for {language}, so the game stays in English");
            Runtime.Canvases.Language = code;
            CultureInfo.CurrentCulture = LanguageCode.Numbers(language);
            OnLanguageSettingChangeEvent.SafeInvoke();
        }
        isReady = true;
    }
}
