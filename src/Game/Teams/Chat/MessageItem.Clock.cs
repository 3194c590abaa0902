namespace Velkora.Game.Teams;

// The chat uses the device's own clock, in milliseconds since 1970.
public sealed partial class MessageItem
{
    public static readonly DateTime Jan1St1970 = DateTime.UnixEpoch;

    public static long GetCurrentTimeMilliseconds() => (long)(Runtime.Current.Device.UtcNow - Jan1St1970).TotalMilliseconds;

    /// <summary>Formats the time since a message in its largest unit only: "2d ago", "5m ago".</summary>
    public static string ParseElapseTime(long time) =>
        DateTimeUtils.FormatElapsedTime(TimeSpan.FromMilliseconds(GetCurrentTimeMilliseconds() - time));

    void ShowElapsed() => txtchange.Get<Label>()!.WriteTime(ParseElapseTime(msgData.time));
}
