using System.Net;
using System.Net.Sockets;
using System.Net.WebSockets;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.AspNetCore.WebSockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;
using BadHttpRequestException = Microsoft.AspNetCore.Http.BadHttpRequestException;

namespace Velkora.Backend;

/// <summary>
/// Makes the world available over HTTP and WebSocket. Uses Kestrel without a host, because a host would take over the signals
/// of the game that it runs in, and would let environment variables add more addresses.
/// </summary>
sealed class WebShell : IHttpApplication<HttpContext>, IDisposable
{
    const int MaxConnections = 4096;
    static readonly TimeSpan timeToStop = TimeSpan.FromSeconds(2);

    readonly WorldThread world;
    readonly KestrelServer kestrel;
    readonly WebSocketMiddleware sockets;
    readonly CancellationTokenSource stopping = new();

    public WebShell(Socket listener, WorldThread world, int maxSockets)
    {
        this.world = world;
        var options = new KestrelServerOptions { AddServerHeader = false };
        options.Limits.MaxRequestBodySize = World.LargestBody;
        options.Limits.MaxConcurrentConnections = MaxConnections;
        options.Limits.MaxConcurrentUpgradedConnections = maxSockets;
        options.Listen((IPEndPoint)listener.LocalEndPoint!, listen => listen.Protocols = HttpProtocols.Http1);
        var transport = new SocketTransportOptions { CreateBoundListenSocket = _ => listener };
        var silent = NullLoggerFactory.Instance;
        kestrel = new(Options.Create(options), new SocketTransportFactory(Options.Create(transport), silent), silent);
        sockets = new(Serve, Options.Create(new WebSocketOptions()), silent);
    }

    public Task Start() => kestrel.StartAsync(this, CancellationToken.None);

    public void Dispose()
    {
        stopping.Cancel();
        using var limit = new CancellationTokenSource(timeToStop);
        kestrel.StopAsync(limit.Token).Wait();
        kestrel.Dispose();
    }

    public HttpContext CreateContext(IFeatureCollection features) => new DefaultHttpContext(features);

    public Task ProcessRequestAsync(HttpContext context) => sockets.Invoke(context);

    /// <summary>Logs errors, except for those that clients cause, such as disconnecting halfway or sending too much.</summary>
    public void DisposeContext(HttpContext context, Exception? error)
    {
        if (error is not (null or BadHttpRequestException or IOException or OperationCanceledException)) world.Log.Exception(error);
    }

    async Task Serve(HttpContext context)
    {
        var request = context.Request;
        if (IsFromAWebPage(request)) context.Response.StatusCode = StatusCodes.Status403Forbidden;
        else if (request.Path == Paths.Socket && context.WebSockets.IsWebSocketRequest)
        {
            if (await Accept(context) is not { } socket) return;
            using var link = new SocketLink(socket, world);
            await link.Run(stopping.Token);
        }
        else if (await Read(request) is { } call) await Write(context.Response, await world.Ask(world => world.Answer(call)));
        else context.Response.StatusCode = StatusCodes.Status400BadRequest;
    }

    /// <summary>Accepts a socket. Returns null if too many are open.</summary>
    async Task<WebSocket?> Accept(HttpContext context)
    {
        try { return await context.WebSockets.AcceptWebSocketAsync(); }
        catch (InvalidOperationException error)
        {
            world.Log.Error($"A connection was refused. {error.Message}");
            context.Response.StatusCode = StatusCodes.Status503ServiceUnavailable;
            return null;
        }
    }

    /// <summary>
    /// Whether a request comes from a web page. Any page in the user's browser can reach the port, even through a domain name
    /// that points to this machine.
    /// </summary>
    static bool IsFromAWebPage(HttpRequest request) =>
        request.Headers.ContainsKey("Origin") || request.Headers.Host.ToString().Split(':')[0] is not ("127.0.0.1" or "localhost");

    static async Task<HttpCall?> Read(HttpRequest request)
    {
        bool isPost = HttpMethods.IsPost(request.Method);
        string address = $"http://{request.Headers.Host}{request.Path}";
        if (!(isPost || HttpMethods.IsGet(request.Method)) || !Uri.TryCreate(address, UriKind.Absolute, out _)) return null;
        using var body = new MemoryStream();
        await request.Body.CopyToAsync(body);
        (string, string)[] headers = [.. request.Headers.Select(header => (header.Key, header.Value.ToString()))];
        return new(address, text: null, timeout: 0, headers) { Body = isPost ? body.ToArray() : null };
    }

    static async Task Write(HttpResponse response, HttpResult answer)
    {
        response.StatusCode = answer.Status;
        foreach (var (name, value) in answer.Headers) response.Headers[name] = value;
        response.ContentLength = answer.Bytes.Length;
        await response.Body.WriteAsync(answer.Bytes);
    }
}
