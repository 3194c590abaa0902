namespace Velkora.Game.App;

/// <summary>
/// The device's time as it was at the start of the game, moved on by a clock that no player can set, and put right by
/// the time of the web once that is known. The time zone is the device's at each moment, for the player may travel.
/// </summary>
sealed class TrustedClock
{
    readonly IDeviceClock device = Runtime.Current.Device;
    readonly DateTime start = Runtime.Current.Device.UtcNow - Runtime.Current.Device.Uptime;

    /// <summary>How far the time of the web is ahead of the device.</summary>
    public TimeSpan Correction { get; set; }

    /// <summary>For trials: takes whatever the device says.</summary>
    public bool FollowsDevice { get; set; }

    public DateTime DeviceUtc => start + device.Uptime;
    public DateTime DeviceLocal => DeviceUtc + device.UtcOffset;
    public DateTime Utc => FollowsDevice ? device.UtcNow : DeviceUtc + Correction;
    public DateTime Local => FollowsDevice ? device.UtcNow + device.UtcOffset : DeviceLocal + Correction;
}
