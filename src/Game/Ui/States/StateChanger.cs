namespace Velkora.Game.Ui;

/// <summary>Changes the look of something by the number of a state.</summary>
public sealed class StateChanger : Component
{
    public StateChange[] states = [];
    public int currentState;

    public void ChangeState(int state)
    {
        currentState = state;
        foreach (var each in states) each.ChangeState(state);
    }
}

/// <summary>Changes one thing by the number of a state. It can also be used alone.</summary>
public class StateChange : Component
{
    protected int selectingIndex = -1;

    /// <summary>The number that was last given.</summary>
    public int State => selectingIndex;

    public virtual void ChangeState(int index) => selectingIndex = index;
}
