using Velkora.Game.Events;

namespace Velkora.Game.Board;

partial class ScrewGameManager
{
    /// <summary>The level of the current round for a player in the royal league, otherwise null.</summary>
    static int? LeagueLevel => RoyalLeagueStatus.Instance is { HasJoined: true } league ? league.GetRandomLevel() : null;
}
