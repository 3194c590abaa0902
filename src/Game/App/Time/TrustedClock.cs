namespace Velkora.Game.App;

/// <summary>
/// The device's time at the start of the game, advanced by a clock that players can't set, and corrected by the server's time
/// once that is known. The time zone is always the device's current one, because the player may travel.
/// </summary>
sealed class TrustedClock
{
    readonly IDeviceClock device = Runtime.Current.Device;
    readonly DateTime start = Runtime.Current.Device.UtcNow - Runtime.Current.Device.Uptime;

    /// <summary>How far the server's time is ahead of the device's.</summary>
    public TimeSpan Correction { get; set; }

    /// <summary>Whether to use the device's own clock instead, for testing.</summary>
    public bool FollowsDevice { get; set; }

    public DateTime DeviceUtc => start + device.Uptime;
    public DateTime DeviceLocal => DeviceUtc + device.UtcOffset;
    public DateTime Utc => FollowsDevice ? device.UtcNow : DeviceUtc + Correction;
    public DateTime Local => FollowsDevice ? device.UtcNow + device.UtcOffset : DeviceLocal + Correction;
}
