using static Velkora.Game.Events.EventStatus;

namespace Velkora.Game.Events;

/// <summary>The one way in which an event's state changes.</summary>
public sealed class EventStateManager
{
    public EventState currentState;

    [NotStored] EventStatus owner = null!;

    public void Initialize(EventStatus status) => owner = status;

    /// <summary>A prize that waits isn't given up for an earlier state of the same round.</summary>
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
