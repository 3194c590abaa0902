namespace Velkora.Game.Analytics;

/// <summary>
/// Makes the events and error reports for the analytics service. The game's own events, which go to its backend, are made by
/// <see cref="AnalyticsManager"/>.
/// </summary>
public sealed partial class WQAnalytic : InstantiateSingleton<WQAnalytic>, IUpdate
{
    DateTime lastSetPropertiesTime = DateTimeUtils.DateUtils.Jan1St2023;
    int sessionCount;
    float startSessionTime, playedTime;
    bool isInitilization, isPlaying;

    /// <summary>The number of this run, from 1.</summary>
    public static int SessionCount => Instance.sessionCount;

    /// <summary>Seconds from the start of the program to that of the analytics.</summary>
    public static float StartSessionTime => Instance.startSessionTime;

    /// <summary>A level is being played, and isn't paused.</summary>
    public static bool IsPlaying { get => Instance.isPlaying; set => Instance.isPlaying = value; }

    /// <summary>Seconds that the player has spent on this level, with the game before their eyes.</summary>
    public static float PlayedTime { get => Instance.playedTime; set => Instance.playedTime = value; }

    /// <summary>A random name for this installation, which tells nothing about the device and is used for nothing else.</summary>
    public static string DeviceId
    {
        get
        {
            if (!Preferences.Has("WQAnalytic_DeviceId")) Preferences.Set("WQAnalytic_DeviceId", $"{Guid.NewGuid():N}");
            return Preferences.GetText("WQAnalytic_DeviceId");
        }
    }

    /// <summary>The player's record once it is read. Nothing here may be the reason to read it.</summary>
    static PlayerStatus? Player => PlayerStatus.playerStatusReaded ? PlayerStatus.Existing : null;

    static LifetimeTrackManager? lttmInstance => LifetimeTrackManager.Existing;
    static Preferences Preferences => Runtime.Current.Preferences;

    /// <summary>Begins the session, once the service is ready.</summary>
    public void Init()
    {
        if (isInitilization) return;
        ClearRetiredProperties();
        sessionCount = Preferences.GetInt("sessionCount") + 1;
        Preferences.Set("sessionCount", sessionCount);
        startSessionTime = (float)Runtime.Clock.RealTime;
        SetUserProperties(PropertyConst.connection_type, Runtime.Http.IsReachable ? "Wifi" : "NotReach");
        CountReturn(AsynDateTime.GoogleNow);
        isInitilization = true;
        SendEarlyErrors();
    }

    public void Update()
    {
        if (isPlaying && Runtime.Application.HasFocus) playedTime += Runtime.Clock.RealDelta;
    }

    /// <summary>Events of this kind are not sent for this player.</summary>
    public static bool isDisableCollectData(EventName e) =>
        BitwiseOperations.IsBitSet(Player?.CollectDataBlock ?? PlayerStatus.COLLECT_DATA_BLOCK, (int)e);

    public static void SetUserProperties(string key, object? value) => FirebaseManager.SetUserProperties(key, value);

    /// <summary>Brings what is known of the player in short up to date, at most once in 15 seconds.</summary>
    public static void SetBasicInfoProperties()
    {
        var now = Runtime.Current.Device.UtcNow;
        if ((now - Instance.lastSetPropertiesTime).TotalSeconds < 15) return;
        Instance.lastSetPropertiesTime = now;
        SetUserProperties("basic_info_1", UserAssistant.GetBasicInfo(1));
        SetUserProperties("basic_info_3", UserAssistant.GetBasicInfo(3));
    }

    /// <summary>Whole minutes that the player has spent with the game, in this run and ever.</summary>
    public static int GetTotalSessionPlayTime() => GetTotalSessionPlayTimeInSeconds() / 60;
    public static int GetTotalPlayTime() => GetTotalPlayTimeInSeconds() / 60;

    public static int GetTotalSessionPlayTimeInSeconds() => lttmInstance?.GetTotalEngagementTimeSession() ?? 0;
    public static int GetTotalPlayTimeInSeconds() => lttmInstance?.GetTotalEngagementTime() ?? 0;

    /// <summary>How often the player has tried the current level again.</summary>
    public static int GetRetryCount() => Preferences.GetInt("retryCount");

    public static void SetRetryCount(int count) => Preferences.Set("retryCount", count);
}
