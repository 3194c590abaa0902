using System.Diagnostics;

namespace Velkora.Game.Analytics;

/// <summary>Keeps the player's lifetime counters, and measures how long the player is engaged with the game.</summary>
public sealed partial class LifetimeTrackManager : Singleton<LifetimeTrackManager>, IUpdate
{
    /// <summary>The name of the preference that stores the counters.</summary>
    public const string Key = "LifetimeResourceBuffer";

    /// <summary>The seconds without a tap after which the player no longer counts as engaged.</summary>
    const float IdleTime = 10;

    /// <summary>The minimum time between two writes to disk, in seconds. Without it, nearly every event would cause one.</summary>
    const float MinWriteInterval = 1;

    /// <summary>
    /// The key for a loss of attention. It is boxed only once, because it is also used in frames in which nothing else happens.
    /// </summary>
    static readonly object attentionLost = 0;

    /// <summary>
    /// The seconds since the game was started, without the time that passed in a single frame while the window was minimised or the
    /// computer asleep.
    /// </summary>
    double now;

    double sessionStartTime, sessionEngagementTime, timeSinceLastClick, nextWrite;
    int sessionEngageClick, totalEngagementTime, totalEngageClick;
    bool isEngaged;

    /// <summary>The counters. They are loaded when they are first needed.</summary>
    public static LifetimeResourceBuffer Buffer
    {
        get
        {
            InitializeBuffer();
            return Shared.Root!;
        }
        set => Shared.Root = value;
    }

    static Store Shared => Runtime.Current.Get<Store>();

    /// <summary>Loads the counters, if that hasn't been done yet. If their text is missing or unreadable, they start at 0.</summary>
    public static void InitializeBuffer()
    {
        var store = Shared;
        lock (store)
        {
            if (store.Root != null) return;
            store.Root = new();
            Count("[LTTM]", root => root.SyncString(Runtime.Current.Preferences.GetText(Key)));
        }
    }

    public static void Save(int engageTime, int engageClick)
    {
        UpdateEngagement(engageTime, engageClick);
        Guard("[LTTM] Save ec", Write);
    }

    public static void Save()
    {
        Guard("[LTTM] Save", () => QueueWrite(Buffer.StrBufferSecond));
        Guard("[LTTM] Save", Write);
    }

    public static void Sync(string text) => Count("[LTTM] Sync", root => root.SyncString(text));

    public static void Clear() => Guard("[LTTM] Clear", () =>
    {
        (Shared.Root, Shared.Unwritten) = (new(), "");
        Write();
    });

    /// <summary>Logs a message for developers. Calls are left out of the program unless it is built with CAN_LOG.</summary>
    [Conditional("CAN_LOG")]
    public static void Log(string text) => Runtime.Current.Log.Info(text);

    /// <summary>Returns the current counters as text, and has them saved within a second.</summary>
    public string GetString()
    {
        UpdateEngagement(GetTotalEngagementTime(), GetTotalEngageClick());
        return Shared.Unwritten ?? Runtime.Preferences.GetText(Key);
    }

    /// <summary>Returns the total time that the player has been engaged with the game, over all sessions, in seconds.</summary>
    public int GetTotalEngagementTime() => totalEngagementTime + GetTotalEngagementTimeSession();
    public int GetTotalEngagementTimeSession() => (int)sessionEngagementTime;

    public int GetTotalEngageClick() => totalEngageClick + sessionEngageClick;
    public int GetTotalEngageClickSession() => sessionEngageClick;

    /// <summary>Called when the player has tapped.</summary>
    public void ResetTimer()
    {
        (timeSinceLastClick, isEngaged) = (0, true);
        sessionEngageClick++;
    }

    public void Update()
    {
        now += Runtime.Clock.RealDelta;
        if (isEngaged) sessionEngagementTime = now - sessionStartTime;
        if (IsTapped()) ResetTimer();
        timeSinceLastClick += Runtime.Clock.Delta;
        if (timeSinceLastClick >= IdleTime) Idle();
        if (Shared.Unwritten == null || now < nextWrite) return;
        nextWrite = now + MinWriteInterval;
        Guard("[LTTM] Save ec", Write);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (isEngaged, sessionStartTime) = (true, now);
        var kept = Buffer.EngageCountP.CountEngage;
        (totalEngagementTime, totalEngageClick) = (kept.GetEngageTimeSecond(), kept.GetEngageClick());
        Listen(Runtime.Application.FocusChanged, OnAttention);
        Listen(Runtime.Application.PauseChanged, isPaused => OnAttention(!isPaused));
        Listen(Runtime.Application.Quitting, () => Save(GetTotalEngagementTime(), GetTotalEngageClick()));
    }

    bool IsTapped()
    {
        var events = Runtime.Input.Events;
        for (int i = 0; i < events.Count; i++)
            if (events[i] is { Phase: PointerPhase.Down, Pointer: InputState.Mouse or 0 }) return true;
        return false;
    }

    /// <summary>Moves the session's start forward by the idle time, so that the session no longer includes it after the next tap.</summary>
    void Idle()
    {
        if (isEngaged)
        {
            Disengage();
            sessionStartTime += IdleTime;
        }
        sessionStartTime += Runtime.Clock.Delta;
    }

    void OnAttention(bool isBack)
    {
        if (isBack) (isEngaged, sessionStartTime) = (true, now - sessionEngagementTime);
        else
        {
            Disengage();
            Save(GetTotalEngagementTime(), GetTotalEngageClick());
        }
    }

    void Disengage()
    {
        isEngaged = false;
        Buffer.GameStateP.StateFocusAll.Mapping(attentionLost, 1);
    }

    static void UpdateEngagement(int engageTime, int engageClick) => Guard("[LTTM] Save ec", () =>
    {
        if (Shared.Root is not { } root) return;
        root.EngageCountP.CountEngage.Set(engageTime, engageClick);
        QueueWrite(root.StrBufferSecond);
    });

    static void QueueWrite(string text)
    {
        Shared.Unwritten = text;
        ServerDataSave.ServerData?.PrD = text;
    }

    static void Write()
    {
        if (Shared.Unwritten is not { } text) return;
        Shared.Unwritten = null;
        Runtime.Current.Preferences.Set(Key, text);
    }

    static void Count(string report, Action<LifetimeResourceBuffer> count) => Guard(report, () => count(Buffer));

    static void Guard(string report, Action work)
    {
        try { work(); }
        catch (Exception) { WQAnalytic.Error(report); }
    }

    sealed class Store
    {
        public LifetimeResourceBuffer? Root;

        /// <summary>The latest text of the counters, or null once it has been written.</summary>
        public string? Unwritten;
    }
}
