namespace Velkora.Game.Config;

/// <summary>
/// Where authors prepare level routes, which send players to a level from another set. The game only follows routes from the
/// server.
/// </summary>
public sealed class LevelRemoteConfig : RemoteAsset<AllLevelRemoteOption>
{
    public AllLevelRemoteOption allLevelRemoteOption = new();

    /// <summary>For authors: whether to list only levels that some players are routed to.</summary>
    public bool showOnlyTesting;

    public static LevelRemoteConfig Instance => ResourceManager.Get<LevelRemoteConfig>();
    public static string remoteConfig => FirebaseRemote.KeyRemote.LevelRemoteConfig.Key;

    protected override ref AllLevelRemoteOption Record => ref allLevelRemoteOption;

    public void Validate() => allLevelRemoteOption.Validate(showOnlyTesting);
}

/// <summary>Which players get individual levels from a different set than everyone else.</summary>
public sealed class AllLevelRemoteOption
{
    public List<LevelRemoteCountry> l = [];

    public List<LevelRemoteCountry> levelRemoteCountries => l;

    /// <summary>The first entry for the player's country, which is the only one that applies.</summary>
    LevelRemoteCountry? Own => l.Find(country => country.IsRightCountry());

    /// <summary>Returns the set from which all players in this country get the level. If there is none, the route is null.</summary>
    public (LevelRemote? Route, LevelSource Source) GetApplyRemote(int level) => Own?.GetApplyRemote(level) ?? default;

    /// <summary>Returns the set from which the player's groups get the level. If there is none, the route is null.</summary>
    public (LevelRemote? Route, LevelSource Source) GetRemoteByGroup(int level) => Own?.GetRemoteByGroup(level) ?? default;

    public void Validate(bool showOnlyTesting) => l.ForEach(country => country.Validate(showOnlyTesting));
}
