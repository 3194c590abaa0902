using Velkora.Game.Events;

namespace Velkora.Game.Player;

partial class PlayerStatus
{
    /// <summary>Updates the royal league's own win streak, which grows and ends together with the player's.</summary>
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
