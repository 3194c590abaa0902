using Velkora.Game.Events;

namespace Velkora.Game.Board;

partial class ScrewGameManager
{
    /// <summary>That of the round, for a player of the royal league.</summary>
    static int? LeagueLevel => RoyalLeagueStatus.Instance is { HasJoined: true } league ? league.GetRandomLevel() : null;
}
