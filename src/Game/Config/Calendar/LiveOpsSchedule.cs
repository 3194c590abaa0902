namespace Velkora.Game.Config;

public sealed class AllLiveOpsSchedules : IChecked
{
    public List<LiveOpsSchedule> s = [];

    public List<LiveOpsSchedule> schedules { get => s; set => s = value; }

    public IEnumerable<string> Faults() =>
        s.CountBy(schedule => schedule.id).Where(count => count.Value > 1).Select(count => $"s: {count.Key} has more than one schedule");
}

/// <summary>When an event is open: for some days of a cycle that repeats for ever.</summary>
public sealed class LiveOpsSchedule : IChecked
{
    public const int Closed = -1;

    /// <summary>From so many levels before a gate on, an event waits for it.</summary>
    const int GateReach = 20;

    public LiveOpsID i;
    public int s, d, l;
    public List<int> t = [];

    public LiveOpsID id => i;

    /// <summary>The day of the cycle on which it opens, from 0.</summary>
    public int start => s;

    /// <summary>So many days it stays open after that one.</summary>
    public int duration => d;

    public int loopDuration => l;

    /// <summary>The gates: levels at which a run may begin, after the first. Past the last they go on at the same distance.</summary>
    public List<int> StartLevel => t;

    /// <summary>The days that it stays open after this day of the calendar, or <see cref="Closed"/>.</summary>
    public int DaysLeftOn(int day)
    {
        if (loopDuration < 1) return Closed;
        int inCycle = day % loopDuration;
        int sinceOpening = inCycle - start + (inCycle < start ? loopDuration : 0);
        return sinceOpening >= 0 && sinceOpening <= duration ? duration - sinceOpening : Closed;
    }

    /// <summary>The days between this one and the next opening.</summary>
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

    /// <summary>The weekdays of its opening and of its last day, for those who write schedules.</summary>
    public string DayInWeek() => $"{Weekday(start % 7)} -> {Weekday((start + duration) % 7)}";

    public IEnumerable<string> Faults()
    {
        if (loopDuration < 1) yield return "l: a cycle lasts at least a day";
        else if (start < 0 || start >= loopDuration) yield return $"s: a cycle of {loopDuration} days has no day {start}";
        if (duration < 0) yield return "d: it would never be open";
    }

    static string Weekday(int day) => day == 6 ? "Chủ Nhật" : $"Thứ {day + 2}";
}
