using System.Globalization;

namespace Velkora.Game.App;

/// <summary>Asks a web server for the current time, once.</summary>
public sealed class TimeFromToGoogle : InstantiateSingleton<TimeFromToGoogle>
{
    /// <summary>A server time outside these years must be wrong, and is ignored.</summary>
    const int FirstYear = 2023, LastYear = 2100;

    TimeSpan uptimeOfReply;

    /// <summary>The server's time in UTC at the moment it replied.</summary>
    public DateTime GoogleTimeGMT { get; private set; }

    public bool hasTimeGoogle { get; private set; }

    /// <summary>True from the moment a server is asked for the time, unless its reply contains no valid date.</summary>
    public bool IsPendingOrKnown { get; private set; }

    /// <summary>Whether the device's clock agrees with the server's and can be trusted.</summary>
    public bool isUsingUnbiasedTime { get; private set; }

    static TrustedClock Clock => Runtime.Current.Get<TrustedClock>();

    public DateTime Now() => UtcNow() + Runtime.Device.UtcOffset;

    public DateTime UtcNow() => isUsingUnbiasedTime ? Clock.DeviceUtc : TimeGoogle();

    /// <summary>Returns the server's current time or, until that is known, the device's.</summary>
    public DateTime TimeGoogle() => hasTimeGoogle ? GoogleTimeGMT + (Runtime.Device.Uptime - uptimeOfReply) : Runtime.Device.UtcNow;

    /// <summary>Returns whether the two times are at most a minute apart.</summary>
    public static bool isUsingUbbiasedTime(DateTime googleTime, DateTime unbiasedTime) =>
        (googleTime - unbiasedTime).Duration() <= TimeSpan.FromSeconds(60);

    public static DateTime ReadTimestamp(string key, DateTime defaultValue) =>
        long.TryParse(Runtime.Current.Preferences.GetText(key), out long date) && date != 0 ? DateTime.FromBinary(date) : defaultValue;

    public static void WriteTimeStamp(string key, DateTime time) => Runtime.Current.Preferences.Set(key, $"{time.ToBinary()}");

    public void RequestTimeGoogle() => StartRoutine(NetTime());

    protected override void OnCreate()
    {
        base.OnCreate();
        isUsingUnbiasedTime = Runtime.Preferences.GetInt("TwoTimeUsing") != 0;
        RequestTimeGoogle();
    }

    IEnumerator NetTime()
    {
        while (!Runtime.Http.IsReachable) yield return Wait.RealSeconds(30);
        var reply = Runtime.Http.Get(AppSettings.Instance.timeServer, timeout: 4);
        IsPendingOrKnown = true;
        yield return reply;
        hasTimeGoogle = DateTime.TryParseExact(reply.Header("date"), "ddd, dd MMM yyyy HH:mm:ss 'GMT'", CultureInfo.InvariantCulture,
            DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time) && time.Year is >= FirstYear and <= LastYear;
        IsPendingOrKnown = hasTimeGoogle;
        if (!hasTimeGoogle) yield break;
        GoogleTimeGMT = time;
        uptimeOfReply = Runtime.Device.Uptime;
        isUsingUnbiasedTime = isUsingUbbiasedTime(time, Clock.DeviceUtc);
        Runtime.Preferences.Set("DefferTimeGoogleVsUnbiasedTime", (float)(Clock.DeviceLocal - time).TotalSeconds);
        Runtime.Preferences.Set("TwoTimeUsing", isUsingUnbiasedTime ? 1 : 0);
    }
}
