namespace Velkora.Game.Analytics;

/// <summary>
/// Creates the events and error reports for the analytics service. The game's own events, which go to its backend, come from
/// <see cref="AnalyticsManager"/>.
/// </summary>
public sealed partial class WQAnalytic : InstantiateSingleton<WQAnalytic>, IUpdate
{
    DateTime lastSetPropertiesTime = DateTimeUtils.DateUtils.Jan1St2023;
    int sessionCount;
    float startSessionTime, playedTime;
    bool isInitilization, isPlaying;

    /// <summary>How many times the game has been started, including this time.</summary>
    public static int SessionCount => Instance.sessionCount;

    /// <summary>The seconds between the start of the program and the start of the analytics.</summary>
    public static float StartSessionTime => Instance.startSessionTime;

    /// <summary>Whether a level is being played and isn't paused.</summary>
    public static bool IsPlaying { get => Instance.isPlaying; set => Instance.isPlaying = value; }

    /// <summary>The seconds that the player has spent on this level while the game had the focus.</summary>
    public static float PlayedTime { get => Instance.playedTime; set => Instance.playedTime = value; }

    /// <summary>A random id for this installation. It reveals nothing about the device, and is only used for analytics.</summary>
    public static string DeviceId
    {
        get
        {
            if (!Preferences.Has("WQAnalytic_DeviceId")) Preferences.Set("WQAnalytic_DeviceId", $"{Guid.NewGuid():N}");
            return Preferences.GetText("WQAnalytic_DeviceId");
        }
    }

    /// <summary>The player's record, or null until it has been loaded. The analytics must never be what loads it.</summary>
    static PlayerStatus? Player => PlayerStatus.playerStatusReaded ? PlayerStatus.Existing : null;

    static LifetimeTrackManager? lttmInstance => LifetimeTrackManager.Existing;
    static Preferences Preferences => Runtime.Current.Preferences;

    /// <summary>Starts the session. Called when the service is ready.</summary>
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

    /// <summary>Returns whether events of this kind are blocked for this player.</summary>
    public static bool isDisableCollectData(EventName e) =>
        BitwiseOperations.IsBitSet(Player?.CollectDataBlock ?? PlayerStatus.COLLECT_DATA_BLOCK, (int)e);

    public static void SetUserProperties(string key, object? value) => FirebaseManager.SetUserProperties(key, value);

    /// <summary>Updates the short description of the player, at most once every 15 seconds.</summary>
    public static void SetBasicInfoProperties()
    {
        var now = Runtime.Current.Device.UtcNow;
        if ((now - Instance.lastSetPropertiesTime).TotalSeconds < 15) return;
        Instance.lastSetPropertiesTime = now;
        SetUserProperties("basic_info_1", UserAssistant.GetBasicInfo(1));
        SetUserProperties("basic_info_3", UserAssistant.GetBasicInfo(3));
    }

    /// <summary>
    /// Returns the whole minutes that the player has spent in the game since it was started. <see cref="GetTotalPlayTime"/> has the
    /// total.
    /// </summary>
    public static int GetTotalSessionPlayTime() => GetTotalSessionPlayTimeInSeconds() / 60;
    public static int GetTotalPlayTime() => GetTotalPlayTimeInSeconds() / 60;

    public static int GetTotalSessionPlayTimeInSeconds() => lttmInstance?.GetTotalEngagementTimeSession() ?? 0;
    public static int GetTotalPlayTimeInSeconds() => lttmInstance?.GetTotalEngagementTime() ?? 0;

    /// <summary>Returns how many times the player has retried the current level.</summary>
    public static int GetRetryCount() => Preferences.GetInt("retryCount");

    public static void SetRetryCount(int count) => Preferences.Set("retryCount", count);
}
