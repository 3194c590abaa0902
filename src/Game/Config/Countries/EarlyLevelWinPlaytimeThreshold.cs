namespace Velkora.Game.Config;

/// <summary>
/// How fast a player of each skill wins the first levels, by country. No rule of the game reads it. Only a table from afar would count.
/// </summary>
public sealed class EarlyLevelWinPlaytimeThreshold : RemoteAsset<AllCountryMoves>
{
    public AllCountryMoves allEarlyLevelWinThreshold = new();

    public static EarlyLevelWinPlaytimeThreshold Instance => ResourceManager.Get<EarlyLevelWinPlaytimeThreshold>();
    public static string remoteConfig => FirebaseRemote.KeyRemote.EarlyLevelWinMoveThreshold.Key;

    protected override ref AllCountryMoves Record => ref allEarlyLevelWinThreshold;

    static AllCountryMoves? Sent => FirebaseRemote.GetAllEarlyLevelWinThreshold();

    public int GetWinThreshold(int level, int defaultValue, UserSkillLevel skill) =>
        Sent?.GetTestPlaytime(level, skill) is > 0 and int time ? time : defaultValue;

    public List<int> GetEarlyRankLevelMilstone() => Sent?.rankUserMilstone ?? [];
    public int GetLevelCount() => Sent?.GetLevelCount() ?? 0;
}

public sealed class AllCountryMoves : AllCountryTestPlaytime
{
    public List<int> m = [];

    /// <summary>The levels after which the player is rated; after the last one, for good.</summary>
    public List<int> rankUserMilstone => m;

    public List<CountryLevels> playtimeConfigs => p;
}
