namespace Velkora.Engine.Hosting;

/// <summary>What a runtime needs to know of the world outside.</summary>
public sealed record RuntimeOptions
{
    public required IDeviceClock Device { get; init; }

    /// <summary>Where sounds are heard. Without it they are only kept account of.</summary>
    public AudioMixer? Audio { get; init; }

    public ContentFiles Content { get; init; } = new(ContentFiles.Beside);
    public ulong Seed { get; init; } = 1;
    public ITextInput? TextInput { get; init; }
}
