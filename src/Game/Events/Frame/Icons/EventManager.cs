using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>Arranges a screen's event icons in two columns, and starts and ends the events' rounds according to the calendar.</summary>
public class EventManager : Component
{
    const int MaxShowEventCount = 12;
    const float Spacing = 20;

    /// <summary>These events are never ended to make room for others.</summary>
    static readonly LiveOpsID[] protectedEvents = [LiveOpsID.Book_Of_Treasure, LiveOpsID.Propeller_Madness, LiveOpsID.Royal_League];

    readonly EventAssetLoader assetLoader = new();
    Routine? loadEventRoutine;

    /// <summary>The event icons, at most one for each event.</summary>
    public required InfoBase[] events;

    public required RectTransform leftEventHolder, rightEventHolder;

    /// <summary>The instance that was enabled last: the home screen's, or the win screen's, which outlives its scene.</summary>
    public static EventManager? Instance
    {
        get => Runtime.Current.Get<Slot>().Holder is { IsDestroyed: false } holder ? holder : null;
        private set => Runtime.Current.Get<Slot>().Holder = value;
    }

    protected EventUIPositioner uiPositioner => field ??= new(leftEventHolder, rightEventHolder);

    /// <summary>Turns the two rectangles into columns, and fills them with the icons from the registry.</summary>
    public static EventManager Build(RectTransform parent, RectTransform left, RectTransform right)
    {
        left.Object.Add(new Column { Spacing = Spacing, Alignment = Spot.Top });
        right.Object.Add(new Column { Spacing = Spacing, Alignment = Spot.Top });
        return parent.Object.Add(new EventManager
        {
            events = AddIcons(left, right, _ => true),
            leftEventHolder = left,
            rightEventHolder = right,
        });
    }

    /// <summary>Binds each icon to its event, and brings all rounds up to date. If one event fails, the others still work.</summary>
    public void SetEventStatus()
    {
        foreach (var icon in events) Runtime.Log.Guard(() => Bind(icon));
        Runtime.Log.Guard(CheckEventStart);
        CheckLoadEvent();
        foreach (var status in EventRegistry.GetAllStatuses()) Runtime.Log.Guard(status.CheckEventStart);
    }

    public void CheckEventStart()
    {
        int currentEventNum = GetCurrentSideEventNumber();
        foreach (var icon in events)
        {
            if (icon.Status == null) WQLogger.LogWarning($"{icon.Name} has no status");
            if (icon.Status is not { UnlockShowed: true } status) continue;
            if (status.Calendar is (true, var id, var secondsLeft)) HandleActiveEvent(status, id, secondsLeft, ref currentEventNum);
            else HandleInactiveEvent(status);
        }
        UpdateEventPosition();
        ForceRefreshLayout();
    }

    public void HandleActiveEvent(EventStatus status, LiveOpsID id, double remainSeconds, ref int currentEventNum)
    {
        if (HasEnded(status))
        {
            if (status.HasPrizeUnclaim) WQLogger.Log($"{status.originalID} still holds an unclaimed prize");
            else status.ChangeState(EventState.NotStart);
        }
        bool isDue = status.IsClaimed ? id != status.activeID : !status.IsStarted && status.IsAssetReady;
        if (isDue && TryStartEvent(status, id, remainSeconds, ref currentEventNum)) currentEventNum++;
    }

    public static void HandleInactiveEvent(EventStatus status)
    {
        if (status.IsClaimed) status.ChangeState(EventState.Finished);
    }

    public bool TryStartEvent(EventStatus status, LiveOpsID id, double remainSeconds, ref int currentEventNum)
    {
        if (currentEventNum >= MaxShowEventCount && !TryEndOldEvent(ref currentEventNum)) return false;
        if (!status.CanStartLevel()) return false;
        status.StartEvent(id, EventTimeManager.SecondsFromNow(remainSeconds));
        return true;
    }

