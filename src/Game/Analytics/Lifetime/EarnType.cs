namespace Velkora.Game.Analytics;

/// <summary>Where something that the player got came from.</summary>
public static class EarnType
{
    public const byte none = 0, from_ads = 1, from_event = 2, from_free = 3, from_other = 4, from_purc = 5;
}
