using System.Diagnostics;

namespace Velkora.Game.Analytics;

/// <summary>Keeps the counters of the player's whole life in the game, and measures how long they are engaged with it.</summary>
public sealed partial class LifetimeTrackManager : Singleton<LifetimeTrackManager>, IUpdate
{
    /// <summary>The preference that holds the counters' text.</summary>
    public const string Key = "LifetimeResourceBuffer";

    /// <summary>Seconds without a tap after which the player is no longer engaged.</summary>
    const float IdleTime = 10;

    /// <summary>Nearly every event asks for the text, so it goes to the disk at most once in so many seconds.</summary>
    const float MinWriteInterval = 1;

    /// <summary>Boxed once, since it is counted in frames in which nothing happens.</summary>
    static readonly object attentionLost = 0;

    /// <summary>Seconds of this run, without those that a minimised window or a sleeping computer has let pass in one frame.</summary>
    double now;

    double sessionStartTime, sessionEngagementTime, timeSinceLastClick, nextWrite;
    int sessionEngageClick, totalEngagementTime, totalEngageClick;
    bool isEngaged;

    /// <summary>The counters, read from their text when they are first needed.</summary>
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

    /// <summary>Where the text can't be had, the counters begin at 0.</summary>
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

    /// <summary>A note for developers, which is left out of the program unless it is built with CAN_LOG.</summary>
    [Conditional("CAN_LOG")]
    public static void Log(string text) => Runtime.Current.Log.Info(text);

    /// <summary>The counters as they are now. They are kept with that, within a second.</summary>
    public string GetString()
    {
        UpdateEngagement(GetTotalEngagementTime(), GetTotalEngageClick());
        return Shared.Unwritten ?? Runtime.Preferences.GetText(Key);
    }

    /// <summary>Seconds that the player has spent with the game, ever and in this run.</summary>
    public int GetTotalEngagementTime() => totalEngagementTime + GetTotalEngagementTimeSession();
    public int GetTotalEngagementTimeSession() => (int)sessionEngagementTime;

    public int GetTotalEngageClick() => totalEngageClick + sessionEngageClick;
    public int GetTotalEngageClickSession() => sessionEngageClick;

    /// <summary>The player has tapped.</summary>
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

    /// <summary>The session's start moves on with the idle time, which so drops out of it at the next tap.</summary>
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

        /// <summary>The newest text, until it is on the disk.</summary>
        public string? Unwritten;
    }
}
