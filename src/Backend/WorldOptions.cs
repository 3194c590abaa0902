namespace Velkora.Backend;

/// <summary>What a world needs to know of the outside, apart from the time.</summary>
public sealed record WorldOptions
{
    /// <summary>Where its file lies: a folder of the backend alone. Without one all is forgotten at the end.</summary>
    public string? Folder { get; init; }

    /// <summary>Where every caller lives, since all of them are on this machine.</summary>
    public string Country { get; init; } = Countries.Fallback;

    public Log Log { get; init; } = new();

    /// <summary>So many may be open at once.</summary>
    public int MaxSockets { get; init; } = 4096;

    public ulong Seed { get; init; } = 1;
}
