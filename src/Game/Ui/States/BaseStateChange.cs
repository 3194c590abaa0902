namespace Velkora.Game.Ui;

/// <summary>Changes one kind of thing by the name of a state. It can also be used alone.</summary>
public abstract class BaseStateChange : Component
{
    public virtual void ChangeState(string? state) { }

    /// <summary>Several names are written as "Locked|Disable". They count exactly as they stand there.</summary>
    protected static bool ContainsState(string states, string? state) => state != null && states.Split('|').Contains(state);
}
