namespace Velkora.Backend;

static class Times
{
    public const long Second = 1000, Minute = 60 * Second, Hour = 60 * Minute, Day = 24 * Hour;

    /// <summary>Returns a UTC time in milliseconds since 1970, the form used in the database and on the wire.</summary>
    public static long ToUnixMilliseconds(this DateTime utc) => (utc - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerMillisecond;

    public static long Now(this IDeviceClock clock) => clock.UtcNow.ToUnixMilliseconds();

    /// <summary>Returns the beginning of the week, which is Monday at 00:00.</summary>
    public static DateTime StartOfWeek(this DateTime utc) => utc.Date.AddDays(-(((int)utc.DayOfWeek + 6) % 7));
}
