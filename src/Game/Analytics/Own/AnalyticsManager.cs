using Velkora.Services.Analytics;

namespace Velkora.Game.Analytics;

/// <summary>The game's own analytics, which go to the collector of its backend.</summary>
public sealed partial class AnalyticsManager : Singleton<AnalyticsManager>, IUpdate
{
    public const int k_AnalyticsFacebookId = 1, k_AnalyticsInstagramId = 2, k_AnalyticsTriggerHomeScene = 1, k_AnalyticsTriggerSettings = 2;
    public const string k_AnalyticsStart = "start", k_AnalyticsEnd = "end";

    /// <summary>
    /// The most seconds of play that a session event covers, and the fewest that cause one when the game loses the focus.
    /// </summary>
    const float MaxUnreportedTime = 180, MinUnreportedTime = 5;

    double _lastSessionEventSentTime;

    public static AnalyticsManager? s_Current => Existing;

    /// <summary>
    /// Whether events are tracked. This is off until the program turns it on, and whenever the server says so. While it is off, events
    /// are dropped.
    /// </summary>
    public static bool sb_CanTrack
    {
        get => Shared.sb_canTrack && (FirebaseRemote.Existing == null || FirebaseRemote.GetAnalyticsEnable());
        set => Shared.sb_canTrack = value;
    }

    /// <summary>The events from before there was a manager.</summary>
    public static List<EventData> s_EventListTemp => Shared.Early;

    /// <summary>The sender of the events, or null if the game stores no data.</summary>
    public EventSender? Sender { get; private set; }

    static Tracking Shared => Runtime.Current.Get<Tracking>();
    double UnreportedTime => Runtime.Clock.Time - _lastSessionEventSentTime;

    public static void AddEventData(EventData? eventData)
    {
        try
        {
            if (eventData == null || !sb_CanTrack) return;
            if (s_Current is { } manager) manager.Sender?.SendEvent(eventData);
            else s_EventListTemp.Add(eventData);
        }
        catch (Exception) { } // only this event is lost
    }

    public void Init()
    {
        WQLogger.Log("Init");
        Bind();
        ReadInstallId();
        UpdateUserId();
    }

    public void Bind()
    {
        Sender = FileHelper.s_ApplicationDataPath is { } path ? new(path) : null;
        _lastSessionEventSentTime = Runtime.Clock.Time;
    }

    public void ClearEvents() => Sender?.ClearEvents();

    public void Update()
    {
        if (Runtime.Application.HasFocus && UnreportedTime > MaxUnreportedTime) ReportSession();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Init();
        Listen(Runtime.Application.FocusChanged, OnFocus);
        Listen(Runtime.Application.Closing, OnQuit);
    }

    /// <summary>Reports the initial focus, because a new window has it without any event.</summary>
    protected override void OnStart() => OnFocus(true);

    void OnFocus(bool hasFocus)
    {
        if (hasFocus) _lastSessionEventSentTime = Runtime.Clock.Time;
        else if (UnreportedTime > MinUnreportedTime) ReportSession();
        else return;
        Sender?.FocusChanged(hasFocus, quit: false);
    }

    void OnQuit()
    {
        if (UnreportedTime > MinUnreportedTime) ReportSession();
        Sender?.FocusChanged(false, quit: true);
    }

    void ReportSession()
    {
        int seconds = (int)UnreportedTime;
        _lastSessionEventSentTime = Runtime.Clock.Time;
        SessionEvent(seconds);
    }

    sealed class Tracking
    {
        public readonly List<EventData> Early = [];
        public bool sb_canTrack;
    }
}
