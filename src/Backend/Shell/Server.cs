using System.Net;
using System.Net.Sockets;

namespace Velkora.Backend;

/// <summary>
/// A world on a port of this machine. Making it only takes the port, so that its address is known at once: whoever calls
/// before it has started waits in the port's queue.
/// </summary>
public sealed class Server : IDisposable
{
    readonly Socket listener = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp);
    readonly WorldThread world;
    readonly WorldOptions options;
    Task<WebShell>? shell;

    /// <param name="port">0 takes a free one. Throws an <see cref="IOException"/> when it can't be had.</param>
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
            throw new IOException($"The port {port} can't be used: {error.Message}", error);
        }
        this.options = options;
        Address = new($"http://{listener.LocalEndPoint}/");
        world = new(() => new World(clock, options), options.Log);
    }

    public Uri Address { get; }

    /// <summary>Returns at once. Where the start fails, the task says why, and callers are turned away.</summary>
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

    /// <summary>Looks into the running world, or sets its switches, between two requests.</summary>
    public Task<T> Ask<T>(Func<World, T> question) => world.Ask(question);

    /// <summary>Ends every socket by its handshake, and serves what arrives until then.</summary>
    public void Dispose()
    {
        if (shell != null) Task.WaitAny(shell);
        if (shell is { IsCompletedSuccessfully: true }) shell.Result.Dispose();
        listener.Dispose();
        world.Dispose();
    }
}
