using System.Globalization;
using static Velkora.Game.App.LanguageSetting;

namespace Velkora.Game.App;

/// <summary>The language codes that devices, fonts and command lines use.</summary>
public static class LanguageCode
{
    static readonly string[] codes =
    [
        "en", "de", "pt", "ja", "ko", "fr", "it", "zh", "es", "ru", "nl", "pl", "ms", "ro", "id",
        "uk", "sv", "cs", "hu", "zh-TW", "zh-HK", "tr", "hi", "uz", "da", "bg", "el", "no", "vi", "th",
    ];

    static readonly string[] ownNames =
    [
        "English", "Deutsch", "Português", "日本語", "한국어", "Français", "Italiano", "中文 (简体)", "Español", "Русский",
        "Nederlands", "Polski", "Melayu", "Română", "Indonesia", "Українська", "Svenska", "Čeština", "Magyar", "中文 (台灣)",
        "中文 (香港)", "Türkçe", "हिन्दी", "O‘zbekcha", "Dansk", "Български", "Ελληνικά", "Norsk", "Tiếng Việt", "ไทย",
    ];

    public static string Of(LanguageSetting language) => codes[(int)language];

    /// <summary>Returns the language's own name for itself.</summary>
    public static string OwnName(LanguageSetting language) => ownNames[(int)language];

    public static LanguageSetting? Find(string code)
    {
        int index = Array.FindIndex(codes, each => each.Equals(code, StringComparison.OrdinalIgnoreCase));
        return index >= 0 ? (LanguageSetting)index : null;
    }

    /// <summary>
    /// Returns the number format for a language. In most languages "2,500" means two and a half, so they get a narrow space as
    /// the thousands separator. Everything else stays invariant, so that reading and saving don't depend on the language.
    /// </summary>
    public static CultureInfo Numbers(LanguageSetting language)
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        bool hasComma = language is English or Japanese or Korean or Chinese or Taiwanese or HongKong or Malaysian or Hindi or Thai;
        if (!hasComma) culture.NumberFormat.NumberGroupSeparator = "\u202F";
        return culture;
    }

    /// <summary>Returns the language to start with on a device that is set to a culture such as "de-CH".</summary>
    public static LanguageSetting ForDevice(string culture) => culture.Split('-') switch
    {
        ["zh", "Hant" or "TW" or "HK" or "MO", ..] => Taiwanese,
        ["nb" or "nn", ..] => Norwegian,
        ["ms" or "uz", ..] => English, // these two have to be chosen explicitly
        [var language, ..] => Find(language) ?? English,
        _ => English,
    };
}
