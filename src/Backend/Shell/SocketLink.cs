using System.Buffers;
using System.Net.WebSockets;
using System.Text;
using System.Threading.Channels;

namespace Velkora.Backend;

/// <summary>
/// Passes frames between a socket and its session. Idle sockets aren't closed, because a minimised game doesn't send pings.
/// </summary>
sealed class SocketLink(WebSocket socket, WorldThread world) : IDisposable
{
    const int ReadStep = 4096, MaxUnsent = 4 * World.LargestFrame;
    static readonly TimeSpan timeToClose = TimeSpan.FromSeconds(1);

    readonly Channel<string> outbox = Channel.CreateUnbounded<string>(new() { SingleReader = true });
    readonly CancellationTokenSource cutOff = new();
    int unsent;

    /// <summary>
    /// Serves the socket until it closes. Each frame is only read once the previous one has been served, so that nobody can
    /// flood the world's queue.
    /// </summary>
    public async Task Run(CancellationToken stopping)
    {
        using var stop = stopping.Register(Close);
        var session = await world.Ask(world => world.Open(Queue, Close));
        var sending = SendAll();
        try
        {
            while (await Receive() is { } frame) await world.Do(world => world.Handle(session, frame));
        }
        catch (Exception error) when (IsDisconnect(error)) { }
        finally
        {
            await world.Do(world => world.Close(session));
            Close();
            await sending;
        }
    }

    public void Dispose()
    {
        socket.Dispose();
        cutOff.Dispose();
    }

    /// <summary>Returns the next frame, or null at the end of the connection and for anything that can't be a valid frame.</summary>
    async Task<string?> Receive()
    {
        var bytes = new ArrayBufferWriter<byte>();
        while (true)
        {
            var part = await socket.ReceiveAsync(bytes.GetMemory(ReadStep), cutOff.Token);
            bytes.Advance(part.Count);
            if (part.MessageType != WebSocketMessageType.Text || bytes.WrittenCount > World.LargestFrame) return null;
            if (part.EndOfMessage) return Encoding.UTF8.GetString(bytes.WrittenSpan);
        }
    }

    /// <summary>Queues a frame to be sent. Clients that don't read their frames are disconnected.</summary>
    void Queue(string frame)
    {
        if (Interlocked.Add(ref unsent, frame.Length) <= MaxUnsent) outbox.Writer.TryWrite(frame);
        else Close();
    }

    async Task SendAll()
    {
        try
        {
            await foreach (string frame in outbox.Reader.ReadAllAsync())
            {
                await socket.SendAsync(Encoding.UTF8.GetBytes(frame), WebSocketMessageType.Text, endOfMessage: true, cutOff.Token);
                Interlocked.Add(ref unsent, -frame.Length);
            }
            await socket.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, cutOff.Token);
        }
        catch (Exception error) when (IsDisconnect(error)) { }
    }

    /// <summary>Closes the socket. Queued frames are still sent, and the client then has a moment to send its own and to close.</summary>
    void Close()
    {
        if (outbox.Writer.TryComplete()) cutOff.CancelAfter(timeToClose);
    }

    static bool IsDisconnect(Exception error) =>
        error is WebSocketException or IOException or OperationCanceledException or ObjectDisposedException;
}
