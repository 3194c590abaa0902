namespace Velkora.Game.Analytics;

/// <summary>Where something that the player got came from.</summary>
public static class EarnType
{
    public const byte none = 0, from_ads = 1, from_event = 2, from_free = 3, from_other = 4, from_purc = 5;
}

/// <summary>The keys under which what came <see cref="EarnType.from_free"/> is counted.</summary>
public static class FreeSource
{
    /// <summary>The days of the login, the golden chest and the tasks.</summary>
    public const int DailyReward = 3;
}
