namespace Velkora.Game.Analytics;

/// <summary>Where something that the player earned came from.</summary>
public static class EarnType
{
    public const byte none = 0, from_ads = 1, from_event = 2, from_free = 3, from_other = 4, from_purc = 5;
}

/// <summary>Where something that the player earned for free (<see cref="EarnType.from_free"/>) came from.</summary>
public static class FreeSource
{
    /// <summary>Prizes for daily logins, from the golden chest and for daily tasks.</summary>
    public const int DailyReward = 3;
}
