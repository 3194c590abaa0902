namespace Velkora.Core;

/// <summary>What the device says about the time of day.</summary>
public interface IDeviceClock
{
    /// <summary>The date and time in UTC, as its user has set them.</summary>
    DateTime UtcNow { get; }

    /// <summary>Local time less UTC.</summary>
    TimeSpan UtcOffset { get; }

    /// <summary>Time since some fixed moment. It runs on while the device sleeps, and no user can change it.</summary>
    TimeSpan Uptime { get; }
}
