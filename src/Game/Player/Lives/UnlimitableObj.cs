namespace Velkora.Game.Player;

/// <summary>A resource that the player has a number of, and that can be unlimited for a time.</summary>
public class UnlimitableObj
{
    public int number;
    public int cost;
    [Stored] string infEndTimeStr = DateTimeUtils.DateUtils.Jan1St2023.ToStringFormat();

    public UnlimitableObj() { }
    public UnlimitableObj(int number, int cost) => (this.number, this.cost) = (number, cost);

    /// <summary>Raised every second while the resource is unlimited, with the time left as text.</summary>
    public Event<string> onInfTimeTick { get; } = new();

    /// <summary>Raised every second while the resource isn't unlimited.</summary>
    public Event onInfTimeOut { get; } = new();

    public DateTime InfEndTime
    {
        get => ParseStoredDate(infEndTimeStr);
        set
        {
            infEndTimeStr = value.ToStringFormat();
            OnInfinyTime();
        }
    }

    public bool isInfinite => InfEndTime > AsynDateTime.GoogleNow;

    /// <summary>The seconds of unlimited time left.</summary>
    public double infRemainTime => Math.Max(0, (InfEndTime - AsynDateTime.GoogleNow).TotalSeconds);

    /// <summary>Extends the unlimited time, or starts it now if there is none. A negative number shortens it.</summary>
    public virtual void AddInfiniteTime(double seconds) =>
        InfEndTime = (isInfinite ? InfEndTime : AsynDateTime.GoogleNow).AddSeconds(seconds);

    public void ClearInfiniteTime() => InfEndTime = AsynDateTime.GoogleNow;

    /// <summary>Called every second, to raise the events.</summary>
    public void TickInfiniteTime()
    {
        if (!isInfinite) onInfTimeOut.SafeInvoke();
        else if (onInfTimeTick.HasListeners) onInfTimeTick.SafeInvoke(ClockUtil.SecondToString(infRemainTime - 1));
    }

    /// <summary>Reads a stored date, and clamps it to a range in which adding or subtracting any time can't overflow.</summary>
    protected static DateTime ParseStoredDate(string text)
    {
        long latest = AsynDateTime.GoogleNow.AddYears(10).Ticks;
        return new(Math.Clamp(DateTimeUtils.ParseFormat(text).Ticks, DateTime.UnixEpoch.Ticks, latest));
    }

    /// <summary>Called when the end of the unlimited time has changed.</summary>
    protected virtual void OnInfinyTime() { }
}
