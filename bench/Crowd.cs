using System.Net.WebSockets;
using Velkora.Protocol;

namespace Velkora.Bench;

/// <summary>A thousand players, each logged in over a socket of their own to a standalone backend on this machine.</summary>
static class Crowd
{
    public const int Size = 1000;

    static readonly HttpClient http = new(new SocketsHttpHandler { UseProxy = false });

    /// <summary>Starts a backend, logs everybody in, runs the work and cleans up. Gives up after two minutes.</summary>
    public static T Gather<T>(Func<List<WebSocket>, CancellationToken, Task<T>> work)
    {
        var data = Directory.CreateTempSubdirectory();
        var sockets = new List<WebSocket>();
        using var backend = Start.Launch("Velkora.Backend.dll", ["--port", "0", "--data", data.FullName]);
        using var cancel = new CancellationTokenSource(TimeSpan.FromMinutes(2));
        try
        {
            var address = new Uri(backend.StandardOutput.ReadLine()!.Split(' ')[^1]);
            while (sockets.Count < Size) sockets.Add(LogIn(address, sockets.Count, cancel.Token).GetAwaiter().GetResult());
            return work(sockets, cancel.Token).GetAwaiter().GetResult();
        }
        finally
        {
            sockets.ForEach(socket => socket.Dispose());
            backend.Kill();
            backend.WaitForExit();
            data.Delete(recursive: true);
        }
    }

    public static async Task Ask(WebSocket socket, byte[] frame, Memory<byte> buffer, CancellationToken cancel)
    {
        await socket.SendAsync(frame, WebSocketMessageType.Text, endOfMessage: true, cancel);
        await Receive(socket, buffer, cancel);
    }

    /// <summary>Returns the next message, and throws if it is a refusal.</summary>
    public static async Task<Memory<byte>> Receive(WebSocket socket, Memory<byte> buffer, CancellationToken cancel)
    {
        int length = 0;
        ValueWebSocketReceiveResult part;
        do
        {
            part = await socket.ReceiveAsync(buffer[length..], cancel);
            length += part.Count;
        }
        while (!part.EndOfMessage);
        if (buffer.Span[..length].IndexOf("\"s\":0,\"t\""u8) < 0) throw new InvalidOperationException("The backend has refused a request.");
        return buffer[..length];
    }

    static async Task<WebSocket> LogIn(Uri address, int number, CancellationToken cancel)
    {
        var request = new QuickPlayRequest($"{Guid.NewGuid()}", default);
        using var answer = await http.PostAsync(new Uri(address, Paths.Api), new StringContent(request.ToJson()), cancel);
        var account = ((SignInResponse)request.ReadReply(await answer.Content.ReadAsStringAsync(cancel))).data!;
        var socket = new ClientWebSocket();
        await socket.ConnectAsync(new(account.wsUrls[0]), http, cancel);
        await Ask(socket, Json.Bytes(new LoginReq(account.id, "", 0, account.token, "")), new byte[256], cancel);
        await Ask(socket, Json.Bytes(new PushProfileReq(0, 1 + number % 300, 0)), new byte[256], cancel);
        return socket;
    }
}
