namespace Velkora.Game.App;

/// <summary>The languages' short names, which devices, fonts and command lines know them by.</summary>
public static class LanguageCode
{
    static readonly string[] codes =
    [
        "en", "de", "pt", "ja", "ko", "fr", "it", "zh", "es", "ru", "nl", "pl", "ms", "ro", "id",
        "uk", "sv", "cs", "hu", "zh-TW", "zh-HK", "tr", "hi", "uz", "da", "bg", "el", "no", "vi", "th",
    ];

    public static string Of(LanguageSetting language) => codes[(int)language];

    public static LanguageSetting? Find(string code)
    {
        int index = Array.FindIndex(codes, each => each.Equals(code, StringComparison.OrdinalIgnoreCase));
        return index >= 0 ? (LanguageSetting)index : null;
    }

    /// <summary>The language to begin with on a device that is set to "de-CH" or the like.</summary>
    public static LanguageSetting ForDevice(string culture) => culture.Split('-') switch
    {
        ["zh", "Hant" or "TW" or "HK" or "MO", ..] => LanguageSetting.Taiwanese,
        ["nb" or "nn", ..] => LanguageSetting.Norwegian,
        ["ms" or "uz", ..] => LanguageSetting.English, // theirs are only for those who choose them
        [var language, ..] => Find(language) ?? LanguageSetting.English,
        _ => LanguageSetting.English,
    };
}
