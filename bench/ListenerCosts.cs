using System.Diagnostics;
using System.Net.WebSockets;
using System.Text;
using Velkora.Protocol;
using static Velkora.Bench.Figures;

namespace Velkora.Bench;

/// <summary>Measures how long a message in the world chat takes from its sender to the last of a crowd of listeners.</summary>
static class ListenerCosts
{
    const int WorldChannel = 0, Messages = 50;

    public static void Measure()
    {
        var waits = Crowd.Gather(Talk);
        Show("chat, 1,000 listeners", $"{Messages} messages: half in {Percentile(0.5, waits):0.0} ms, the slowest in {waits.Max():0.0} ms");
    }

    /// <summary>Sends each message from a different player, since nobody may send more than one a second.</summary>
    static async Task<List<double>> Talk(List<WebSocket> sockets, CancellationToken cancel)
    {
        var listeners = sockets.ConvertAll(socket => (Socket: socket, Buffer: new byte[8 << 10]));
        foreach (var (socket, buffer) in listeners) await Crowd.Ask(socket, Json.Bytes(new SubcribeChatReq(WorldChannel)), buffer, cancel);

        var waits = new List<double>();
        foreach (var (number, speaker) in sockets.Take(Messages).Index())
        {
            string words = $"This is message {number}, as long as most messages.";
            var hearing = listeners.ConvertAll(ear => WaitForMessage(ear.Socket, Encoding.UTF8.GetBytes(words), ear.Buffer, cancel));
            var clock = Stopwatch.StartNew();
            await speaker.SendAsync(Json.Bytes(new ChatReq(WorldChannel, words)), WebSocketMessageType.Text, endOfMessage: true, cancel);
            await Task.WhenAll(hearing);
            waits.Add(clock.Elapsed.TotalMilliseconds);
        }
        return waits;
    }

    static async Task WaitForMessage(WebSocket socket, byte[] words, byte[] buffer, CancellationToken cancel)
    {
        while ((await Crowd.Receive(socket, buffer, cancel)).Span.IndexOf(words) < 0) { }
    }
}
