namespace Velkora.Engine.Hosting;

/// <summary>What a runtime needs to know of the world outside.</summary>
public sealed record RuntimeOptions
{
    public required IDeviceClock Device { get; init; }

    /// <summary>Where sounds are heard. Without it they are only kept account of.</summary>
    public AudioMixer? Audio { get; init; }

    public ContentFiles Content { get; init; } = new(ContentFiles.DefaultFolder);

    /// <summary>Where the player's data lies: a folder of the game alone. Without one it is forgotten at the end.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Without one, no server ever answers.</summary>
    public Http? Http { get; init; }

    /// <summary>Does all work on the game's own thread, so that every run takes the same course.</summary>
    public bool IsSingleThreaded { get; init; }

    /// <summary>The language that the device is set to, such as "de-CH".</summary>
    public string Language { get; init; } = "en";

    /// <summary>Listen to it first, to hear also what the start itself reports.</summary>
    public Log Log { get; init; } = new();

    public ulong Seed { get; init; } = 1;
}
