namespace Velkora.Engine.Net;

/// <summary>Asks web servers. An answer arrives between two frames, never within the call that asks.</summary>
public abstract class Http : IDisposable
{
    const float LongestWait = 100;

    /// <summary>False while there is nobody to ask: no network, and no server on this machine.</summary>
    public abstract bool IsReachable { get; }

    /// <param name="timeout">Seconds after which the call has failed.</param>
    public HttpCall Get(string address, float timeout = LongestWait, params (string Name, string Value)[] headers) =>
        Start(new(address, null, timeout, headers));

    /// <summary>Sends a text; it is JSON unless a Content-Type header says otherwise.</summary>
    public HttpCall Post(string address, string text, float timeout = LongestWait, params (string Name, string Value)[] headers) =>
        Start(new(address, text, timeout, headers));

    public virtual void Dispose() { }

    protected abstract void Send(HttpCall call);

    HttpCall Start(HttpCall call)
    {
        Send(call);
        return call;
    }
}