    /// <summary>Makes room by ending the first event that is over. Returns false if there is none that may be ended.</summary>
    public bool TryEndOldEvent(ref int currentEventNum)
    {
        var statuses = events.Select(icon => icon.Status).OfType<EventStatus>();
        if (statuses.FirstOrDefault(CanBeEnded) is not { } old) return false;
        old.EndEvent();
        currentEventNum--;
        return true;

        static bool CanBeEnded(EventStatus each) =>
            HasEnded(each) && !each.HasPrizeUnclaim && !protectedEvents.Contains(each.originalID);
    }

    /// <summary>Starts to load the assets of all events. If that is already in progress, it starts again.</summary>
    public void CheckLoadEvent()
    {
        loadEventRoutine?.Stop();
        assetLoader.ReleaseHandles();
        loadEventRoutine = StartRoutine(assetLoader.LoadEventAssets(events, OnEventAssetLoaded, () => loadEventRoutine = null));
    }

    public void OnEventAssetLoaded(InfoBase eventInfo)
    {
        if (SceneLoader.Instance!.curScene != SceneName.MenuScene || GetCurrentSideEventNumber() >= MaxShowEventCount) return;
        var status = eventInfo.Status!;
        if (status.UnlockShowed && status.Calendar.active && !status.IsStarted) status.StartFromCalendar();
        eventInfo.SetStatus(status);
        UpdateEventPosition();
        ForceRefreshLayout();
    }

    /// <summary>Returns the number of visible icons in both columns, including offers.</summary>
    public int GetCurrentSideEventNumber() =>
        EventUIPositioner.GetActiveEvents(leftEventHolder).Count + EventUIPositioner.GetActiveEvents(rightEventHolder).Count;

    public IEnumerable<InfoBase> GetCollectableEvents() => events.Where(icon => icon.Status is { collectable: true });

    public void UpdateEventPosition() => uiPositioner.UpdatePositions(events);

    public void ForceRefreshLayout()
    {
        leftEventHolder.Rebuild();
        rightEventHolder.Rebuild();
        ((RectTransform)Transform).Rebuild();
    }

    /// <summary>Turns the layouts of the two columns on or off.</summary>
    public void EnableLayoutGroup(bool value)
    {
        leftEventHolder.Object.Get<LayoutGroup>()?.Enabled = value;
        rightEventHolder.Object.Get<LayoutGroup>()?.Enabled = value;
    }

    /// <summary>Turns every layout below this object on or off.</summary>
    public void EnableConstraintLayout(bool value)
    {
        foreach (var layout in Object.AllBelow<LayoutGroup>(includeInactive: true)) layout.Enabled = value;
    }

    /// <summary>Builds the matching icons from the registry, each on its side, and returns those that belong to an event.</summary>
    protected static InfoBase[] AddIcons(RectTransform left, RectTransform right, Func<EventIconRow, bool> isWanted)
    {
        List<InfoBase> icons = [];
        foreach (var row in EventRegistry.Rows.Select(row => row.icon).OfType<EventIconRow>().Where(isWanted).OrderBy(row => row.Order))
        {
            if (row.Build(row.Side == EventSide.Left ? left : right) is not InfoBase icon) continue;
            icon.ChangeSide(row.Side);
            icons.Add(icon);
        }
        return [.. icons];
    }

    protected override void OnCreate() => Listen(EventRegistry.OnEventStarted, OnEventStarted);

    protected override void OnEnable() => Instance = this;

    protected override void OnDestroy() => assetLoader.ReleaseHandles();

    static bool HasEnded(EventStatus status) => status.state >= EventState.Finished;

    static void Bind(InfoBase icon)
    {
        if (EventRegistry.GetStatusByInfoType(icon.GetType()) is { } status) icon.SetStatus(status);
        else
        {
            WQLogger.LogWarning($"{icon.GetType().Name} has no registered status");
            icon.EndEvent();
        }
    }

    void OnEventStarted()
    {
        if (Instance == this) UpdateEventPosition();
    }

    sealed class Slot { public EventManager? Holder; }
}
