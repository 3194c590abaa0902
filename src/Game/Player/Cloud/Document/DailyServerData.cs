namespace Velkora.Game.Player;

/// <summary>The player's streak of daily logins.</summary>
public sealed class DailyServerData
{
    public int sN;
    public int sC;
    public int sP;
    public int sD;

    public int StreakDayNum { get => sN; set => sN = value; }
    public int StreakDayClaim { get => sC; set => sC = value; }

    /// <summary>1 once the special hour's prize has been claimed.</summary>
    public int SpecialPrizeClaim { get => sP; set => sP = value; }

    /// <summary>The last day of the streak, as whole days since the start of 2023.</summary>
    public int LastStreakDay { get => sD; set => sD = value; }

    public void UpdateData(int streakDayNum, int streakDayClaim, int specialPrizeClaim, DateTime lastStreakDay) =>
        (sN, sC, sP, sD) = (streakDayNum, streakDayClaim, specialPrizeClaim, lastStreakDay.GetElapsedTime(TimeType.Day));
}
