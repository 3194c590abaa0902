using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using System.Security.Cryptography;
using System.Text;

namespace Velkora.Engine.Tests.Net;

public sealed class SocketTests : IDisposable
{
    readonly TcpListener listener = new(IPAddress.Loopback, 0);
    readonly Runtime runtime = new(new RuntimeOptions { Device = new ManualClock(), Http = new NetworkHttp() });
    readonly List<string> heard = [];
    readonly TextSocket socket;

    public SocketTests()
    {
        listener.Start();
        socket = runtime.Http.Socket($"ws://{listener.LocalEndpoint}/");
        socket.Opened.Add(() => heard.Add("opened"));
        socket.Received.Add(heard.Add);
        socket.Closed.Add((code, _) => heard.Add($"{code}"));
        socket.Failed.Add(_ => heard.Add("failed"));
    }

    public void Dispose()
    {
        listener.Dispose();
        runtime.Dispose();
    }

    [Fact]
    public void Only_complete_messages_arrive_and_a_socket_can_reconnect_however_it_was_closed()
    {
        using (var line = Connect())
        {
            line.Write([0x01, 1, .. "a"u8, 0x80, 2, .. "ä"u8]); // a text in two pieces
            line.Write([0x81, 100, .. "half of it"u8]);
        }
        Until(() => socket.State == SocketState.Closed);

        using (var line = Connect())
        {
            line.Write([0x88, 2, 1001 >> 8, 1001 & 255]);
            Until(() => socket.State == SocketState.Closed);
        }

        listener.Stop();
        socket.Connect();
        Until(() => socket.State == SocketState.Closed);
        Assert.Equal(["opened", "aä", "Abnormal", "opened", "Away", "failed"], heard);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Quitting_sends_all_pending_messages_and_then_the_closing_handshake_answered_or_not(bool answers)
    {
        using var server = WebSocket.CreateFromStream(Connect(), new() { IsServer = true });
        string[] saves = [.. Enumerable.Range(0, 200).Select(number => $"save {number}")];
        foreach (string save in saves) socket.Send(save);
        var reading = Task.Run(async () =>
        {
            var texts = new List<string>();
            byte[] bytes = new byte[100];
            while (await server.ReceiveAsync(bytes, default) is { CloseStatus: null } text)
                texts.Add(Encoding.UTF8.GetString(bytes, 0, text.Count));
            if (answers) await server.CloseOutputAsync(WebSocketCloseStatus.NormalClosure, null, default);
            return texts;
        });

        runtime.Http.Dispose();
        Assert.Equal(saves, await reading);
        Assert.Equal(WebSocketCloseStatus.NormalClosure, server.CloseStatus);
    }

    /// <summary>Opens the socket, and returns the server's end of it.</summary>
    NetworkStream Connect()
    {
        socket.Connect();
        var line = new NetworkStream(listener.AcceptSocket(), ownsSocket: true);
        var request = new StreamReader(line);
        string key = "";
        while (request.ReadLine() is { Length: > 0 } header)
            if (header.Split(": ") is ["Sec-WebSocket-Key", var value]) key = value;
        string proof = Convert.ToBase64String(SHA1.HashData(Encoding.ASCII.GetBytes(key + "258EAFA5-E914-47DA-95CA-C5AB0DC85B11")));
        line.Write(Encoding.ASCII.GetBytes(
            $"HTTP/1.1 101 Switching Protocols\r\nUpgrade: websocket\r\nConnection: Upgrade\r\nSec-WebSocket-Accept: {proof}\r\n\r\n"));
        Until(() => socket.State == SocketState.Open);
        return line;
    }

    void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        runtime.RunFrame(0);
        return condition();
    }, TimeSpan.FromSeconds(30)));
}
