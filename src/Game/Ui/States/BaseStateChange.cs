namespace Velkora.Game.Ui;

/// <summary>
/// Changes one aspect of the interface when a named state is set. It also works without a <see cref="StateChangeManager"/>.
/// </summary>
public abstract class BaseStateChange : Component
{
    public virtual void ChangeState(string? state) { }

    /// <summary>Returns whether a list of states, such as "Locked|Disable", contains the given one. The names must match exactly.</summary>
    protected static bool ContainsState(string states, string? state) => state != null && states.Split('|').Contains(state);
}
