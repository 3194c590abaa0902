namespace Velkora.Engine.Hosting;

/// <summary>What a runtime needs to know of the world outside.</summary>
public sealed record RuntimeOptions
{
    public required IDeviceClock Device { get; init; }
    public ulong Seed { get; init; } = 1;
}
