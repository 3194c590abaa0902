using System.Runtime.InteropServices;

namespace Velkora.Core;

/// <summary>The clock of this computer.</summary>
public sealed partial class SystemClock : IDeviceClock
{
    static readonly TimeSpan zoneCacheTime = TimeSpan.FromMinutes(1);

    TimeSpan zoneReadAt;

    public DateTime UtcNow => DateTime.UtcNow;

    /// <summary>
    /// Local time minus UTC. The time zone is looked up again every minute, because a laptop may travel while the game is
    /// running, and .NET would stick to the zone that it started in.
    /// </summary>
    public TimeSpan UtcOffset
    {
        get
        {
            if (Uptime - zoneReadAt > zoneCacheTime)
            {
                zoneReadAt = Uptime;
                TimeZoneInfo.ClearCachedData();
            }
            return TimeZoneInfo.Local.GetUtcOffset(DateTime.UtcNow);
        }
    }

    public TimeSpan Uptime
    {
        get
        {
            // TickCount64 includes sleep only on Windows, and from .NET 11 on not even there. Other systems have a clock that does.
            int clock = OperatingSystem.IsLinux() ? 7 : OperatingSystem.IsMacOS() ? 6 : -1;
            return clock >= 0 && Read(clock, out var time) == 0
                ? new TimeSpan(time.Seconds * TimeSpan.TicksPerSecond + time.Nanoseconds / TimeSpan.NanosecondsPerTick)
                : TimeSpan.FromMilliseconds(Environment.TickCount64);
        }
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int Read(int clock, out Moment time);

    struct Moment
    {
        public nint Seconds, Nanoseconds;
    }
}
