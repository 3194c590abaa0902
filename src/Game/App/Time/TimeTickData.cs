using System.Globalization;

namespace Velkora.Game.App;

/// <summary>One countdown of the <see cref="TimeTicker"/>.</summary>
public sealed class TimeTickData
{
    public DateTime endTime;

    /// <summary>Raised every second with the remaining time as text.</summary>
    public Event<string>? onTick;

    /// <summary>Raised once, when the time is up.</summary>
    public Event? onTimeout;

    public bool isFinished;

    public void OnTick(DateTime now)
    {
        var remaining = endTime - now;
        if (remaining > TimeSpan.Zero)
        {
            isFinished = false;
            if (onTick is { HasListeners: true }) onTick.SafeInvoke(FormatTime(remaining));
        }
        else if (!isFinished)
        {
            isFinished = true;
            onTimeout.SafeInvoke();
        }
    }

    public static string FormatTime(TimeSpan remainTime)
    {
        string format = remainTime.Days > 0 ? "{0:%d}d {0:%h}h" : remainTime.Hours > 0 ? @"{0:hh\:mm\:ss}" : @"{0:mm\:ss}";
        return string.Format(CultureInfo.InvariantCulture, format, remainTime);
    }
}
