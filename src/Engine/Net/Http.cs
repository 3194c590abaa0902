namespace Velkora.Engine.Net;

/// <summary>Asks web servers. An answer arrives between two frames, never within the call that asks.</summary>
public abstract class Http : IDisposable
{
    const float LongestWait = 100;

    /// <summary>The game's own server. An address that begins with a slash is a path on it.</summary>
    public ServerLocation? Server { get; set; }

    /// <summary>False while there is nobody to ask: no network, and no server on this machine.</summary>
    public abstract bool IsReachable { get; }

    /// <param name="timeout">Seconds after which the call has failed.</param>
    public HttpCall Get(string address, float timeout = LongestWait, params (string Name, string Value)[] headers) =>
        Start(new(Join(address), null, timeout, headers));

    /// <summary>Sends a text; it is JSON unless a Content-Type header says otherwise.</summary>
    public HttpCall Post(string address, string text, float timeout = LongestWait, params (string Name, string Value)[] headers) =>
        Start(new(Join(address), text, timeout, headers));

    /// <summary>Sends bytes and waits for the answer: for a thread that has the time, which the game's own never has.</summary>
    public HttpAnswer PostAndWait(string address, byte[] bytes, CancellationToken cancel) =>
        SendAndWait(new(Join(address), null, LongestWait, []) { Body = bytes }, cancel);

    /// <summary>A socket that isn't connected yet.</summary>
    public abstract TextSocket Socket(string address);

    /// <summary>The whole address of a path on the game's own server.</summary>
    public string Join(string address) => Server?.Join(address) ?? address;

    public virtual void Dispose() { }

    protected abstract void Send(HttpCall call);
    protected abstract HttpAnswer SendAndWait(HttpCall call, CancellationToken cancel);

    HttpCall Start(HttpCall call)
    {
        Send(call);
        return call;
    }
}
