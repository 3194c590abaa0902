namespace Velkora.Game.Config;

/// <summary>The calendar of the timed events. Its days begin at midnight UTC, by the trusted clock.</summary>
public sealed class LiveOpsConfig : RemoteAsset<AllLiveOpsSchedules>
{
    const int MaxDaysAhead = 30;

    /// <summary>Day 0 of every schedule, a Monday.</summary>
    static readonly DateTime startDate = new(2023, 9, 25);

    public AllLiveOpsSchedules _allLiveOpsSchedules = new();
    public List<EventServerSetup> serverSetups = [];

    public static LiveOpsConfig Instance => ResourceManager.Get<LiveOpsConfig>();
    public static string remoteConfig => FirebaseRemote.KeyRemote.LiveOpsConfig.Key;

    /// <summary>
    /// The schedules in use, which stay the same for a whole run. If the server's calendar arrives after they have first been
    /// read, it applies from the next start.
    /// </summary>
    public AllLiveOpsSchedules allLiveOpsSchedules => FirebaseRemote.liveOps ?? _allLiveOpsSchedules;

    protected override ref AllLiveOpsSchedules Record => ref _allLiveOpsSchedules;

    static int Today => (AsynDateTime.GoogleNow.Date - startDate).Days;

    public LiveOpsSchedule this[LiveOpsID id] => ScheduleOf(id) ?? throw new KeyNotFoundException($"{id} has no schedule");

    /// <summary>Returns whether the event is open, in which variant, and for how long.</summary>
    /// <param name="newUnlock">Whether this is the player's first run of the event, which starts now, whatever the calendar says.</param>
    public (bool active, LiveOpsID activeID, double secondsLeft) IsActive(LiveOpsID id, bool newUnlock)
    {
        foreach (var variant in VariantsOf(id))
        {
            int days = RemainDay(variant.id, newUnlock);
            if (days < 0) continue;
            double restOfToday = newUnlock ? 0 : TimeSpan.SecondsPerDay - AsynDateTime.GoogleNow.TimeOfDay.TotalSeconds;
            return (true, variant.id, days * TimeSpan.SecondsPerDay + restOfToday);
        }
        return (false, LiveOpsID.None, 0);
    }

    /// <summary>Returns how many more days this exact variant stays open: 0 on its last day, and -1 while it is closed.</summary>
    public int RemainDay(LiveOpsID id, bool newUnlock)
    {
        if (ScheduleOf(id) is not { } schedule) return LiveOpsSchedule.Closed;
        return newUnlock ? schedule.duration : schedule.DaysLeftOn(Today);
    }

    /// <summary>Returns whether the player's level allows another run to start.</summary>
    public bool CanStartLevel(LiveOpsID originalID) => ScheduleOf(originalID)?.CanStartAt(PlayerStatus.Instance.Level) ?? true;

    /// <summary>Returns the number of days between today and the next opening of any variant, up to a maximum of 30.</summary>
    public int NextDay(LiveOpsID id) =>
        VariantsOf(id).Where(variant => variant.loopDuration > 0)
            .Select(variant => variant.DaysBeforeOpeningOn(Today))
            .Append(MaxDaysAhead).Min();

    /// <summary>Returns the number of days from one opening to the next, or 0 if there is no schedule.</summary>
    public int CycleDays(LiveOpsID id) => ScheduleOf(id)?.loopDuration ?? 0;

    public bool IsServerSetup(LiveOpsID id) => GetServerEventSetup(id) != null;
    public EventServerSetup? GetServerEventSetup(LiveOpsID id) => serverSetups.Find(setup => setup.id == id);

    LiveOpsSchedule? ScheduleOf(LiveOpsID id) => allLiveOpsSchedules.schedules.Find(schedule => schedule.id == id);

    IEnumerable<LiveOpsSchedule> VariantsOf(LiveOpsID id) =>
        allLiveOpsSchedules.schedules.Where(schedule => schedule.id.ToString().Contains(id.ToString()));
}
