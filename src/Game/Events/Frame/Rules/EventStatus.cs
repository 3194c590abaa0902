using System.Text.Json.Serialization;

namespace Velkora.Game.Events;

/// <summary>
/// What a timed event keeps of the player, and the course of its rounds. Its three parts are read anew with it, so an event
/// listens to its own timers from <see cref="OnLoaded"/> on, not in its constructor.
/// </summary>
public abstract partial class EventStatus : StatusBase, IJsonOnDeserialized
{
    /// <summary>So many levels ahead an event shows that it is coming.</summary>
    public const int TeaserLevels = 10;

    /// <summary>For a record that names no event.</summary>
    [NotStored] readonly LiveOpsID ownID;

    /// <summary>The event's name in the calendar, and the variant of it from which this round was started.</summary>
    public LiveOpsID originalID, activeID;

    public int preShowLevel;

    /// <summary>Won levels bring it items.</summary>
    public bool collectable;

    /// <summary>Whenever the end of a round is set anew, it is the next midnight at the latest.</summary>
    public bool openEveryday;

    public EventStateManager stateManager = new();
    public EventTimeManager timeManager = new();
    public EventAssetManager assetManager = new();

    /// <summary>The event's popup has been shown in this round.</summary>
    public bool joinShowed;

    public int finishedCount, maxRoundPerDay, finishCountPerDay, winCountPerEvent;
    public bool finishChecked;

    protected EventStatus(LiveOpsID id, int unlockLevel = NoUnlockLevel) : base(unlockLevel)
    {
        ownID = originalID = activeID = id;
        BindParts();
    }

    /// <summary>One change may lead to the next before its listeners hear of it, so they read <see cref="state"/>.</summary>
    public Event<EventState> OnStateChange { get; } = new();

    /// <summary>The event has really ended, and its prize still waits.</summary>
    public Event OnFinishUnclaimed { get; } = new();

    /// <summary>The icon that shows it now.</summary>
    [field: NotStored]
    public IEventIcon? EventInfo { get; private set; }

    public bool JoinShowed { get => joinShowed; set => SetAndSave(ref joinShowed, value); }
    public bool FinishChecked { get => finishChecked; set => SetAndSave(ref finishChecked, value); }

    public int FinishedCount
    {
        get => finishedCount;
        set
        {
            if (finishedCount == value) return;
            finishedCount = value;
            finishCountPerDay++;
            Save();
        }
    }

    public int WinCountPerEvent { get => winCountPerEvent; set => SetAndSave(ref winCountPerEvent, value); }

    /// <summary>It has never ended for this player, whose first run begins on any day.</summary>
    public bool FirstUnlock => finishedCount == 0;

    /// <summary>Nobody asks: no event limits the rounds of a day.</summary>
    public bool ReachMaxPlayCount => finishCountPerDay >= maxRoundPerDay;

    public bool IsEventActive => LiveOpsConfig.Instance.IsActive(activeID, FirstUnlock).active;
    public bool IsAssetReady { get => assetManager.IsAssetReady; set => assetManager.IsAssetReady = value; }

    /// <summary>Which variant is open for this player now, if any, and for how long.</summary>
    public (bool active, LiveOpsID activeID, double secondsLeft) Calendar => LiveOpsConfig.Instance.IsActive(originalID, FirstUnlock);

    /// <summary>Without one, every round ends as <see cref="EventState.FinishAfterJoin"/>.</summary>
    protected virtual bool HasRealEnd => true;

    public void SetInfo(IEventIcon? icon) => EventInfo = icon;

    /// <summary>Answers whether the calendar has it open, also where the player's level allows no start.</summary>
    public virtual bool TryStartEvent()
    {
        if (!Calendar.active) return false;
        if (CanStartLevel()) StartFromCalendar();
        return true;
    }

    public virtual bool CanStartLevel() => FirstUnlock || LiveOpsConfig.Instance.CanStartLevel(originalID);

    /// <summary>While the calendar has it closed, the round is over at once.</summary>
    public void StartFromCalendar()
    {
        var (_, variant, secondsLeft) = Calendar;
        StartEvent(variant, EventTimeManager.SecondsFromNow(secondsLeft));
    }

    public virtual void StartEvent(LiveOpsID activeID, DateTime endTime)
    {
        ChangeState(EventState.Started);
        this.activeID = activeID;
        EndTime = endTime;
        ActualEndTime = endTime;
        finishCountPerDay = 0;
        EventInfo?.StartEvent();
        EventInfo?.ShowAlert(true);
        GameNotificationsManager.Instance!.ClearEventNotification(this);
        EventRegistry.OnEventStarted.SafeInvoke();
        Save();
    }

    public virtual void EndEvent()
    {
        ChangeState(EventState.NotStart);
        EventInfo?.EndEvent();
    }

    public virtual void LockEvent() => (unlockLevel, UnlockShowed) = (NoUnlockLevel, false);

    public virtual void UnLockEvent() => UnlockShowed = true;

    public void WriteServerData(EventServerData section) =>
        section.UpdateData(finishedCount, (int)state, EndTime.GetElapsedTime(TimeType.Minute), winCountPerEvent);

    public void ReadServerData(EventServerData section)
    {
        if (Enum.IsDefined((EventState)section.State)) ChangeState((EventState)section.State);
        finishedCount = section.FinishedCount; // only now: the change may have counted an end that this holds already
        var end = DateTimeUtils.ParseElapsedTime(section.EndTime, TimeType.Minute);
        ActualEndTime = end;
        EndTime = end;
        WinCountPerEvent = section.WinCountPerEvent;
        UnlockShowed = IsStarted || finishedCount > 0;
    }

    public void SendEventNotification()
    {
        if (UnlockShowed) GameNotificationsManager.Instance!.SetEventNotification(this, LiveOpsConfig.Instance.NextDay(originalID) + 1);
    }

    /// <summary>An end that has passed while the game was closed is noticed here.</summary>
    public override void OnLoaded()
    {
        if (originalID == default) originalID = ownID;
        if (activeID == default) activeID = ownID;
        base.OnLoaded();
        timeManager.RegisterTimers();
        preShowLevel = unlockLevel - TeaserLevels;
        if (HasRealEnd && ActualEndTime == null) ActualEndTime = EndTime;
    }

    public override void OnReplaced()
    {
        base.OnReplaced();
        timeManager.UnregisterTimers();
    }

    public override string ToString() => GetType().Name;

    void IJsonOnDeserialized.OnDeserialized() => BindParts();

    void BindParts()
    {
        stateManager.Initialize(this);
        timeManager.Initialize(this);
        assetManager.Initialize(this);
    }
}
