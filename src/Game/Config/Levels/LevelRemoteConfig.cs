namespace Velkora.Game.Config;

/// <summary>Where authors prepare the routes of levels. The game follows only those that come from afar.</summary>
public sealed class LevelRemoteConfig : RemoteAsset<AllLevelRemoteOption>
{
    public AllLevelRemoteOption allLevelRemoteOption = new();

    /// <summary>Levels that nobody is routed to aren't listed.</summary>
    public bool showOnlyTesting;

    public static LevelRemoteConfig Instance => ResourceManager.Get<LevelRemoteConfig>();
    public static string remoteConfig => FirebaseRemote.KeyRemote.LevelRemoteConfig.Key;

    protected override ref AllLevelRemoteOption Record => ref allLevelRemoteOption;

    public void Validate() => allLevelRemoteOption.Validate(showOnlyTesting);
}

/// <summary>Which players get single levels from another set than all do.</summary>
public sealed class AllLevelRemoteOption
{
    public List<LevelRemoteCountry> l = [];

    public List<LevelRemoteCountry> levelRemoteCountries => l;

    /// <summary>Only the first entry that serves the player's country counts.</summary>
    LevelRemoteCountry? Own => l.Find(country => country.IsRightCountry());

    /// <summary>The set that every player of this country gets the level from. Without one there is no route.</summary>
    public (LevelRemote? Route, LevelSource Source) GetApplyRemote(int level) => Own?.GetApplyRemote(level) ?? default;

    /// <summary>The same for the player's groups.</summary>
    public (LevelRemote? Route, LevelSource Source) GetRemoteByGroup(int level) => Own?.GetRemoteByGroup(level) ?? default;

    public void Validate(bool showOnlyTesting) => l.ForEach(country => country.Validate(showOnlyTesting));
}
