namespace Velkora.Backend;

static class Times
{
    /// <summary>Since 1970 in UTC, as the store and the wire have it.</summary>
    public static long Milliseconds(this DateTime utc) => (utc - DateTime.UnixEpoch).Ticks / TimeSpan.TicksPerMillisecond;

    /// <summary>Monday, 00:00.</summary>
    public static DateTime StartOfWeek(this DateTime utc) => utc.Date.AddDays(-(((int)utc.DayOfWeek + 6) % 7));
}
