namespace Velkora.Engine.Net;

/// <summary>
/// A socket whose other end is simulated by a test or by a server in memory. What the server sends arrives in the next frame.
/// </summary>
public sealed class ScriptedSocket(string address, ScriptedHttp network) : TextSocket(address)
{
    IServerEnd? server;

    /// <summary>The server's end of a connection.</summary>
    public interface IServerEnd
    {
        void OnReceived(string text);

        /// <summary>Called when the connection has ended, whichever side closed it.</summary>
        void OnClosed() { }
    }

    /// <summary>All texts that the game has sent so far.</summary>
    public List<string> Sent { get; } = [];

    /// <summary>Sends a text to the game, unless the connection has ended.</summary>
    public void SendToGame(string text)
    {
        if (server != null) RaiseReceived(text);
    }

    /// <summary>Ends the connection from the server's side.</summary>
    public void Drop(CloseCode code = CloseCode.Abnormal, string reason = "")
    {
        if (server == null) return;
        End();
        RaiseClosed(code, reason);
    }

    protected override void Begin()
    {
        server = network.Accept(this);
        if (server != null) RaiseOpened();
        else RaiseFailed($"Nobody answers at {Address}");
    }

    protected override void Transmit(string text)
    {
        Sent.Add(text);
        server?.OnReceived(text);
    }

    protected override void End()
    {
        var left = server;
        server = null;
        left?.OnClosed();
    }
}
