namespace Velkora.Backend;

/// <summary>A socket, and the player who is logged in on it. All requests on the socket count as theirs.</summary>
public sealed class Session
{
    internal Session(Action<string> send, Action drop) => (Send, Drop) = (send, drop);

    public bool IsOpen { get; internal set; } = true;

    /// <summary>The ID of the player, or an empty string while nobody is logged in.</summary>
    public string PlayerId { get; internal set; } = "";

    public bool IsLoggedIn => PlayerId != "";

    internal Action<string> Send { get; }
    internal Action Drop { get; }
}
