using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>
/// The three deadlines of an event, by the trusted clock: the end of the round, the real end, which may be later, and the time when
/// a player who has dropped out can rejoin. The state changes when a countdown ends.
/// </summary>
public sealed class EventTimeManager
{
    public string endTimeStr = "", actualEndTimeStr = "", waitRejoinTimeStr = "";

    [NotStored] DateTime? endTime, waitRejoinTime;
    [NotStored] EventStatus owner = null!;

    /// <summary>Raised every second, with the remaining time as text.</summary>
    public Event<string> OnTimeTick { get; } = new();

    public Event OnTimeOut { get; } = new();
    public Event<string> OnWaitRejoinTimeTick { get; } = new();
    public Event OnWaitRejoinTimeOut { get; } = new();

    /// <summary>The end of the round. If the stored time can't be read, that is now.</summary>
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

    /// <summary>Whether a player who has dropped out still has to wait. If the wait is over, reading this reopens the round.</summary>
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

    /// <summary>Whether the wait is still on. A wait above the limit began while the device's clock was ahead, and is ignored.</summary>
    bool MustWait => WaitRejoinTime > Now && WaitRejoinTime < Now + owner.MaxRejoinWait;

    string EndKey => $"{owner.GetType().Name}Finish";
    string RejoinKey => $"{owner.GetType().Name}WaitRejoin";

    /// <summary>
    /// Returns the time the given number of seconds from now. It is rounded to the nearest tick, as otherwise midnight could be
    /// stored as the second before it.
    /// </summary>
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

    /// <summary>Stops the countdowns, because a status that has been replaced must not act on its old times.</summary>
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

    /// <summary>Resets the end of the round to the latest time possible.</summary>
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
        bool hasMoreTime = owner.IsClaimable && EndTime > Now; // a prize won at the last moment has extended the round
        if (!owner.IsStarted || hasMoreTime) return;
        if (!IsRealFinished) owner.ChangeState(owner.IsWaitingFinish ? EventState.NotStart : EventState.FinishAfterJoin);
        else if (owner.IsClaimable) owner.OnFinishUnclaimed.SafeInvoke();
        else if (owner.state < EventState.Finished) owner.ChangeState(EventState.Finished);
    }
}
