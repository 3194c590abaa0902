namespace Velkora.Game.Player;

/// <summary>Counts and states of some events, beside their sections. Only that of the weekly leaderboard is filled.</summary>
public sealed class OtherEventServerData
{
    public int eC;
    public int eS;
    public int sC;
    public int wlS;

    public int EnergyWarFinishCount { get => eC; set => eC = value; }
    public int EnergyWarState { get => eS; set => eS = value; }
    public int SurvivalBattleFinishCount { get => sC; set => sC = value; }
    public int WeeklyLeaderboardState { get => wlS; set => wlS = value; }
}
