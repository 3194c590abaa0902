namespace Velkora.Game.App;

/// <summary>
/// Runs named countdowns that tick with the trusted clock. They aren't saved, so the owner of a countdown registers it again
/// when its record is loaded.
/// </summary>
public sealed class TimeTicker : InstantiateSingleton<TimeTicker>
{
    readonly OrderedDictionary<string, TimeTickData> timeTickDic = [];
    readonly List<KeyValuePair<string, TimeTickData>> due = [];

    /// <summary>
    /// Starts a countdown, or updates the one of that name. Immediately raises its tick event or, if the time is up, its timeout event,
    /// unless that has already been raised.
    /// </summary>
    public static void Register(string key, DateTime endTime, Event<string>? onTick, Event? onTimeout)
    {
        var countdowns = Instance.timeTickDic;
        if (!countdowns.TryGetValue(key, out var countdown)) countdowns[key] = countdown = new TimeTickData();
        (countdown.endTime, countdown.onTick, countdown.onTimeout) = (endTime, onTick, onTimeout);
        countdown.OnTick(AsynDateTime.GoogleNow);
    }

    public static void Register(string key, DateTime endTime, Action<string>? onTick, Action? onTimeout)
    {
        var (ticks, ends) = (new Event<string>(), new Event());
        if (onTick != null) ticks.Add(onTick);
        if (onTimeout != null) ends.Add(onTimeout);
        Register(key, endTime, ticks, ends);
    }

    public static void Unregister(string key) => Instance.timeTickDic.Remove(key);

    protected override void OnEnable()
    {
        Runtime.Scenes.Persistent.Add(Object);
        AsynDateTime.Instance.OnTick.Add(OnSyncTick);
    }

    protected override void OnDisable() => AsynDateTime.Existing?.OnTick.Remove(OnSyncTick);

    /// <summary>
    /// Ticks the newest countdowns first. A countdown may remove others or add new ones, which then wait for the next second.
    /// </summary>
    void OnSyncTick(DateTime now)
    {
        due.Clear();
        for (int i = timeTickDic.Count - 1; i >= 0; i--) due.Add(timeTickDic.GetAt(i));
        foreach (var (key, countdown) in due)
            if (timeTickDic.TryGetValue(key, out var current) && current == countdown) countdown.OnTick(now);
    }
}
