using Velkora.Backend;

namespace Velkora;

/// <summary>
/// The backend that the game uses: the one that --server names, or else a built-in one. The game can also do without any.
/// </summary>
sealed class BackendInUse : IDisposable
{
    readonly Log log = Terminal.Log();
    readonly Server? own;

    /// <summary>Must be called before the invariant culture is set, which hides the machine's country.</summary>
    public BackendInUse(Options options)
    {
        if (options.Server != null)
        {
            Location = new(options.Server, IsBuiltIn: false);
            return;
        }
        var world = new WorldOptions
        {
            Folder = options.Level == null ? Path.Combine(options.DataFolder, DataFolder.Backend) : null,
            Country = Countries.OfThisMachine(),
            Log = log,
            Seed = (ulong)Random.Shared.NextInt64(),
        };
        try
        {
            own = new(new SystemClock(), world);
            Location = new(own.Address, IsBuiltIn: true);
        }
        catch (IOException error) { LogFailure(error); }
    }

    public ServerLocation? Location { get; }

    /// <summary>
    /// Starts the built-in backend without waiting for it. Anything that the game requests until it is ready waits at the port.
    /// </summary>
    public void Start()
    {
        if (Location != null) log.Info($"The backend is at {Location.Address}");
        own?.Start().ContinueWith(start => LogFailure(start.Exception!.GetBaseException()), TaskContinuationOptions.OnlyOnFaulted);
    }

    public void Dispose() => own?.Dispose();

    void LogFailure(Exception reason) => log.Error($"The game continues without its backend. {reason.Message}");
}
