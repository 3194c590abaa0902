namespace Velkora.Game.Ui;

/// <summary>
/// Changes the look of a part of the screen by the name of a state, such as "Locked". Each of its switchers knows what belongs
/// to which state; what the new one doesn't name stays as it is. Builders fill it with <see cref="When"/>.
/// </summary>
public sealed class StateChangeManager : Component
{
    public List<BaseStateChange> stateChanges = [];

    public void ChangeState(string? state)
    {
        foreach (var change in stateChanges) change.ChangeState(state);
    }

    /// <summary>What follows holds in these states: <c>When("Locked|Disable").Hide(icon).Color(label, gray)</c>.</summary>
    public StateLook When(string states) => new(this, states);
}
