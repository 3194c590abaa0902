namespace Velkora.Backend;

/// <summary>The kinds of channels, numbered as on the wire.</summary>
enum ChannelKind { World, Country, Team }

/// <summary>A chat channel. Requests only contain the kind, and the place is always the sender's own.</summary>
/// <param name="Place">An empty text for the world, a country's code, or a team's ID.</param>
sealed record ChatChannel(ChannelKind Kind, string Place)
{
    /// <summary>Whether there is such a channel. False for the team channel of a player without a team.</summary>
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
