namespace Velkora.Game.Analytics;

/// <summary>Counts what a player ever earns and spends. There are no counters yet.</summary>
public static class LifetimeTrackManager
{
    public static void MappingEarnGold(int num, byte type, int source) { }
    public static void MappingGoldSpendUntrack(int num) { }
    public static void MappingEarnLive(int source, int num) { }

    /// <summary>Seconds that the player has spent with the game, ever and in this run.</summary>
    public static int GetTotalEngagementTime() => 0;
    public static int GetTotalEngagementTimeSession() => 0;
}
