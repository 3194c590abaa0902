namespace Velkora.Game.Config;

/// <summary>Experimental level times, by country, level and skill. No game rule uses them.</summary>
public sealed class CountryTestPlaytimeConfig : RemoteAsset<AllCountryTestPlaytime>
{
    public AllCountryTestPlaytime allCountryPlusPlaytime = new();

    public static CountryTestPlaytimeConfig Instance => ResourceManager.Get<CountryTestPlaytimeConfig>();
    public static string remoteConfig => FirebaseRemote.KeyRemote.CountryTestPlaytimeConfig.Key;

    protected override ref AllCountryTestPlaytime Record => ref allCountryPlusPlaytime;

    public int GetTestPlaytime(int level, int defaultValue, UserSkillLevel skill) =>
        FirebaseRemote.allCountryTestPlaytime?.GetTestPlaytime(level, skill) is > 0 and int time ? time : defaultValue;
}

public class AllCountryTestPlaytime
{
    public List<CountryLevels> p = [];

    public List<CountryLevels> testPlaytimeConfigs { get => p; set => p = value; }

    CountryLevels? Own => p.FirstForCountry(emptyMatches: true);

    /// <summary>Returns the time in the player's country, or 0 if the table doesn't contain one.</summary>
    public int GetTestPlaytime(int level, UserSkillLevel skill) => Own?.At(level, skill) ?? 0;

    public int GetLevelCount() => Own?.levels.Count ?? 0;
}
