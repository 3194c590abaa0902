namespace Velkora.Game.Events;

/// <summary>Follows one of an event's two countdowns on behalf of an icon or a popup.</summary>
sealed class EventCountdown(Action<string> tick, Action timeOut)
{
    public const string Finished = "home_text_evntState_finished", Claim = "home_text_evntState_claim";

    Event<string>? ticks;
    Event? end;

    /// <summary>Follows the wait until the player can rejoin, if any, or else the round. Returns the remaining time as text.</summary>
    public string Follow(EventStatus status)
    {
        Stop();
        bool waits = status.IsWaitRejoin;
        (ticks, end) = waits ? (status.onWaitRejoinTimeTick, status.onWaitRejoinTimeOut) : (status.onTimeTick, status.onTimeOut);
        ticks.Add(tick);
        end.Add(timeOut);
        return ClockUtil.SecondToString(waits ? status.RemainWaitRejoinSeconds : status.RemainSeconds);
    }

    public void Stop()
    {
        ticks?.Remove(tick);
        end?.Remove(timeOut);
        (ticks, end) = (null, null);
    }
}
