namespace Velkora.Game.Config;

/// <summary>The time for a level, by country and skill. No game rule uses it, and only a table from the server would apply.</summary>
public sealed class CountryLevelPlayTimeConfig : RemoteAsset<AllCountryLevels>
{
    public AllCountryLevels allCountryLevels = new();

    public static CountryLevelPlayTimeConfig Instance => ResourceManager.Get<CountryLevelPlayTimeConfig>();
    public static string remoteConfig => FirebaseRemote.KeyRemote.CountryLevelPlaytimeConfig.Key;

    protected override ref AllCountryLevels Record => ref allCountryLevels;

    public int GetPlaytime(int level, int originalPlaytime) =>
        FirebaseRemote.allCountryLevels?.GetPlaytime(level) is > 0 and int time ? time : originalPlaytime;
}

public sealed class AllCountryLevels
{
    public List<CountryLevels> c = [];

    public List<CountryLevels> countryConfigs { get => c; set => c = value; }

    /// <summary>Returns the time for this player, or 0 if the table doesn't contain one.</summary>
    public int GetPlaytime(int level) => c.FirstForCountry(emptyMatches: true)?.At(level, PlayerSkill.Rank) ?? 0;
}
