using System.Net.NetworkInformation;

namespace Velkora.Engine.Net;

/// <summary>Sends requests to real servers, over whatever network the device has.</summary>
public sealed class NetworkHttp : Http
{
    const int LargestAnswer = 32 << 20, NetworkCheckMilliseconds = 5000;

    static readonly NonLoopbackProxy proxy = new();

    readonly HttpClient client = new(new SocketsHttpHandler { Proxy = proxy })
    {
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = LargestAnswer,
    };
    readonly List<NetworkSocket> sockets = [];
    volatile bool hasNetwork = true;
    long nextCheck;

    /// <summary>Whether the game's own server runs on this machine, and so needs no network.</summary>
    public bool HasLocalServer => Server is { Address.IsLoopback: true };

    /// <summary>
    /// Whether there may be a server to reach. Checking the network is slow, so it is done now and then, on another thread.
    /// </summary>
    public override bool IsReachable
    {
        get
        {
            long now = Environment.TickCount64;
            if (now >= nextCheck)
            {
                nextCheck = now + NetworkCheckMilliseconds;
                Task.Run(() => hasNetwork = NetworkInterface.GetIsNetworkAvailable());
            }
            return hasNetwork || HasLocalServer;
        }
    }

    public override TextSocket Socket(string address)
    {
        sockets.Add(new NetworkSocket(address, proxy));
        return sockets[^1];
    }

    /// <summary>Waits until the servers have received everything sent over the sockets, but for less than a second.</summary>
    public override void Dispose()
    {
        foreach (var socket in sockets) socket.Dispose();
        Task.WaitAll(sockets.Select(socket => socket.Completion));
        client.Dispose();
    }

    protected override void Send(HttpCall call)
    {
        var mainThread = Runtime.Current.MainThread;
        Task.Run(async () =>
        {
            var answer = await Ask(call);
            mainThread.Post(() => call.Complete(answer));
        });
    }

    protected override HttpResult SendAndWait(HttpCall call, CancellationToken cancel)
    {
        try { return Task.Run(() => Ask(call, cancel)).WaitAsync(cancel).GetAwaiter().GetResult(); }
        catch (OperationCanceledException error) { return new(error); }
    }

    async Task<HttpResult> Ask(HttpCall call, CancellationToken cancel = default)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(cancel);
        limit.CancelAfter(TimeSpan.FromSeconds(call.Timeout));
        try
        {
            using var message = Message(call);
            using var reply = await client.SendAsync(message, limit.Token);
            return new((int)reply.StatusCode, await reply.Content.ReadAsByteArrayAsync(limit.Token),
                [.. reply.Headers.Concat(reply.Content.Headers).Select(header => (header.Key, string.Join(", ", header.Value)))]);
        }
        catch (OperationCanceledException) { return new(new TimeoutException($"No answer within {call.Timeout} seconds")); }
        catch (Exception error) { return new(error); }
    }

    static HttpRequestMessage Message(HttpCall call)
    {
        var message = new HttpRequestMessage(call.Body == null ? HttpMethod.Get : HttpMethod.Post, call.Address);
        if (call.Body != null) message.Content = new ByteArrayContent(call.Body);
        if (call.IsText) message.Content!.Headers.ContentType = new("application/json");
        foreach (var (name, value) in call.Headers)
        {
            if (message.Headers.TryAddWithoutValidation(name, value) || message.Content == null) continue;
            message.Content.Headers.Remove(name);
            message.Content.Headers.TryAddWithoutValidation(name, value);
        }
        return message;
    }
}
