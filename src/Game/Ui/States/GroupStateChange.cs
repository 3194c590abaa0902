namespace Velkora.Game.Ui;

/// <summary>One thing, and how it is in a state.</summary>
public interface IStateEntry
{
    void ApplyData();

    /// <summary>Takes over how the thing is now.</summary>
    void SaveData() { }
}

/// <summary>All that holds in the named states.</summary>
public sealed record StateGroup<TEntry>(string state, List<TEntry> entries) where TEntry : IStateEntry
{
    public void ApplyData() => entries.ForEach(entry => entry.ApplyData());
    public void SaveData() => entries.ForEach(entry => entry.SaveData());
}

/// <summary>Applies every group that names the state. Where two of them touch the same thing, the later one wins.</summary>
public abstract class GroupStateChange<TEntry> : BaseStateChange where TEntry : IStateEntry
{
    public List<StateGroup<TEntry>> states = [];

    /// <summary>Whether a state that no group names looks as the first group says.</summary>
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
