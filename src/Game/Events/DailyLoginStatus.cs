namespace Velkora.Game.Events;

/// <summary>The days in a row on which the player came. None are counted yet, so no row can break.</summary>
public static class DailyLoginStatus
{
    public static void CheckOnStreak() { }
}
