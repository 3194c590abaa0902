namespace Velkora.Backend;

/// <summary>Lets a test make the backend misbehave. No request reaches these.</summary>
public sealed class Switches
{
    readonly Sessions sessions;

    internal Switches(Sessions sessions) => this.sessions = sessions;

    /// <summary>The next request on any socket isn't served, and gets this state.</summary>
    public ResponeState? NextState { get; set; }

    /// <summary>The next POST isn't served, and gets this status.</summary>
    public HttpResStatus? NextStatus { get; set; }

    /// <summary>While it is set, the collector keeps nothing, and answers with this HTTP status.</summary>
    public int? CollectorStatus { get; set; }

    /// <summary>Requests on sockets are still served, but no frame leaves until <see cref="Release"/>.</summary>
    public void Hold() => sessions.IsHeld = true;

    public void Release()
    {
        sessions.IsHeld = false;
        sessions.Deliver();
    }

    public void DropSockets()
    {
        foreach (var session in sessions.All.ToArray()) sessions.Drop(session);
    }

    /// <summary>Sends a frame, with the code that it bears, to all who are logged in.</summary>
    public void Push(ResponseBase frame)
    {
        foreach (var session in sessions.All.Where(session => session.IsLoggedIn)) sessions.Send(session, frame);
        sessions.Deliver();
    }

    internal ResponeState? TakeState()
    {
        var state = NextState;
        NextState = null;
        return state;
    }

    internal HttpResStatus? TakeStatus()
    {
        var status = NextStatus;
        NextStatus = null;
        return status;
    }
}
