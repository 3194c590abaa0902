namespace Velkora.Backend;

/// <summary>One socket, and who has logged in on it. It alone says who sends a request.</summary>
public sealed class Session
{
    internal Session(Action<string> send, Action drop) => (Send, Drop) = (send, drop);

    public bool IsOpen { get; internal set; } = true;

    /// <summary>Empty while nobody is logged in.</summary>
    public string PlayerId { get; internal set; } = "";

    public bool IsLoggedIn => PlayerId != "";

    internal Action<string> Send { get; }
    internal Action Drop { get; }
}
