using System.Diagnostics;
using System.Net.WebSockets;
using Velkora.Protocol;
using static Velkora.Bench.Figures;

namespace Velkora.Bench;

/// <summary>How long a crowd of players waits for the backend, running by itself.</summary>
static class BackendCosts
{
    const int Sockets = 1000, WarmUpSeconds = 3, Seconds = 15;

    static readonly HttpClient http = new(new SocketsHttpHandler { UseProxy = false });
    static readonly byte[] save = Json.Bytes(new SaveGameReq(string.Concat(Enumerable.Repeat("\"field\":12345,", 150))));
    static readonly byte[] leaderboard = Json.Bytes(new ReadLeaderboardReq(""));

    public static void Measure()
    {
        double[] waits = Crowd().GetAwaiter().GetResult();
        Show("backend, 1,000 sockets", $"{waits.Length} requests: half in {Share(0.5, waits):0.0} ms, 99 % in {Share(0.99, waits):0.0} ms");
    }

    static async Task<double[]> Crowd()
    {
        var data = Directory.CreateTempSubdirectory();
        using var backend = Start.Launch("Velkora.Backend.dll", ["--port", "0", "--data", data.FullName]);
        using var patience = new CancellationTokenSource(TimeSpan.FromMinutes(2));
        try
        {
            var address = new Uri(backend.StandardOutput.ReadLine()!.Split(' ')[^1]);
            var sockets = new List<WebSocket>();
            while (sockets.Count < Sockets) sockets.Add(await LogIn(address, sockets.Count, patience.Token));
            var clock = Stopwatch.StartNew();
            var waits = await Task.WhenAll(sockets.Select((socket, number) => KeepAsking(socket, number, clock, patience.Token)));
            return [.. waits.SelectMany(ofOne => ofOne.Skip(WarmUpSeconds))];
        }
        finally
        {
            backend.Kill();
            backend.WaitForExit();
            data.Delete(recursive: true);
        }
    }

    static async Task<WebSocket> LogIn(Uri address, int number, CancellationToken patience)
    {
        var request = new QuickPlayRequest($"{Guid.NewGuid()}", default);
        using var answer = await http.PostAsync(new Uri(address, Paths.Api), new StringContent(request.ToJson()), patience);
        var account = ((SignInResponse)request.ReadReply(await answer.Content.ReadAsStringAsync(patience))).data!;
        var socket = new ClientWebSocket();
        await socket.ConnectAsync(new(account.wsUrls[0]), http, patience);
        await Ask(socket, Json.Bytes(new LoginReq(account.id, "", 0, account.token, "")), new byte[256], patience);
        await Ask(socket, Json.Bytes(new PushProfileReq(0, 1 + number % 300, 0)), new byte[256], patience);
        return socket;
    }

    /// <summary>One request a second. A wait counts from when its request was due, so a backend that falls behind shows.</summary>
    static async Task<List<double>> KeepAsking(WebSocket socket, int number, Stopwatch clock, CancellationToken patience)
    {
        var (waits, buffer) = (new List<double>(), new byte[32 << 10]);
        for (int second = 0; second < WarmUpSeconds + Seconds; second++)
        {
            var due = TimeSpan.FromSeconds(second + number / (double)Sockets);
            var rest = due - clock.Elapsed;
            if (rest > TimeSpan.Zero) await Task.Delay(rest, patience);
            if (clock.Elapsed < due) due = clock.Elapsed;
            await Ask(socket, (second + number) % 10 == 0 ? leaderboard : save, buffer, patience);
            waits.Add((clock.Elapsed - due).TotalMilliseconds);
        }
        socket.Dispose();
        return waits;
    }

    static async Task Ask(WebSocket socket, byte[] frame, Memory<byte> buffer, CancellationToken patience)
    {
        await socket.SendAsync(frame, WebSocketMessageType.Text, endOfMessage: true, patience);
        int length = 0;
        ValueWebSocketReceiveResult part;
        do
        {
            part = await socket.ReceiveAsync(buffer[length..], patience);
            length += part.Count;
        }
        while (!part.EndOfMessage);
        if (buffer.Span[..length].IndexOf("\"s\":0,\"t\""u8) < 0) throw new InvalidOperationException("The backend has refused a request.");
    }
}
