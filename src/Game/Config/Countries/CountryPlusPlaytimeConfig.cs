namespace Velkora.Game.Config;

/// <summary>
/// Time that is added to a level's own: an amount by country and skill, and a bonus by country only. No game rule uses it.
/// </summary>
public sealed class CountryPlusPlaytimeConfig : RemoteAsset<AllCountryPlusPlaytime>
{
    public AllCountryPlusPlaytime allCountryPlusPlaytime = new();
    public AllCountryBonusPlaytime allCountryBonusPlaytime = new();

    public static CountryPlusPlaytimeConfig Instance => ResourceManager.Get<CountryPlusPlaytimeConfig>();
    public static string remoteConfig => FirebaseRemote.KeyRemote.CountryPlusPlaytimeConfig.Key;

    protected override ref AllCountryPlusPlaytime Record => ref allCountryPlusPlaytime;

    public int GetPlusPlaytimeBySkill(int level, int defaultValue, UserSkillLevel skill) =>
        AllCountryPlusPlaytime.ValueOr(defaultValue, FirebaseRemote.allCountryPlusPlaytime?.GetPlusPlaytime(level, skill));

    public int GetBonusPlaytime(int level, int defaultValue) =>
        AllCountryPlusPlaytime.ValueOr(defaultValue, FirebaseRemote.allCountryBonusPlaytime?.GetBonusPlaytime(level, defaultValue));
}

public sealed class AllCountryPlusPlaytime
{
    /// <summary>Marks a missing time, because 0 and negative numbers are valid times here.</summary>
    public const int Missing = -100;

    public List<CountryLevels> p = [];
    public string remoteStr = "";

    public List<CountryLevels> plusPlaytimeConfigs { get => p; set => p = value; }

    public int GetPlusPlaytime(int level, UserSkillLevel skill) => p.FirstForCountry(emptyMatches: true)?.UpTo(level, skill) ?? Missing;

    internal static int ValueOr(int otherwise, int? time) => time is null or Missing ? otherwise : time.Value;
}
