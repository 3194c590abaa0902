using System.Globalization;

namespace Velkora.Game.App;

public static class DateTimeExtent
{
    /// <summary>Formats a date the way dates are saved: "25-12-2024 08:05:09".</summary>
    public static string ToStringFormat(this DateTime date) =>
        date.ToString(DateTimeUtils.DateUtils.TimeFormat, CultureInfo.InvariantCulture);

    public static string ToStringFormat(this DateTime? date) => date?.ToStringFormat() ?? "";

    /// <summary>Returns the number of whole units from the start of 2023 to this date, never below 0.</summary>
    public static int GetElapsedTime(this DateTime date, TimeType type)
    {
        long unit = DateTimeUtils.LengthOf(type).Ticks, elapsed = (date - DateTimeUtils.DateUtils.Jan1St2023).Ticks;
        return unit == 0 ? 0 : (int)Math.Max(0, elapsed / unit);
    }
}
