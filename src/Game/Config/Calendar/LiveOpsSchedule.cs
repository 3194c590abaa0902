namespace Velkora.Game.Config;

public sealed class AllLiveOpsSchedules : IChecked
{
    public List<LiveOpsSchedule> s = [];

    public List<LiveOpsSchedule> schedules { get => s; set => s = value; }

    public IEnumerable<string> Faults() =>
        s.CountBy(schedule => schedule.id).Where(count => count.Value > 1).Select(count => $"s: {count.Key} has more than one schedule");
}

/// <summary>When an event is open: on certain days of a cycle that repeats for ever.</summary>
public sealed class LiveOpsSchedule : IChecked
{
    public const int Closed = -1;

    /// <summary>How many levels before a gate an event starts to wait for it.</summary>
    const int GateReach = 20;

    public LiveOpsID i;
    public int s, d, l;
    public List<int> t = [];

    public LiveOpsID id => i;

    /// <summary>The day of the cycle on which the event opens, counted from 0.</summary>
    public int start => s;

    /// <summary>How many days the event stays open after its opening day.</summary>
    public int duration => d;

    public int loopDuration => l;

    /// <summary>
    /// The gates: levels that the event waits for before it starts again, unless the next one is still far away. Past the last
    /// gate, they continue at the same interval.
    /// </summary>
    public List<int> StartLevel => t;

    /// <summary>Returns how many more days the event stays open after this day of the calendar, or <see cref="Closed"/>.</summary>
    public int DaysLeftOn(int day)
    {
        if (loopDuration < 1) return Closed;
        int inCycle = day % loopDuration;
        int sinceOpening = inCycle - start + (inCycle < start ? loopDuration : 0);
        return sinceOpening >= 0 && sinceOpening <= duration ? duration - sinceOpening : Closed;
    }

    /// <summary>Returns the number of days between this one and the next opening.</summary>
    public int DaysBeforeOpeningOn(int day) => loopDuration - 1 - (day - start) % loopDuration;

    public bool CanStartAt(int level)
    {
        foreach (int gate in StartLevel)
            if (level <= gate && gate <= level + GateReach) return level == gate;
        if (StartLevel is not [.., int beforeLast, int last] || last <= beforeLast) return true;

        int step = last - beforeLast, next = last + step;
        if (level > next) next += (level - next + step - 1) / step * step;
        return level == next || next - GateReach > level;
    }

    /// <summary>Returns the weekdays of the opening and of the last day, for authors of schedules.</summary>
    public string DayInWeek() => $"{Weekday(start % 7)} -> {Weekday((start + duration) % 7)}";

    public IEnumerable<string> Faults()
    {
        if (loopDuration < 1) yield return "l: a cycle lasts at least a day";
        else if (start < 0 || start >= loopDuration) yield return $"s: a cycle of {loopDuration} days has no day {start}";
        if (duration < 0) yield return "d: it would never be open";
    }

    static string Weekday(int day) => day == 6 ? "Chủ Nhật" : $"Thứ {day + 2}";
}
