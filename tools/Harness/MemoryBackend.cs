using Velkora.Backend;

namespace Velkora.Harness;

/// <summary>
/// The real backend without a network, for headless games. It answers in the next frame, and uses the clock of the last host that
/// it was told to serve. Several games can share one.
/// </summary>
/// <param name="address">The address, as with --server. Without one, this is the built-in backend.</param>
public sealed class MemoryBackend(string? address = null) : IDisposable, IDeviceClock
{
    HeadlessHost host = null!;
    World? world;

    /// <summary>The backend's data and rules, which tests can inspect and make misbehave. Created when it is first needed.</summary>
    public World World => world ??= new(this, new() { Log = LogOfHost() });

    public bool IsRunning { get; private set; } = true;

    DateTime IDeviceClock.UtcNow => host.Device.UtcNow;
    TimeSpan IDeviceClock.UtcOffset => host.Device.UtcOffset;
    TimeSpan IDeviceClock.Uptime => host.Device.Uptime;

    /// <summary>Makes this backend the server of a host's game.</summary>
    public void Serve(HeadlessHost host)
    {
        this.host = host;
        if (address != null) host.Http.Server = new(new(address), IsBuiltIn: false);
        host.Http.Answer = call => IsRunning ? World.Answer(call) : new(new HttpRequestException($"Nobody answers at {call.Address}"));
        host.Http.Accept = socket => IsRunning ? new Link(World, socket) : null;
    }

    /// <summary>Takes the backend offline until it is started again. It keeps all its data.</summary>
    public void Stop()
    {
        IsRunning = false;
        world?.Switches.DropSockets();
    }

    public void Start() => IsRunning = true;

    /// <summary>Forgets everything, as if the backend's file had been deleted.</summary>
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
        readonly Session session = world.Open(socket.SendToGame, () => socket.Drop());

        public void OnReceived(string text) => world.Handle(session, text);
        public void OnClosed() => world.Close(session);
    }
}
