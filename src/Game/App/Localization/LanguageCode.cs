using System.Globalization;
using static Velkora.Game.App.LanguageSetting;

namespace Velkora.Game.App;

/// <summary>The languages' short names, which devices, fonts and command lines know them by.</summary>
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

    /// <summary>What those who speak it call it.</summary>
    public static string OwnName(LanguageSetting language) => ownNames[(int)language];

    public static LanguageSetting? Find(string code)
    {
        int index = Array.FindIndex(codes, each => each.Equals(code, StringComparison.OrdinalIgnoreCase));
        return index >= 0 ? (LanguageSetting)index : null;
    }

    /// <summary>
    /// How numbers are written for its readers. In most languages "2,500" is two and a half, so a narrow space parts the
    /// thousands there. Nothing else differs, so that what is read and stored stays the same.
    /// </summary>
    public static CultureInfo Numbers(LanguageSetting language)
    {
        var culture = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        bool hasComma = language is English or Japanese or Korean or Chinese or Taiwanese or HongKong or Malaysian or Hindi or Thai;
        if (!hasComma) culture.NumberFormat.NumberGroupSeparator = "\u202F";
        return culture;
    }

    /// <summary>The language to begin with on a device that is set to "de-CH" or the like.</summary>
    public static LanguageSetting ForDevice(string culture) => culture.Split('-') switch
    {
        ["zh", "Hant" or "TW" or "HK" or "MO", ..] => Taiwanese,
        ["nb" or "nn", ..] => Norwegian,
        ["ms" or "uz", ..] => English, // theirs are only for those who choose them
        [var language, ..] => Find(language) ?? English,
        _ => English,
    };
}
