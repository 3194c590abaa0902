using System.Globalization;

namespace Velkora.Game.App;

/// <summary>Asks a web server, once, what time it is.</summary>
public sealed class TimeFromToGoogle : InstantiateSingleton<TimeFromToGoogle>
{
    /// <summary>A server that names another year is wrong.</summary>
    const int FirstYear = 2023, LastYear = 2100;

    TimeSpan uptimeOfReply;

    /// <summary>The server's time, in UTC, when it replied.</summary>
    public DateTime GoogleTimeGMT { get; private set; }

    public bool hasTimeGoogle { get; private set; }

    /// <summary>False once a server gave no date, or while none can be asked.</summary>
    public bool IsPendingOrKnown { get; private set; }

    /// <summary>The device's clock agrees with the server's, so it can be trusted.</summary>
    public bool isUsingUnbiasedTime { get; private set; }

    static TrustedClock Clock => Runtime.Current.Get<TrustedClock>();

    public DateTime Now() => UtcNow() + Runtime.Device.UtcOffset;

    public DateTime UtcNow() => isUsingUnbiasedTime ? Clock.DeviceUtc : TimeGoogle();

    /// <summary>The server's time now. While it isn't known, what the device says.</summary>
    public DateTime TimeGoogle() => hasTimeGoogle ? GoogleTimeGMT + (Runtime.Device.Uptime - uptimeOfReply) : Runtime.Device.UtcNow;

    /// <summary>Whether the two lie no more than a minute apart.</summary>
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
