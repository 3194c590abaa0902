using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>Holds an event's state. <see cref="ChangeState"/> is the only way to change it.</summary>
public sealed class EventStateManager
{
    public EventState currentState;

    [NotStored] EventStatus owner = null!;

    public void Initialize(EventStatus status) => owner = status;

    /// <summary>Changes the state. While a prize can be claimed, ignores earlier states of the same round, which would lose it.</summary>
    public void ChangeState(EventState newState)
    {
        if (newState == currentState) return;
        if (currentState == EventState.Claimable && newState is > EventState.NotStart and < EventState.Claimable) return;
        currentState = newState;
        if (newState == EventState.Finished) owner.FinishedCount++;
        if (newState == EventState.Started) owner.JoinShowed = false;
        owner.OnStateChanged();
        owner.OnStateChange.SafeInvoke(newState);
        owner.Save();
    }
}
