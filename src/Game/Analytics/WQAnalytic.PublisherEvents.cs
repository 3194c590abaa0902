namespace Velkora.Game.Analytics;

/// <summary>The publisher's events: few, always sent, and about levels, boosters and coins.</summary>
public sealed partial class WQAnalytic
{
    static WQParameter LevelParameter => new("level", $"{PlayerStatus.Instance.Level}");

    /// <summary>A level can be played. The publisher doesn't ask for it any more.</summary>
    public static void LogZEKLevelStart() { }

    /// <param name="playDur">Seconds since the level began.</param>
    public static void LogZEKLevelComplete(int playDur) => FirebaseManager.LogEvent("level_complete",
    [
        LevelParameter,
        new WQParameter("duration", playDur),
        new WQParameter("hard_score", $"{PlayerStatus.Instance.DifficultySegment}"),
    ]);

    /// <param name="isRevive">It went into a lost level, to go on with it.</param>
    public static void LogZEKBoosterSpent(ItemID boosterID, bool isRevive) => FirebaseManager.LogEvent("booster_spend",
    [
        new WQParameter("booster", $"{boosterID}"),
        LevelParameter,
        new WQParameter("place", isRevive ? "Revive" : "InGame"),
    ]);

    /// <summary>Tells how far the player is, and at the start of every few levels which group they are in.</summary>
    public static void SetUserPropertiesOnWin()
    {
        int level = PlayerStatus.Instance.Level;
        SetUserProperties("Level", $"{level}");
        SetUserProperties("winstreak", PlayerStatus.Instance.WinStreak);
        foreach (int size in (ReadOnlySpan<int>)[5, 10, 20, 50])
            if (level % size == 1) SetUserProperties($"group_{size}", $"{level}-{level + size - 1}");
    }
}
