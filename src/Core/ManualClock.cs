namespace Velkora.Core;

/// <summary>A device clock that moves only when told to.</summary>
public sealed class ManualClock : IDeviceClock
{
    public DateTime UtcNow { get; set; } = new(2026, 1, 1, 12, 0, 0, DateTimeKind.Utc);
    public TimeSpan UtcOffset { get; set; }
    public TimeSpan Uptime { get; private set; }

    public void Advance(TimeSpan time)
    {
        UtcNow += time;
        Uptime += time;
    }
}
