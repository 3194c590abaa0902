using System.Diagnostics;
using System.Net.WebSockets;
using Velkora.Protocol;
using static Velkora.Bench.Figures;

namespace Velkora.Bench;

/// <summary>Measures how long a crowd of players waits for a standalone backend.</summary>
static class BackendCosts
{
    const int WarmUpSeconds = 3, Seconds = 15;

    static readonly byte[] save = Json.Bytes(new SaveGameReq(string.Concat(Enumerable.Repeat("\"field\":12345,", 150))));
    static readonly byte[] leaderboard = Json.Bytes(new ReadLeaderboardReq(""));

    public static void Measure()
    {
        double[] waits = Crowd.Gather(AskTogether);
        Show("backend, 1,000 sockets", $"{waits.Length} requests: "
            + $"half in {Percentile(0.5, waits):0.0} ms, 99 % in {Percentile(0.99, waits):0.0} ms");
    }

    static async Task<double[]> AskTogether(List<WebSocket> sockets, CancellationToken cancel)
    {
        var clock = Stopwatch.StartNew();
        var waits = await Task.WhenAll(sockets.Select((socket, number) => KeepAsking(socket, number, clock, cancel)));
        return [.. waits.SelectMany(ofOne => ofOne.Skip(WarmUpSeconds))];
    }

    /// <summary>
    /// Sends one request a second. Each wait counts from when the request was due, so a backend that falls behind shows up in the
    /// figures.
    /// </summary>
    static async Task<List<double>> KeepAsking(WebSocket socket, int number, Stopwatch clock, CancellationToken cancel)
    {
        var (waits, buffer) = (new List<double>(), new byte[32 << 10]);
        for (int second = 0; second < WarmUpSeconds + Seconds; second++)
        {
            var due = TimeSpan.FromSeconds(second + number / (double)Crowd.Size);
            var rest = due - clock.Elapsed;
            if (rest > TimeSpan.Zero) await Task.Delay(rest, cancel);
            if (clock.Elapsed < due) due = clock.Elapsed;
            await Crowd.Ask(socket, (second + number) % 10 == 0 ? leaderboard : save, buffer, cancel);
            waits.Add((clock.Elapsed - due).TotalMilliseconds);
        }
        return waits;
    }
}
