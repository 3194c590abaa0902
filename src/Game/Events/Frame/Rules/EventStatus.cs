using System.Text.Json.Serialization;

namespace Velkora.Game.Events;

/// <summary>
/// A timed event: the data that is saved for the player, and the course of the rounds. The three managers are replaced when the
/// event is loaded, so it has to subscribe to its own timers in <see cref="OnLoaded"/>, not in its constructor.
/// </summary>
public abstract partial class EventStatus : StatusBase, IJsonOnDeserialized
{
    /// <summary>How many levels before its unlock level an event starts to show that it is coming.</summary>
    public const int TeaserLevels = 10;

    /// <summary>Used when a saved record has no event ID.</summary>
    [NotStored] readonly LiveOpsID ownID;

    /// <summary>The event's ID in the calendar, and the variant from which the current round was started.</summary>
    public LiveOpsID originalID, activeID;

    public int preShowLevel;

    /// <summary>Whether won levels earn items for the event.</summary>
    public bool collectable;

    /// <summary>Whether a round lasts until the next midnight at most. This applies whenever the end of a round is reset.</summary>
    public bool openEveryday;

    public EventStateManager stateManager = new();
    public EventTimeManager timeManager = new();
    public EventAssetManager assetManager = new();

    /// <summary>Whether the event's popup has been shown in this round.</summary>
    public bool joinShowed;

    public int finishedCount, maxRoundPerDay, finishCountPerDay, winCountPerEvent;
    public bool finishChecked;

    protected EventStatus(LiveOpsID id, int unlockLevel = NoUnlockLevel) : base(unlockLevel)
    {
        ownID = originalID = activeID = id;
        BindParts();
    }

    /// <summary>
    /// Raised when the state changes. One change can trigger another before the listeners are notified, so they should read
    /// <see cref="state"/>.
    /// </summary>
    public Event<EventState> OnStateChange { get; } = new();

    /// <summary>Raised when the event has ended for good but its prize is still unclaimed.</summary>
    public Event OnFinishUnclaimed { get; } = new();

    /// <summary>The icon that currently shows the event.</summary>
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

    /// <summary>Whether the event has never ended for this player. The first run can begin on any day.</summary>
    public bool FirstUnlock => finishedCount == 0;

    /// <summary>Not used: no event limits the number of rounds a day.</summary>
    public bool ReachMaxPlayCount => finishCountPerDay >= maxRoundPerDay;

    public bool IsEventActive => LiveOpsConfig.Instance.IsActive(activeID, FirstUnlock).active;
    public bool IsAssetReady { get => assetManager.IsAssetReady; set => assetManager.IsAssetReady = value; }

    /// <summary>The variant that is currently open for this player, if any, and how long it stays open.</summary>
    public (bool active, LiveOpsID activeID, double secondsLeft) Calendar => LiveOpsConfig.Instance.IsActive(originalID, FirstUnlock);

    /// <summary>
    /// Whether the event has a real end that can be later than a round's. If not, every round ends as
    /// <see cref="EventState.FinishAfterJoin"/>.
    /// </summary>
    protected virtual bool HasRealEnd => true;

    public void SetInfo(IEventIcon? icon) => EventInfo = icon;

    /// <summary>Starts the event if it is open. Returns whether it is, even if the player's level doesn't allow a start.</summary>
    public virtual bool TryStartEvent()
    {
        if (!Calendar.active) return false;
        if (CanStartLevel()) StartFromCalendar();
        return true;
    }

    public virtual bool CanStartLevel() => FirstUnlock || LiveOpsConfig.Instance.CanStartLevel(originalID);

    /// <summary>Starts a round with the variant and the end from the calendar. If the event is closed, the round is over at once.</summary>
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
        finishedCount = section.FinishedCount; // set after the state, whose change may have counted an end that is already included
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

    /// <summary>Also detects a round that ended while the game was closed.</summary>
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
