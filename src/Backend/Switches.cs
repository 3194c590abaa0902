namespace Velkora.Backend;

/// <summary>Lets tests make the backend misbehave. Requests have no access to this.</summary>
public sealed class Switches
{
    readonly Sessions sessions;

    internal Switches(Sessions sessions) => this.sessions = sessions;

    /// <summary>If set, the next request on any socket isn't served, and gets this state as its reply.</summary>
    public ResponeState? NextState { get; set; }

    /// <summary>If set, the next POST request isn't served, and gets this status as its reply.</summary>
    public HttpResStatus? NextStatus { get; set; }

    /// <summary>While this is set, the collector saves nothing, and replies with this HTTP status.</summary>
    public int? CollectorStatus { get; set; }

    /// <summary>Holds back all frames until <see cref="Release"/> is called. Requests on sockets are still served.</summary>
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

    /// <summary>Sends a frame, with the code that it contains, to everyone who is logged in.</summary>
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
