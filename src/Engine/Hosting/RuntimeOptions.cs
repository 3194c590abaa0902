namespace Velkora.Engine.Hosting;

/// <summary>What a runtime needs from the outside world.</summary>
public sealed record RuntimeOptions
{
    public required IDeviceClock Device { get; init; }

    /// <summary>Plays the sounds. If null, they are only recorded.</summary>
    public AudioMixer? Audio { get; init; }

    public ContentFiles Content { get; init; } = new(ContentFiles.DefaultFolder);

    /// <summary>The folder for the player's data, which nothing else may use. If null, the data is lost when the game ends.</summary>
    public string? DataFolder { get; init; }

    /// <summary>Sends the game's requests. If null, a <see cref="ScriptedHttp"/> simulates the servers.</summary>
    public Http? Http { get; init; }

    /// <summary>Whether all work is done on the game's own thread, so that runs are reproducible.</summary>
    public bool IsSingleThreaded { get; init; }

    /// <summary>The device's language, such as "de-CH".</summary>
    public string Language { get; init; } = "en";

    /// <summary>Subscribe to it before creating the runtime, to receive what is logged during the start as well.</summary>
    public Log Log { get; init; } = new();

    public ulong Seed { get; init; } = 1;
}
