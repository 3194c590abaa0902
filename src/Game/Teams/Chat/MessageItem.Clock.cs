namespace Velkora.Game.Teams;

/// <summary>The chat's clock: the device's own, in milliseconds since 1970.</summary>
public sealed partial class MessageItem
{
    public static readonly DateTime Jan1St1970 = DateTime.UnixEpoch;

    public static long GetCurrentTimeMilliseconds() => (long)(Runtime.Current.Device.UtcNow - Jan1St1970).TotalMilliseconds;

    /// <summary>The largest unit alone: "2d ago", "5m ago".</summary>
    public static string ParseElapseTime(long time) =>
        DateTimeUtils.FormatElapsedTime(TimeSpan.FromMilliseconds(GetCurrentTimeMilliseconds() - time));

    /// <summary>The same in the player's language.</summary>
    public static void ShowElapsed(LocalizedText label, long time) => ShowElapsed(label, ParseElapseTime(time));

    public static void ShowElapsed(LocalizedText label, string elapsed)
    {
        string amount = elapsed.Split(' ')[0];
        string key = amount[^1] switch
        {
            'h' => "messageitem_text_hourago",
            'm' => "messageitem_text_minuteago",
            's' => "messageitem_text_secondsago",
            _ => "messageitem_text_timeago",
        };
        label.Show(key, amount[..^1]);
    }
}
