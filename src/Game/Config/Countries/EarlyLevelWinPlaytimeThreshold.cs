namespace Velkora.Game.Config;

/// <summary>
/// How fast players of each skill win the first levels, by country. No game rule uses it, and only a table from the server
/// would apply.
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

/// <summary>The times for winning the first levels, by country, and the levels after which a player's skill is rated.</summary>
public sealed class AllCountryMoves : AllCountryTestPlaytime
{
    public List<int> m = [];

    /// <summary>The levels after which the player's skill is rated. The rating after the last one is final.</summary>
    public List<int> rankUserMilstone => m;

    public List<CountryLevels> playtimeConfigs => p;
}
