namespace Velkora.Game.Analytics;

/// <summary>When the player first came, and on which days they came back.</summary>
public sealed partial class WQAnalytic
{
    const string ReturnDates = "WQAnalytic_ReturnDates";

    int daysAway;

    /// <summary>Whole days between the last start on another day and this one.</summary>
    public static int DayNumAfterLastOpen => Instance.daysAway;

    /// <summary>On how many days the game was started, after the first.</summary>
    public static int ReturnDay
    {
        get => Preferences.GetInt("WQAnalytic_ReturnDay");
        set => Preferences.Set("WQAnalytic_ReturnDay", value);
    }

    /// <summary>Whole days from the first start to the last return.</summary>
    public static int DayFromStart
    {
        get => Preferences.GetInt("WQAnalytic_DayFromStart");
        set => Preferences.Set("WQAnalytic_DayFromStart", value);
    }

    /// <summary>The last start on another day than the one before it. Only a new day changes it.</summary>
    public static DateTime ReturnDateTime
    {
        get => Stored("WQAnalytic_DateTime");
        set
        {
            if (value.Date == ReturnDateTime.Date) return;
            ReturnDay++;
            DayFromStart = (value - FirstOpenDateTime).Days;
            Preferences.Set("WQAnalytic_DateTime", value.ToStringFormat());
            SetReturnDates();
        }
    }

    public static DateTime FirstOpenDateTime
    {
        get => Stored("WQAnalytic_FirstOpenDateTime");
        set => Preferences.Set("WQAnalytic_FirstOpenDateTime", value.ToStringFormat());
    }

    /// <summary>The days of return that are of interest, counted from the first start.</summary>
    public static List<int> GetReturnDates()
    {
        var days = new List<int>();
        foreach (string piece in Preferences.GetText(ReturnDates).Split('_'))
            if (int.TryParse(piece, out int day)) days.Add(day);
        return days;
    }

    static void SetReturnDates()
    {
        var device = Runtime.Current.Device;
        int today = (device.UtcNow + device.UtcOffset - FirstOpenDateTime).Days;
        var days = GetReturnDates();
        if (today is >= 1 and <= 30 or 60 or 100 && !days.Contains(today)) days.Add(today);
        Preferences.Set(ReturnDates, string.Join('_', days));
    }

    void CountReturn(DateTime now)
    {
        var last = ReturnDateTime;
        if (last != default && last.Date != now.Date) daysAway = (now - last).Days;
        ReturnDateTime = now;
        if (sessionCount == 1) FirstOpenDateTime = now;
    }

    /// <summary>A stored date; the first to ask for it makes it now. One that can't be read is the earliest of all.</summary>
    static DateTime Stored(string key)
    {
        if (Preferences.GetText(key) == "") Preferences.Set(key, Runtime.Current.Device.UtcNow.ToStringFormat());
        return DateTimeUtils.ParseFormat(Preferences.GetText(key));
    }
}
