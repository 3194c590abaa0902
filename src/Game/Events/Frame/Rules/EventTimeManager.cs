using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>
/// The three moments of an event, by the trusted clock: the end of the round, the real end, which may come later, and when a
/// player who has dropped out may join again. Where their countdowns end, the state moves on.
/// </summary>
public sealed class EventTimeManager
{
    public string endTimeStr = "", actualEndTimeStr = "", waitRejoinTimeStr = "";

    [NotStored] DateTime? endTime, waitRejoinTime;
    [NotStored] EventStatus owner = null!;

    /// <summary>Each second, with the time that is left as text.</summary>
    public Event<string> OnTimeTick { get; } = new();

    public Event OnTimeOut { get; } = new();
    public Event<string> OnWaitRejoinTimeTick { get; } = new();
    public Event OnWaitRejoinTimeOut { get; } = new();

    /// <summary>A round without a readable end is over now.</summary>
    public DateTime EndTime
    {
        get => (endTime ??= DateTimeUtils.ParseUtc(endTimeStr)) ?? Now;
        set
        {
            (endTime, endTimeStr) = (value, value.ToStringFormat());
            RegisterEndTimer();
            owner.Save();
        }
    }

    public DateTime? ActualEndTime
    {
        get => DateTimeUtils.ParseUtc(actualEndTimeStr);
        set
        {
            actualEndTimeStr = value?.ToStringFormat() ?? "";
            owner.Save();
        }
    }

    public DateTime WaitRejoinTime
    {
        get => waitRejoinTime ??= DateTimeUtils.ParseUtc(waitRejoinTimeStr) ?? DateTime.MinValue;
        set
        {
            (waitRejoinTime, waitRejoinTimeStr) = (value, value.ToStringFormat());
            RegisterWaitRejoinTimer();
            owner.Save();
        }
    }

    public float RemainSeconds => SecondsUntil(EndTime);
    public string RemainTimeStr => ClockUtil.SecondToString(RemainSeconds);
    public float RemainWaitRejoinSeconds => SecondsUntil(WaitRejoinTime);
    public bool IsFinished => owner.state >= EventState.Claimed || EndTime <= Now;
    public bool IsRealFinished => ActualEndTime <= Now;

    /// <summary>Asking opens the round again for a player whose wait is over.</summary>
    public bool IsWaitingRejoin
    {
        get
        {
            CheckIsWaitingRejoin();
            return HasDroppedOut && MustWait;
        }
    }

    static DateTime Now => AsynDateTime.GoogleNow;

    bool HasDroppedOut => owner.state is EventState.Fail or EventState.WaitRejoin;

    /// <summary>A wait that is longer than the event's longest began while the device's clock was ahead.</summary>
    bool MustWait => WaitRejoinTime > Now && WaitRejoinTime < Now + owner.MaxRejoinWait;

    string EndKey => $"{owner.GetType().Name}Finish";
    string RejoinKey => $"{owner.GetType().Name}WaitRejoin";

    /// <summary>So many seconds from now. Rounded to the tick, or a midnight could be stored as the second before it.</summary>
    public static DateTime SecondsFromNow(double seconds) => Now.AddTicks((long)Math.Round(seconds * TimeSpan.TicksPerSecond));

    public void Initialize(EventStatus status)
    {
        owner = status;
        OnTimeOut.AddOnce(OnTimerOut);
        OnTimeTick.AddOnce(owner.OnTimerTick);
        OnWaitRejoinTimeOut.AddOnce(CheckIsWaitingRejoin);
    }

    public void RegisterEndTimer() => TimeTicker.Register(EndKey, EndTime, OnTimeTick, OnTimeOut);

    public void RegisterWaitRejoinTimer() => TimeTicker.Register(RejoinKey, WaitRejoinTime, OnWaitRejoinTimeTick, OnWaitRejoinTimeOut);

    public void RegisterTimers()
    {
        if (!owner.IsStarted) return;
        RegisterEndTimer();
        RegisterWaitRejoinTimer();
    }

    /// <summary>A status that another has replaced mustn't act on its old times.</summary>
    public void UnregisterTimers()
    {
        if (TimeTicker.Existing == null) return;
        TimeTicker.Unregister(EndKey);
        TimeTicker.Unregister(RejoinKey);
    }

    public void CheckIsWaitingRejoin()
    {
        if (!HasDroppedOut || MustWait || IsFinished) return;
        ResetOriginalEndTime();
        owner.ChangeState(EventState.Started);
    }

    public void SetWaitRejoin(int seconds)
    {
        WaitRejoinTime = SecondsFromNow(seconds);
        owner.ChangeState(EventState.WaitRejoin);
    }

    /// <summary>Lets the round run as long as it can.</summary>
    public void ResetOriginalEndTime()
    {
        if (ActualEndTime is not { } realEnd) return;
        var midnight = Now.Date.AddDays(1);
        EndTime = owner.openEveryday && midnight < realEnd ? midnight : realEnd;
    }

    public DateTime GetOriginalEndTime() => SecondsFromNow(LiveOpsConfig.Instance.IsActive(owner.activeID, owner.FirstUnlock).secondsLeft);

    static float SecondsUntil(DateTime time) => (float)Math.Max(0, (time - Now).TotalSeconds);

    void OnTimerOut()
    {
        owner.OnTimerOut();
        bool hasMoreTime = owner.IsClaimable && EndTime > Now; // for a prize that was won at the last moment
        if (!owner.IsStarted || hasMoreTime) return;
        if (!IsRealFinished) owner.ChangeState(owner.IsWaitingFinish ? EventState.NotStart : EventState.FinishAfterJoin);
        else if (owner.IsClaimable) owner.OnFinishUnclaimed.SafeInvoke();
        else if (owner.state < EventState.Finished) owner.ChangeState(EventState.Finished);
    }
}
