namespace Velkora.Game.App;

/// <summary>The languages of the game. Each but Chinese has its texts in the folder of its name in content/texts.</summary>
public enum LanguageSetting
{
    English, German, Portuguese, Japanese, Korean, French, Italian, Chinese, Spanish, Russian,
    Dutch, Polish, Malaysian, Romanian, Indonesian, Ukrainian, Swedish, Czech, Hungarian, Taiwanese,
    HongKong, Turkish, Hindi, Uzbek, Danish, Bulgarian, Greek, Norwegian, Vietnamese, Thai,
}
