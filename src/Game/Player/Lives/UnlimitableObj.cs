namespace Velkora.Game.Player;

/// <summary>A number of something, and a time for which there is no end of it.</summary>
public class UnlimitableObj
{
    public int number;
    public int cost;
    [Stored] string infEndTimeStr = DateTimeUtils.DateUtils.Jan1St2023.ToStringFormat();

    public UnlimitableObj() { }
    public UnlimitableObj(int number, int cost) => (this.number, this.cost) = (number, cost);

    /// <summary>Raised each second of the unlimited time, with what is left of it as text.</summary>
    public Event<string> onInfTimeTick { get; } = new();

    /// <summary>Raised each second without unlimited time.</summary>
    public Event onInfTimeOut { get; } = new();

    public DateTime InfEndTime
    {
        get => DateOf(infEndTimeStr);
        set
        {
            infEndTimeStr = value.ToStringFormat();
            OnInfinyTime();
        }
    }

    public bool isInfinite => InfEndTime > AsynDateTime.GoogleNow;

    /// <summary>Seconds of unlimited time that are left.</summary>
    public double infRemainTime => Math.Max(0, (InfEndTime - AsynDateTime.GoogleNow).TotalSeconds);

    /// <summary>Lengthens the unlimited time, from now on when there is none. A negative number shortens it.</summary>
    public virtual void AddInfiniteTime(double seconds) =>
        InfEndTime = (isInfinite ? InfEndTime : AsynDateTime.GoogleNow).AddSeconds(seconds);

    public void ClearInfiniteTime() => InfEndTime = AsynDateTime.GoogleNow;

    /// <summary>Another second has begun.</summary>
    public void TickInfiniteTime()
    {
        if (!isInfinite) onInfTimeOut.SafeInvoke();
        else if (onInfTimeTick.HasListeners) onInfTimeTick.SafeInvoke(ClockUtil.SecondToString(infRemainTime - 1));
    }

    /// <summary>A stored date, brought so near to the present that any time can be added to it or taken from it.</summary>
    protected static DateTime DateOf(string text)
    {
        long latest = AsynDateTime.GoogleNow.AddYears(10).Ticks;
        return new(Math.Clamp(DateTimeUtils.ParseFormat(text).Ticks, DateTime.UnixEpoch.Ticks, latest));
    }

    /// <summary>The end of the unlimited time has moved.</summary>
    protected virtual void OnInfinyTime() { }
}
