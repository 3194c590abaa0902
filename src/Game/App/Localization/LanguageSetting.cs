namespace Velkora.Game.App;

/// <summary>
/// The languages of the game. The texts of each are in the folder of the same name in content/texts, except for Chinese, which
/// has none.
/// </summary>
public enum LanguageSetting
{
    English, German, Portuguese, Japanese, Korean, French, Italian, Chinese, Spanish, Russian,
    Dutch, Polish, Malaysian, Romanian, Indonesian, Ukrainian, Swedish, Czech, Hungarian, Taiwanese,
    HongKong, Turkish, Hindi, Uzbek, Danish, Bulgarian, Greek, Norwegian, Vietnamese, Thai,
}
