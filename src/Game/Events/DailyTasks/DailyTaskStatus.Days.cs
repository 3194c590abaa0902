namespace Velkora.Game.Events;

// The change of day, at midnight by the trusted clock.
partial class DailyTaskStatus
{
    public const string NewDayTimerKey = $"{nameof(DailyTaskStatus)}NewDay";

    public string nextDayStr = "";

    [NotStored] DateTime? _nextDay;

    /// <summary>Raised every second, with the remaining time as text.</summary>
    public Event<string> NewDayTimerOnTick { get; } = new();

    public Event NewDayTimerOnTimeOut { get; } = new();

    /// <summary>Raised when a new day of tasks has begun.</summary>
    public Event OnNewDay { get; } = new();

    /// <summary>The end of the current day of tasks. If the stored time can't be read, that is now.</summary>
    public DateTime NextDay
    {
        get
        {
            if ((_nextDay ??= DateTimeUtils.ParseUtc(nextDayStr)) == null) NextDay = AsynDateTime.GoogleNow;
            return _nextDay!.Value;
        }
        set
        {
            (_nextDay, nextDayStr) = (value, value.ToStringFormat());
            RegisterNextDayTimer();
            Save();
        }
    }

    public double NextDayRemainSeconds => Math.Max(0, (NextDay - AsynDateTime.GoogleNow).TotalSeconds);

    /// <summary>The time until the next day, in the form "06:24:51".</summary>
    public string NextDayRemainText => $@"{TimeSpan.FromSeconds(NextDayRemainSeconds):hh\:mm\:ss}";

    public void RegisterNextDayTimer()
    {
        NewDayTimerOnTimeOut.AddOnce(OnNewDayEnd);
        TimeTicker.Register(NewDayTimerKey, NextDay, NewDayTimerOnTick, NewDayTimerOnTimeOut);
    }

    public void OnNewDayEnd()
    {
        UpdateNewDay();
        NextDay = AsynDateTime.GoogleNow.Date.AddDays(1);
        OnNewDay.SafeInvoke();
    }

    public void UpdateNewDay()
    {
        numWinGame = numWinStreak = _taskDoneCount = 0;
        _isOpenBonusTask = canCollectBonusPrize = collectedBonusPrize = false;
        (activeID, _taskStates, _taskProgresses) = (LiveOpsID.DailyTask, [], []);
        Save();
    }

    protected override void OnFirebaseFetchSuccess()
    {
        activeID = LiveOpsID.DailyTask;
        var now = AsynDateTime.GoogleNow;
        if (NextDay < now || NextDay > now.AddDays(2)) OnNewDayEnd(); // the device's clock may have been far ahead
        else RegisterNextDayTimer();
    }
}
