namespace Velkora.Game.Player;

/// <summary>The line to the game's server. There is none to talk to yet, so it never opens.</summary>
public sealed class Connection : Singleton<Connection>
{
    /// <summary>Raised each time the line is there, after it wasn't.</summary>
    public Event OnInternetReconnect { get; } = new();
}
