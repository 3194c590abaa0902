namespace Velkora.Game.Ui;

/// <summary>Lengths of time in the player's language. Up to here they are the same short texts everywhere.</summary>
public static class TimeTexts
{
    public const string DaysAndHours = "home_text_evntState_time_remain";

    static readonly char[] numerals = [.. "-.0123456789"];

    /// <summary>What stands behind a single number, and the key of what the player reads.</summary>
    static readonly Dictionary<string, string> units = new()
    {
        ["h"] = "prize_text_hours",
        ["m"] = "prize_text_minutes",
        ["d ago"] = "messageitem_text_timeago",
        ["h ago"] = "messageitem_text_hourago",
        ["m ago"] = "messageitem_text_minuteago",
        ["s ago"] = "messageitem_text_secondsago",
    };

    /// <summary>Translates "2d 5h", "15m" and "3h ago". All else, like "05:09" or "x3", stands as it is.</summary>
    public static void WriteTime(this Label label, string time)
    {
        string unit = time.TrimStart(numerals);
        if (ClockUtil.DaysOf(time) is var (days, hours)) label.Localized().Show(DaysAndHours, days, hours);
        else if (units.TryGetValue(unit, out string? key)) label.Localized().Show(key, time[..^unit.Length]);
        else (label.Text, label.Localized().key) = (time, "");
    }
}
