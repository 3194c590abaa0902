using Velkora.Game.Events;

namespace Velkora.Game.Player;

partial class PlayerStatus
{
    /// <summary>The royal league keeps a streak of its own, which grows and ends with the player's.</summary>
    static void MoveLeagueStreak(int from, int to)
    {
        var league = RoyalLeagueStatus.Instance;
        if (league.HasJoined && (to == 0 || to > from))
        {
            league.winStreak = to == 0 ? 0 : league.winStreak + 1;
            league.Save();
        }
    }
}
