namespace Velkora.Game.App;

/// <summary>Formats durations.</summary>
public static class ClockUtil
{
    /// <summary>Formats a duration as "05:09", "01:02:03" or "2d 5h".</summary>
    public static string SecondToString(double seconds)
    {
        var time = TimeSpan.FromSeconds((long)seconds);
        return time.Days > 0 ? $"{time.Days}d {time.Hours}h" : FormatTime(time.Hours, time.Minutes, time.Seconds);
    }

    /// <summary>Returns the two numbers in a countdown text such as "2d 5h", or null for one such as "05:09".</summary>
    public static (string Days, string Hours)? DaysOf(string time) =>
        time.EndsWith('h') && time.Split(' ') is [var days, var hours] ? (days[..^1], hours[..^1]) : null;

    public static string FormatTime(int hours, int minutes, int seconds) =>
        hours == 0 ? FormatTime(minutes, seconds) : $"{hours:00}:{minutes:00}:{seconds:00}";

    public static string FormatTime(int minutes, int seconds) => $"{minutes:00}:{seconds:00}";

    public static string FormatHourTime(int hours, int minutes) => $"{hours:00}:{minutes:00}";

    /// <summary>Formats a duration as "1h", "1.5h", "1h31m" or "30m". Returns an empty string for less than a minute.</summary>
    public static string SecondToHours(double seconds)
    {
        long total = (long)seconds, hours = total / 3600, minutes = total % 3600 / 60;
        if (hours > 0 && minutes == 30) return $"{hours}.5h";
        return (hours > 0 ? $"{hours}h" : "") + (minutes > 0 ? $"{minutes}m" : "");
    }
}
