namespace Velkora.Backend;

/// <summary>The settings of a world.</summary>
public sealed record WorldOptions
{
    /// <summary>The folder for its database, which only the backend should use. Without one, everything is lost at the end.</summary>
    public string? Folder { get; init; }

    /// <summary>The country of every caller, since they are all on this machine.</summary>
    public string Country { get; init; } = Countries.Fallback;

    public Log Log { get; init; } = new();

    /// <summary>The maximum number of sockets that can be open at once.</summary>
    public int MaxSockets { get; init; } = 4096;

    public ulong Seed { get; init; } = 1;
}
