namespace Velkora.Game.Ui;

/// <summary>An object, with its settings in a state.</summary>
public interface IStateEntry
{
    void ApplyData();

    /// <summary>Stores the object's current settings.</summary>
    void SaveData() { }
}

/// <summary>The settings of all objects in one or more states.</summary>
/// <param name="state">The names of the states, such as "Locked|Disable".</param>
public sealed record StateGroup<TEntry>(string state, List<TEntry> entries) where TEntry : IStateEntry
{
    public void ApplyData() => entries.ForEach(entry => entry.ApplyData());
    public void SaveData() => entries.ForEach(entry => entry.SaveData());
}

/// <summary>Applies every group that names the state. If two of them change the same thing, the later one wins.</summary>
public abstract class GroupStateChange<TEntry> : BaseStateChange where TEntry : IStateEntry
{
    public List<StateGroup<TEntry>> states = [];

    /// <summary>Whether the first group applies in states that no group names.</summary>
    protected virtual bool HasDefault => false;

    public override void ChangeState(string? state)
    {
        bool isKnown = false;
        foreach (var group in states)
        {
            if (!ContainsState(group.state, state)) continue;
            group.ApplyData();
            isKnown = true;
        }
        if (!isKnown && HasDefault && states.Count > 0) states[0].ApplyData();
    }
}
