using Velkora.Backend;

namespace Velkora.Harness;

/// <summary>
/// The real backend without a network, for games without a window. It answers in the next frame, and goes by the clock of the
/// host that it has last begun to serve. Several games can play against one.
/// </summary>
/// <param name="address">As with --server. Without one, it is the built-in backend.</param>
public sealed class MemoryBackend(string? address = null) : IDisposable, IDeviceClock
{
    HeadlessHost host = null!;
    World? world;

    /// <summary>To look into, and to make misbehave. It begins when it is first needed.</summary>
    public World World => world ??= new(this, new() { Log = LogOfHost() });

    public bool IsRunning { get; private set; } = true;

    DateTime IDeviceClock.UtcNow => host.Device.UtcNow;
    TimeSpan IDeviceClock.UtcOffset => host.Device.UtcOffset;
    TimeSpan IDeviceClock.Uptime => host.Device.Uptime;

    /// <summary>Becomes the server of this host's game.</summary>
    public void Serve(HeadlessHost host)
    {
        this.host = host;
        if (address != null) host.Http.Server = new(new(address), IsBuiltIn: false);
        host.Http.Answer = call => IsRunning ? World.Answer(call) : new(new HttpRequestException($"Nobody answers at {call.Address}"));
        host.Http.Accept = socket => IsRunning ? new Link(World, socket) : null;
    }

    /// <summary>Goes away, with all that it knows, until it is started again.</summary>
    public void Stop()
    {
        IsRunning = false;
        world?.Switches.DropSockets();
    }

    public void Start() => IsRunning = true;

    /// <summary>Forgets all, as when its file is deleted.</summary>
    public void Dispose()
    {
        world?.Switches.DropSockets();
        world?.Dispose();
        world = null;
    }

    Log LogOfHost()
    {
        var log = new Log();
        log.Written += line => host.Runtime.Log.Warning($"Backend: {line.Text}", line.Error);
        return log;
    }

    sealed class Link(World world, ScriptedSocket socket) : ScriptedSocket.IServerEnd
    {
        readonly Session session = world.Open(socket.Say, () => socket.Drop());

        public void Hear(string text) => world.Handle(session, text);
        public void Leave() => world.Close(session);
    }
}
