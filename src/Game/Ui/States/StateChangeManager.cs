namespace Velkora.Game.Ui;

/// <summary>
/// Changes the look of a part of the screen when a named state, such as "Locked", is set. Whatever the new state doesn't mention
/// stays as it is. Builders define the states with <see cref="When"/>.
/// </summary>
public sealed class StateChangeManager : Component
{
    public List<BaseStateChange> stateChanges = [];

    public void ChangeState(string? state)
    {
        foreach (var change in stateChanges) change.ChangeState(state);
    }

    /// <summary>Defines what applies in these states: <c>When("Locked|Disable").Hide(icon).Color(label, gray)</c>.</summary>
    public StateLook When(string states) => new(this, states);
}
