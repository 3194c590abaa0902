using System.Globalization;

namespace Velkora.Game.App;

/// <summary>Finds all texts that players read, by their keys, in the language that they have chosen, or else in English.</summary>
public sealed class LocalizationManager : InstantiateSingleton<LocalizationManager>
{
    public const string PREFS_LANGUAGE_SETTING = "langSettings";
    const string missingTextString = "Localized text not found";

    public static readonly IReadOnlySet<LanguageSetting> ReadyLanguages =
        Enum.GetValues<LanguageSetting>().Where(language => language != LanguageSetting.Chinese).ToHashSet();

    /// <summary>Those that the first start may take over from the device.</summary>
    public List<LanguageSetting> availableLanguages = [];

    Dictionary<string, string> localizedText = [], defaultText = [];

    /// <summary>The texts can be asked for.</summary>
    public bool isReady { get; private set; }

    /// <summary>All texts are in another language now.</summary>
    public Event OnLanguageSettingChangeEvent { get; } = new();

    /// <summary>Those whose texts the game has.</summary>
    public static List<LanguageSetting> Translated(ContentFiles content) =>
        [.. Enum.GetValues<LanguageSetting>().Where(language => TextFiles.Of(language, content).Count > 0)];

    /// <summary>The number of the chosen language; -1 before the first choice.</summary>
    public int GetLanguage()
    {
        int chosen = Runtime.Preferences.GetInt(PREFS_LANGUAGE_SETTING, -1);
        if (chosen == -1 || ReadyLanguages.Contains((LanguageSetting)chosen)) return chosen;
        SetLanguage(LanguageSetting.English);
        return (int)LanguageSetting.English;
    }

    /// <summary>Keeps the choice. The texts follow with the next start.</summary>
    public void SetLanguage(LanguageSetting index) => Runtime.Preferences.Set(PREFS_LANGUAGE_SETTING, (int)index);

    /// <summary>Keeps the choice, and changes every text at once.</summary>
    public void ChangeLaguage(LanguageSetting lang)
    {
        SetLanguage(lang);
        ReloadLanguageData();
    }

    public void ReloadLanguageData() => LoadLocalizedText(LoadLanguageSetting());

    /// <summary>Whether the texts that are shown now have this one among them.</summary>
    public bool GetKeyExist(string key) => localizedText.ContainsKey(key);

    /// <summary>Whether there is a text to show for it, if only the English one.</summary>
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

    /// <summary>The text with its {0} and {1} filled in.</summary>
    public string GetLocalizedValue(string? key, object? replaceValueFirst, object? replaceValueSecond = null)
    {
        string text = GetLocalizedValue(key);
        try { return string.Format(text, replaceValueFirst, replaceValueSecond); }
        catch (FormatException) { return text; }
    }

    public string GetLocalizedValue(LocalizeKey key) => GetLocalizedValue(key.ToString());

    public string GetLocalizedValue(LocalizeKey key, object? replaceValue, object? replaceValue2) =>
        GetLocalizedValue(key.ToString(), replaceValue, replaceValue2);

    /// <summary>Leaves out the base's check, so a second manager may stay.</summary>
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
            else Runtime.Log.Error($"This system has no font for {language}, so the game stays English");
            Runtime.Canvases.Language = code;
            CultureInfo.CurrentCulture = LanguageCode.Numbers(language);
            OnLanguageSettingChangeEvent.SafeInvoke();
        }
        isReady = true;
    }
}
