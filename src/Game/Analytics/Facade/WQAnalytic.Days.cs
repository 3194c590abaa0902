namespace Velkora.Game.Analytics;

// When the player first opened the game, and on which days they came back.
public sealed partial class WQAnalytic
{
    const string ReturnDates = "WQAnalytic_ReturnDates";

    int daysAway;

    /// <summary>The number of whole days between the last start on another day and this one.</summary>
    public static int DayNumAfterLastOpen => Instance.daysAway;

    /// <summary>The number of days on which the game was started, not counting the first.</summary>
    public static int ReturnDay
    {
        get => Preferences.GetInt("WQAnalytic_ReturnDay");
        set => Preferences.Set("WQAnalytic_ReturnDay", value);
    }

    /// <summary>The number of whole days from the first start to the latest return.</summary>
    public static int DayFromStart
    {
        get => Preferences.GetInt("WQAnalytic_DayFromStart");
        set => Preferences.Set("WQAnalytic_DayFromStart", value);
    }

    /// <summary>When the player last returned on a new day. Later starts on the same day don't change it.</summary>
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

    /// <summary>
    /// Returns the days on which the player came back, counted from the first start. Only days 1 to 30, 60 and 100 are included.
    /// </summary>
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

    /// <summary>
    /// Returns a stored date. If there is none yet, it is set to the current time. If it is unreadable, the result is
    /// <see cref="DateTime.MinValue"/>.
    /// </summary>
    static DateTime Stored(string key)
    {
        if (Preferences.GetText(key) == "") Preferences.Set(key, Runtime.Current.Device.UtcNow.ToStringFormat());
        return DateTimeUtils.ParseFormat(Preferences.GetText(key));
    }
}
