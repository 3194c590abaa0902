namespace Velkora.Engine.Net;

/// <summary>Sends requests to web servers. A response arrives between two frames, never during the call that sends the request.</summary>
public abstract class Http : IDisposable
{
    const float DefaultTimeout = 100;

    /// <summary>The game's own server. An address that starts with a slash is a path on it.</summary>
    public ServerLocation? Server { get; set; }

    /// <summary>Whether there may be a server to reach. False if there is neither a network nor a server on this machine.</summary>
    public abstract bool IsReachable { get; }

    /// <param name="timeout">The number of seconds after which the request fails.</param>
    public HttpCall Get(string address, float timeout = DefaultTimeout, params (string Name, string Value)[] headers) =>
        Start(new(Join(address), null, timeout, headers));

    /// <summary>Posts a text, as JSON unless a Content-Type header says otherwise.</summary>
    public HttpCall Post(string address, string text, float timeout = DefaultTimeout, params (string Name, string Value)[] headers) =>
        Start(new(Join(address), text, timeout, headers));

    /// <summary>Posts bytes and blocks until the response arrives. Only for background threads, never for the game's own.</summary>
    public HttpResult PostAndWait(string address, byte[] bytes, CancellationToken cancel) =>
        SendAndWait(new(Join(address), null, DefaultTimeout, []) { Body = bytes }, cancel);

    /// <summary>Creates a socket that isn't connected yet.</summary>
    public abstract TextSocket Socket(string address);

    /// <summary>Returns the full address of a path on the game's own server.</summary>
    public string Join(string address) => Server?.Join(address) ?? address;

    public virtual void Dispose() { }

    protected abstract void Send(HttpCall call);
    protected abstract HttpResult SendAndWait(HttpCall call, CancellationToken cancel);

    HttpCall Start(HttpCall call)
    {
        Send(call);
        return call;
    }
}
