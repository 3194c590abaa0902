using System.Globalization;

namespace Velkora.Game.App;

/// <summary>Dates as they are stored: as texts, as numbers of whole units since 2023, and as codes that a person can read.</summary>
public static class DateTimeUtils
{
    static readonly (string Name, int Default)[] parts =
        [("sYear", 1970), ("sMonth", 1), ("sDate", 1), ("sHour", 0), ("sMinute", 0), ("sSeconde", 0)];

    public static class DateUtils
    {
        public const string TimeFormat = "dd-MM-yyyy HH:mm:ss";

        public static readonly DateTime Jan1St2023 = new(2023, 1, 1, 0, 0, 0, DateTimeKind.Utc);

        /// <summary>Seconds since 2023 on the device's own clock.</summary>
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

    /// <summary>The largest unit alone: "1d ago", "5h ago".</summary>
    public static string FormatElapsedTime(TimeSpan time) =>
        time.Days != 0 ? $"{time.Days}d ago"
        : time.Hours != 0 ? $"{time.Hours}h ago"
        : time.Minutes != 0 ? $"{time.Minutes}m ago"
        : $"{time.Seconds}s ago";

    /// <summary>Whole units since 2023, never below 0; until now, when no other time is given.</summary>
    public static int GetElapsedTime(TimeType type, DateTime? sinceTime = null) =>
        (sinceTime ?? AsynDateTime.GoogleNow).GetElapsedTime(type);

    /// <summary>The moment so many units after the start of 2023.</summary>
    public static DateTime ParseElapsedTime(int elapesdTime, TimeType type) => DateUtils.Jan1St2023 + elapesdTime * LengthOf(type);

    /// <summary>5 March 2024 gives 5032024.</summary>
    public static int ToInt(DateTime date) => date.Day * 1000000 + date.Month * 10000 + date.Year;

    /// <summary>5 March 2024 gives 50324.</summary>
    public static int ToShortInt(DateTime date) => date.Day * 10000 + date.Month * 100 + date.Year % 100;

    /// <summary>The date of a code made by <see cref="ToInt"/>.</summary>
    public static DateTime IntToDate(int dateInt) => new(dateInt % 10000, dateInt / 10000 % 100, dateInt / 1000000);

    /// <summary>5032024 gives "5/3/2024".</summary>
    public static string IntToString(int dateInt) => $"{dateInt / 1000000}/{dateInt / 10000 % 100}/{dateInt % 10000}";

    public static bool TryParseFormat(string? dateStr, ref DateTime dateTime)
    {
        if (!DateTime.TryParseExact(dateStr, DateUtils.TimeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var parsed))
            return false;
        dateTime = parsed;
        return true;
    }

    /// <summary>The moment of a stored text, if that can be read.</summary>
    public static DateTime? ParseUtc(string? dateStr)
    {
        DateTime time = default;
        return TryParseFormat(dateStr, ref time) ? DateTime.SpecifyKind(time, DateTimeKind.Utc) : null;
    }

    /// <summary>The date of a stored text, or the earliest of all when it can't be read.</summary>
    public static DateTime ParseFormat(string? dateStr)
    {
        DateTime date = default;
        TryParseFormat(dateStr, ref date);
        return date;
    }

    /// <summary>Brings a date text of an earlier kind into today's, once for each key.</summary>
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

    /// <summary>Today, by the trusted clock, at that time.</summary>
    public static DateTime CreateDatetime(int hour, int minute, int second) =>
        AsynDateTime.GoogleNow.Date + new TimeSpan(hour, minute, second);

    /// <summary>The moment so many seconds after the start of 2023, in UTC or in the time zone of UTC+7.</summary>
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
