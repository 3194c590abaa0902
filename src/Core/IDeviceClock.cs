namespace Velkora.Core;

/// <summary>The time according to the device.</summary>
public interface IDeviceClock
{
    /// <summary>The date and time in UTC, as the user has set them.</summary>
    DateTime UtcNow { get; }

    /// <summary>Local time minus UTC.</summary>
    TimeSpan UtcOffset { get; }

    /// <summary>The time since some fixed moment. It continues while the device sleeps, and the user can't change it.</summary>
    TimeSpan Uptime { get; }
}
