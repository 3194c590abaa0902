namespace Velkora.Game.Config;

/// <summary>Time that is added to the time left in a level, by country and skill. No game rule uses it.</summary>
public sealed class CountryRemainTimeAddConfig : RemoteAsset<AllCountryPlusPlaytime>
{
    public AllCountryPlusPlaytime allCountryRemainTimeAdds = new();

    public static CountryRemainTimeAddConfig Instance => ResourceManager.Get<CountryRemainTimeAddConfig>();
    public static string remoteConfig => FirebaseRemote.KeyRemote.CountryRemainTimeAddConfig.Key;

    protected override ref AllCountryPlusPlaytime Record => ref allCountryRemainTimeAdds;

    public int GetRemainTimeAdd(int level, int defaultValue, UserSkillLevel skill) =>
        AllCountryPlusPlaytime.ValueOr(defaultValue, FirebaseRemote.allCountryRemainTimeAddConfig?.GetPlusPlaytime(level, skill));
}
