using System.Net;
using System.Net.Sockets;

namespace Velkora.Backend;

/// <summary>
/// Runs a world on a port of this machine. The constructor only reserves the port, so that the address is known immediately.
/// Connections made before the server has started wait in the port's queue.
/// </summary>
public sealed class Server : IDisposable
{
    readonly Socket listener = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
    readonly WorldThread world;
    readonly WorldOptions options;
    Task<WebShell>? shell;

    /// <param name="port">The port, or 0 for any free one. If it can't be used, an <see cref="IOException"/> is thrown.</param>
    public Server(IDeviceClock clock, WorldOptions options, int port = 0)
    {
        try
        {
            listener.Bind(new IPEndPoint(IPAddress.Loopback, port));
            listener.Listen();
        }
        catch (SocketException error)
        {
            listener.Dispose();
            throw new IOException($"Port {port} can't be used: {error.Message}", error);
        }
        this.options = options;
        Address = new($"http://{listener.LocalEndPoint}/");
        world = new(() => new World(clock, options), options.Log);
    }

    public Uri Address { get; }

    /// <summary>Starts the server without blocking. If that fails, the task contains the reason, and connections are refused.</summary>
    public Task Start() => shell ??= Task.Run(async () =>
    {
        try
        {
            var opened = world.Start();
            var web = new WebShell(listener, world, options.MaxSockets);
            await opened;
            await web.Start();
            return web;
        }
        catch
        {
            listener.Dispose();
            throw;
        }
    });

    /// <summary>Runs a function between two requests, to inspect the running world or to set its switches.</summary>
    public Task<T> Ask<T>(Func<World, T> question) => world.Ask(question);

    /// <summary>Closes every socket with a handshake, and serves what arrives until then.</summary>
    public void Dispose()
    {
        if (shell != null) Task.WaitAny(shell);
        if (shell is { IsCompletedSuccessfully: true }) shell.Result.Dispose();
        listener.Dispose();
        world.Dispose();
    }
}
