namespace Velkora.Game.Config;

/// <summary>What is added to the time that is left in a level, by country and skill. No rule of the game reads it.</summary>
public sealed class CountryRemainTimeAddConfig : RemoteAsset<AllCountryPlusPlaytime>
{
    public AllCountryPlusPlaytime allCountryRemainTimeAdds = new();

    public static CountryRemainTimeAddConfig Instance => ResourceManager.Get<CountryRemainTimeAddConfig>();
    public static string remoteConfig => FirebaseRemote.KeyRemote.CountryRemainTimeAddConfig.Key;

    protected override ref AllCountryPlusPlaytime Record => ref allCountryRemainTimeAdds;

    public int GetRemainTimeAdd(int level, int defaultValue, UserSkillLevel skill) =>
        AllCountryPlusPlaytime.ValueOr(defaultValue, FirebaseRemote.allCountryRemainTimeAddConfig?.GetPlusPlaytime(level, skill));
}
