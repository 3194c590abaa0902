using System.Buffers;
using System.Net;
using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;

namespace Velkora.Engine.Net;

/// <summary>A real socket. All its waiting happens on other threads.</summary>
sealed class NetworkSocket(string address, IWebProxy proxy) : TextSocket(address)
{
    const int LargestText = 8 << 20, MaxUnsent = 1024;

    static readonly TimeSpan timeout = TimeSpan.FromSeconds(10), closeTimeout = TimeSpan.FromSeconds(0.75);

    Channel<string>? unsent;
    CancellationTokenSource? cancellation;

    /// <summary>Completes when the connection has ended. After <see cref="TextSocket.Dispose"/>, that takes less than a second.</summary>
    public Task Completion { get; private set; } = Task.CompletedTask;

    protected override void Begin()
    {
        var texts = unsent = Channel.CreateBounded<string>(MaxUnsent);
        var stop = cancellation = new CancellationTokenSource();
        Completion = Task.Run(() => Run(texts, stop.Token));
    }

    /// <summary>Queues a text to be sent. If the queue is full, the server is no longer reading, and the connection is cut.</summary>
    protected override void Transmit(string text)
    {
        if (!unsent!.Writer.TryWrite(text)) cancellation!.CancelAfter(0);
    }

    protected override void End()
    {
        unsent?.Writer.TryComplete();
        cancellation?.CancelAfter(closeTimeout);
    }

    async Task Run(Channel<string> texts, CancellationToken stop)
    {
        using var socket = new ClientWebSocket { Options = { Proxy = proxy, KeepAliveInterval = timeout, KeepAliveTimeout = timeout } };
        if (!await Open(socket, stop)) return;
        var sending = SendAll(socket, texts.Reader, stop);
        var (code, reason) = await ReceiveAll(socket, stop);
        texts.Writer.TryComplete();
        await Task.WhenAny(sending, Task.Delay(closeTimeout, CancellationToken.None));
        RaiseClosed(code, reason);
    }

    async Task<bool> Open(ClientWebSocket socket, CancellationToken stop)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(stop);
        limit.CancelAfter(timeout);
        try
        {
            await socket.ConnectAsync(new Uri(Address), limit.Token);
            RaiseOpened();
            return true;
        }
        catch (Exception error)
        {
            RaiseFailed(error.Message);
            return false;
        }
    }

    /// <summary>
    /// Sends all texts, followed by the closing handshake. If the connection simply broke, a server might drop what it hasn't read yet.
    /// </summary>
    static async Task SendAll(WebSocket socket, ChannelReader<string> texts, CancellationToken stop)
    {
        try
        {
            await foreach (string text in texts.ReadAllAsync(stop))
                await socket.SendAsync(Encoding.UTF8.GetBytes(text), WebSocketMessageType.Text, endOfMessage: true, stop);
            await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, stop);
        }
        catch (Exception) { socket.Abort(); } // the receiving side reports it
    }

    async Task<(CloseCode, string)> ReceiveAll(WebSocket socket, CancellationToken stop)
    {
        var text = new ArrayBufferWriter<byte>();
        try
        {
            while (text.WrittenCount <= LargestText)
            {
                var piece = await socket.ReceiveAsync(text.GetMemory(4096), stop);
                if (piece.MessageType == WebSocketMessageType.Close)
                    return ((CloseCode?)socket.CloseStatus ?? CloseCode.NoStatus, socket.CloseStatusDescription ?? "");
                text.Advance(piece.Count);
                if (!piece.EndOfMessage) continue;
                if (piece.MessageType == WebSocketMessageType.Text) RaiseReceived(Encoding.UTF8.GetString(text.WrittenSpan));
                text.ResetWrittenCount();
            }
            return (CloseCode.TooBig, "The server's text is too long");
        }
        catch (Exception error) { return (CloseCode.Abnormal, error.Message); }
    }
}
