namespace Velkora.Game.Ui;

/// <summary>Changes the look of something when a numbered state is set.</summary>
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

/// <summary>Changes one thing when a numbered state is set. It also works without a <see cref="StateChanger"/>.</summary>
public class StateChange : Component
{
    protected int selectingIndex = -1;

    /// <summary>The number of the state that was last set.</summary>
    public int State => selectingIndex;

    public virtual void ChangeState(int index) => selectingIndex = index;
}
