namespace Velkora.Backend;

/// <summary>As the wire numbers them.</summary>
enum ChannelKind { World, Country, Team }

/// <summary>Where lines are said. A request names only the kind; the place is always its sender's own.</summary>
/// <param name="Place">Nothing for the world, a country's letters, or a team's id.</param>
sealed record ChatChannel(ChannelKind Kind, string Place)
{
    /// <summary>False for the team channel of a player without a team.</summary>
    public bool Exists => this != OfTeam(0);

    public static ChatChannel OfTeam(int team) => new(ChannelKind.Team, $"{team}");

    public static ChatChannel Of(Player player, int kind) => (ChannelKind)kind switch
    {
        ChannelKind.World => new(ChannelKind.World, ""),
        ChannelKind.Country => new(ChannelKind.Country, player.Country),
        ChannelKind.Team => OfTeam(player.TeamId),
        _ => throw Refusal.Malformed(),
    };
}
