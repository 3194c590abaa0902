namespace Velkora.Game.Events;

/// <summary>The crowns for a win, which grow with the wins in a row.</summary>
public static class LeagueMultiplierValue
{
    public const int X1 = 1, X5 = 5, X10 = 10, X25 = 25, X100 = 100;

    public static int GetMultiplierValue(int index) => index switch { <= 1 => X1, 2 => X5, 3 => X10, 4 => X25, _ => X100 };
}
