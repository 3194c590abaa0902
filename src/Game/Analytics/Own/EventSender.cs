using Velkora.Services.Analytics;

namespace Velkora.Game.Analytics;

/// <summary>Passes the game's own events to their writer.</summary>
public sealed class EventSender
{
    /// <summary>Creates the writer, and sends it the events from before the manager existed.</summary>
    public EventSender(string dataPath)
    {
        var (http, collector) = (Runtime.Current.Http, AppSettings.Instance.collectorUrl);
        Writer = new(dataPath, Runtime.Current.Device, (message, cancel) => http.PostAndWait(collector, message, cancel).Status);
        AnalyticsManager.s_EventListTemp.ForEach(SendEvent);
        AnalyticsManager.s_EventListTemp.Clear();
    }

    public EventWriter Writer { get; }

    public void SendEvent(EventData data) => Writer.AddEventData(data);
    public void ClearEvents() => Writer.CallClear();
    public void CallSendAfterRegisted() => Writer.CallSendAfterRegisted();

    public void FocusChanged(bool focusIn, bool quit)
    {
        if (focusIn) Start();
        else if (quit) Writer.Stop();
        else Writer.Pause();
    }

    /// <param name="installTime">When the game was installed, in milliseconds since 1970.</param>
    public void UpdateIdAndFirstOpen(long userId, long installTime)
    {
        Writer.UpdateIdAndFirstOpen(userId, installTime);
        CallSendAfterRegisted();
    }

    void Start()
    {
        bool withThreads = AnalyticsManager.sb_CanTrack && !Runtime.Current.MainThread.IsSingleThreaded;
        if (!Writer.Start(withThreads)) AnalyticsManager.sb_CanTrack = false;
    }
}
