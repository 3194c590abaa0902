namespace Velkora.Game.Events;

/// <summary>The number of crowns for a win, which grows with the win streak.</summary>
public static class LeagueMultiplierValue
{
    public const int X1 = 1, X5 = 5, X10 = 10, X25 = 25, X100 = 100;

    public static int GetMultiplierValue(int index) => index switch { <= 1 => X1, 2 => X5, 3 => X10, 4 => X25, _ => X100 };
}
