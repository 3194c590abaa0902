namespace Velkora.Game.Ui;

/// <summary>Raises the event that belongs to the new state.</summary>
public sealed class EventStateChange : GroupStateChange<EventChangeState>
{
    protected override bool HasDefault => true;
}

public sealed record EventChangeState(Event Event) : IStateEntry
{
    public void ApplyData() => Event.Invoke();
}
