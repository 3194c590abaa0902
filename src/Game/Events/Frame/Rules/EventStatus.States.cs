namespace Velkora.Game.Events;

// The state of a round, and the time it has left.
partial class EventStatus
{
    /// <summary>The state of an event's round. The numbers are saved and synced, and their order matters.</summary>
    public enum EventState
    {
        NotStart = 0,

        /// <summary>A round is open, but the player hasn't joined it.</summary>
        Started = 100,

        /// <summary>The player has dropped out, and can rejoin later.</summary>
        Fail = 110,
        WaitRejoin = 120,
        Joined = 200,
        Claimable = 300,
        Claimed = 400,

        /// <summary>The round's time has run out before the event's real end.</summary>
        FinishAfterJoin = 450,

        /// <summary>The player has finished, but the round is still running.</summary>
        WaitingFinish = 460,
        Finished = 500,

        /// <summary>The player has seen that the round has ended.</summary>
        FinishChecked = 600,
    }

    public EventState state { get => stateManager.currentState; set => ChangeState(value); }

    /// <summary>Whether the event is in any state but <see cref="EventState.NotStart"/>.</summary>
    public bool IsStarted => state != EventState.NotStart;

    public bool IsStarting => state == EventState.Started;
    public bool HasJoined => state == EventState.Joined;
    public bool IsFailed => state == EventState.Fail;
    public bool IsWaitRejoin => state == EventState.WaitRejoin;
    public bool IsClaimable => state == EventState.Claimable;
    public bool IsClaimed => state == EventState.Claimed;
    public bool IsFinishAfterJoin => state == EventState.FinishAfterJoin;
    public bool IsWaitingFinish => state == EventState.WaitingFinish;
    public bool IsStateFinished => state == EventState.Finished;

    /// <summary>Another name for <see cref="IsFinished"/>: whether time is up or the prize has been claimed.</summary>
    public bool IsEarlyFinished => IsFinished;

    public DateTime EndTime { get => timeManager.EndTime; set => timeManager.EndTime = value; }
    public DateTime? ActualEndTime { get => timeManager.ActualEndTime; set => timeManager.ActualEndTime = value; }
    public DateTime WaitRejoinTime { get => timeManager.WaitRejoinTime; set => timeManager.WaitRejoinTime = value; }
    public float RemainSeconds => timeManager.RemainSeconds;
    public string RemainTimeStr => timeManager.RemainTimeStr;
    public float RemainWaitRejoinSeconds => timeManager.RemainWaitRejoinSeconds;
    public bool IsFinished => timeManager.IsFinished;
    public bool IsRealFinished => timeManager.IsRealFinished;

    /// <inheritdoc cref="EventTimeManager.IsWaitingRejoin"/>
    public bool IsWaitingRejoin => timeManager.IsWaitingRejoin;

    public Event<string> onTimeTick => timeManager.OnTimeTick;
    public Event onTimeOut => timeManager.OnTimeOut;
    public Event<string> onWaitRejoinTimeTick => timeManager.OnWaitRejoinTimeTick;
    public Event onWaitRejoinTimeOut => timeManager.OnWaitRejoinTimeOut;

    /// <inheritdoc cref="EventStateManager.ChangeState"/>
    public void ChangeState(EventState newState) => stateManager.ChangeState(newState);

    public bool IsState(params ReadOnlySpan<EventState> states) => states.Contains(state);

    public bool CanOverridePrize() => state is EventState.NotStart or EventState.WaitRejoin or >= EventState.FinishAfterJoin;

    public void SetWaitRejoin(int seconds) => timeManager.SetWaitRejoin(seconds);

    public void ResetOriginalEndTime() => timeManager.ResetOriginalEndTime();
}
