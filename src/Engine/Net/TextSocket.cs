namespace Velkora.Engine.Net;

public enum SocketState { Closed, Connecting, Open }

/// <summary>The reason why a WebSocket has closed, with the codes of RFC 6455.</summary>
public enum CloseCode
{
    Normal = 1000,
    Away = 1001,
    ProtocolError = 1002,
    UnsupportedData = 1003,
    NoStatus = 1005,
    Abnormal = 1006,
    InvalidData = 1007,
    PolicyViolation = 1008,
    TooBig = 1009,
    MandatoryExtension = 1010,
    ServerError = 1011,
    TlsHandshakeFailure = 1015,
}

/// <summary>
/// A WebSocket for texts, which can connect again after it has closed. Its events are raised between two frames, never during a
/// call, and its state changes with them.
/// </summary>
public abstract class TextSocket(string address) : IDisposable
{
    readonly MainThread mainThread = Runtime.Current.MainThread;
    bool isDisposed;

    public string Address { get; } = address;
    public SocketState State { get; private set; }

    public Event Opened { get; } = new();
    public Event<string> Received { get; } = new();

    /// <summary>Raised when an open connection has ended, with the reason.</summary>
    public Event<CloseCode, string> Closed { get; } = new();

    /// <summary>Raised when a connection couldn't be opened, with the reason.</summary>
    public Event<string> Failed { get; } = new();

    /// <summary>Starts to connect. Does nothing unless the socket is closed.</summary>
    public void Connect()
    {
        if (State != SocketState.Closed || isDisposed) return;
        State = SocketState.Connecting;
        Begin();
    }

    /// <summary>Sends a text. Texts arrive in order, but those still on their way when the connection breaks are lost.</summary>
    public void Send(string text)
    {
        if (State != SocketState.Open) throw new InvalidOperationException("The socket isn't open");
        Transmit(text);
    }

    /// <summary>Closes the socket for good, once everything has been sent. No more events are raised.</summary>
    public void Dispose()
    {
        if (isDisposed) return;
        isDisposed = true;
        State = SocketState.Closed;
        End();
    }

    protected abstract void Begin();
    protected abstract void Transmit(string text);
    protected abstract void End();

    protected void RaiseOpened() => Raise(SocketState.Open, Opened.Invoke);
    protected void RaiseReceived(string text) => Raise(SocketState.Open, () => Received.Invoke(text));
    protected void RaiseClosed(CloseCode code, string reason) => Raise(SocketState.Closed, () => Closed.Invoke(code, reason));
    protected void RaiseFailed(string reason) => Raise(SocketState.Closed, () => Failed.Invoke(reason));

    void Raise(SocketState state, Action raise) => mainThread.Post(() =>
    {
        if (isDisposed) return;
        State = state;
        raise();
    });
}
