namespace Velkora.Game.Ui;

/// <summary>Shows the objects of the current state, and hides those of all others.</summary>
public sealed class SwitchGOStateChange : BaseStateChange
{
    public List<StateObjectPair> states = [];

    public override void ChangeState(string? state)
    {
        foreach (var pair in states)
            foreach (var each in pair.gameObjects) each.Active = ContainsState(pair.state, state);
    }
}

public sealed record StateObjectPair(string state, params List<SceneObject> gameObjects);
