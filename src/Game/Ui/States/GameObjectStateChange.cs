namespace Velkora.Game.Ui;

/// <summary>Switches objects on and off.</summary>
public sealed class GameObjectStateChange : GroupStateChange<GameObjectState>;

public sealed record GameObjectState(SceneObject obj, bool active) : IStateEntry
{
    public bool active { get; private set; } = active;

    public void ApplyData() => obj.Active = active;
    public void SaveData() => active = obj.Active;
}
