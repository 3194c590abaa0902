namespace Velkora.Game.Player;

/// <summary>
/// Counts and states of some events, in addition to their own sections. Only the weekly leaderboard's state is filled in.
/// </summary>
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
