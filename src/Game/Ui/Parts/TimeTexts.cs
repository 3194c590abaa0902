namespace Velkora.Game.Ui;

/// <summary>
/// Translates lengths of time. The rest of the code passes them around as short texts that are the same in every language.
/// </summary>
public static class TimeTexts
{
    public const string DaysAndHours = "home_text_evntState_time_remain";

    static readonly char[] numerals = [.. "-.0123456789"];

    /// <summary>The units that can follow a single number, with the keys of the texts that the player reads.</summary>
    static readonly Dictionary<string, string> units = new()
    {
        ["h"] = "prize_text_hours",
        ["m"] = "prize_text_minutes",
        ["d ago"] = "messageitem_text_timeago",
        ["h ago"] = "messageitem_text_hourago",
        ["m ago"] = "messageitem_text_minuteago",
        ["s ago"] = "messageitem_text_secondsago",
    };

    /// <summary>
    /// Shows a time, and translates it if it looks like "2d 5h", "15m" or "3h ago". Anything else,
    /// such as "05:09" or "x3", is shown as it is.
    /// </summary>
    public static void WriteTime(this Label label, string time)
    {
        string unit = time.TrimStart(numerals);
        if (ClockUtil.DaysOf(time) is var (days, hours)) label.Localized().Show(DaysAndHours, days, hours);
        else if (units.TryGetValue(unit, out string? key)) label.Localized().Show(key, time[..^unit.Length]);
        else (label.Text, label.Localized().key) = (time, "");
    }
}
