using System.Globalization;

namespace Velkora.Game.App;

/// <summary>
/// Converts dates to and from the forms they are saved in: texts, whole units since the start of 2023, and readable numbers such as
/// 5032024 for 5 March 2024.
/// </summary>
public static class DateTimeUtils
{
    static readonly (string Name, int Default)[] parts =
        [("sYear", 1970), ("sMonth", 1), ("sDate", 1), ("sHour", 0), ("sMinute", 0), ("sSeconde", 0)];

    public static class DateUtils
    {
        public const string TimeFormat = "dd-MM-yyyy HH:mm:ss";

        public static readonly DateTime Jan1St2023 = new(2023, 1, 1, 0, 0, 0, DateTimeKind.Utc);

        /// <summary>The number of seconds since the start of 2023, by the device's own clock.</summary>
        public static double CurrentTimeSeconds => DateTimeToSeconds(Runtime.Current.Device.UtcNow);
    }

    public static void SaveDate(string key, DateTime utcDate)
    {
        int[] values = [utcDate.Year, utcDate.Month, utcDate.Day, utcDate.Hour, utcDate.Minute, utcDate.Second];
        for (int i = 0; i < values.Length; i++) Runtime.Current.Preferences.Set(key + parts[i].Name, values[i]);
    }

    public static DateTime GetDate(string key)
    {
        int[] values = [.. parts.Select(part => Runtime.Current.Preferences.GetInt(key + part.Name, part.Default))];
        return new(values[0], values[1], values[2], values[3], values[4], values[5], DateTimeKind.Utc);
    }

    public static TimeSpan CheckElapsedTime(double pastEventTimeSeconds) =>
        TimeSpan.FromSeconds(DateUtils.CurrentTimeSeconds - pastEventTimeSeconds);

    public static string FormatElapsedTime(double time) => FormatElapsedTime(CheckElapsedTime(time));

    /// <summary>Formats a duration in its largest unit only: "1d ago", "5h ago".</summary>
    public static string FormatElapsedTime(TimeSpan time) =>
        time.Days != 0 ? $"{time.Days}d ago"
        : time.Hours != 0 ? $"{time.Hours}h ago"
        : time.Minutes != 0 ? $"{time.Minutes}m ago"
        : $"{time.Seconds}s ago";

    /// <summary>Returns the number of whole units from the start of 2023 to the given time, or to now by default. Never below 0.</summary>
    public static int GetElapsedTime(TimeType type, DateTime? sinceTime = null) =>
        (sinceTime ?? AsynDateTime.GoogleNow).GetElapsedTime(type);

    /// <summary>Returns the time that is this many units after the start of 2023.</summary>
    public static DateTime ParseElapsedTime(int elapesdTime, TimeType type) => DateUtils.Jan1St2023 + elapesdTime * LengthOf(type);

    /// <summary>Returns a date as a number: 5 March 2024 becomes 5032024.</summary>
    public static int ToInt(DateTime date) => date.Day * 1000000 + date.Month * 10000 + date.Year;

    /// <summary>Returns a date as a shorter number: 5 March 2024 becomes 50324.</summary>
    public static int ToShortInt(DateTime date) => date.Day * 10000 + date.Month * 100 + date.Year % 100;

    /// <summary>Returns the date for a number made by <see cref="ToInt"/>.</summary>
    public static DateTime IntToDate(int dateInt) => new(dateInt % 10000, dateInt / 10000 % 100, dateInt / 1000000);

    /// <summary>Formats a number made by <see cref="ToInt"/>: 5032024 becomes "5/3/2024".</summary>
    public static string IntToString(int dateInt) => $"{dateInt / 1000000}/{dateInt / 10000 % 100}/{dateInt % 10000}";

    public static bool TryParseFormat(string? dateStr, ref DateTime dateTime)
    {
        if (!DateTime.TryParseExact(dateStr, DateUtils.TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var parsed))
            return false;
        dateTime = parsed;
        return true;
    }

    /// <summary>Parses a saved date as UTC. Returns null if it can't be read.</summary>
    public static DateTime? ParseUtc(string? dateStr)
    {
        DateTime time = default;
        return TryParseFormat(dateStr, ref time) ? DateTime.SpecifyKind(time, DateTimeKind.Utc) : null;
    }

    /// <summary>Parses a saved date. Returns the earliest possible date if it can't be read.</summary>
    public static DateTime ParseFormat(string? dateStr)
    {
        DateTime date = default;
        TryParseFormat(dateStr, ref date);
        return date;
    }

    /// <summary>Converts a date text from an older format to the current one, once for each key.</summary>
    public static void CheckTimeOldFormat(string key, ref string text)
    {
        var preferences = Runtime.Current.Preferences;
        string[] done = preferences.GetText("OldDateKeys").Split(';', StringSplitOptions.RemoveEmptyEntries);
        if (done.Contains(key)) return;
        DateTime date = default;
        if (!TryParseFormat(text, ref date) && DateTime.TryParse(text, CultureInfo.InvariantCulture, out date))
            text = date.ToStringFormat();
        preferences.Set("OldDateKeys", string.Join(';', [.. done, key]));
    }

    /// <summary>Returns today's date, by the trusted clock, with the given time.</summary>
    public static DateTime CreateDatetime(int hour, int minute, int second) =>
        AsynDateTime.GoogleNow.Date + new TimeSpan(hour, minute, second);

    /// <summary>Returns the time that is this many seconds after the start of 2023, in UTC or in UTC+7.</summary>
    public static DateTime SecondToDateTime(double seconds, bool useUtc = true) =>
        DateUtils.Jan1St2023.AddSeconds(seconds).AddHours(useUtc ? 0 : 7);

    public static string NumberToTimeFormat(int totalTimeInSeconds) => $"{totalTimeInSeconds / 60:00} : {totalTimeInSeconds % 60:00}";

    public static double DateTimeToSeconds(DateTime date) => (date - DateUtils.Jan1St2023).TotalSeconds;

    internal static TimeSpan LengthOf(TimeType type) => type switch
    {
        TimeType.Second => TimeSpan.FromSeconds(1),
        TimeType.Minute => TimeSpan.FromMinutes(1),
        TimeType.Hour => TimeSpan.FromHours(1),
        TimeType.Day => TimeSpan.FromDays(1),
        _ => TimeSpan.Zero,
    };
}
