namespace Velkora.Game.Ui;

/// <summary>Shows one of several objects. An index past the end shows the last one, and a negative index none.</summary>
public sealed class GameObjectChange : StateChange
{
    public SceneObject?[] gameObjects = [];

    public override void ChangeState(int index)
    {
        base.ChangeState(index);
        ChangeObject(index);
    }

    public void ChangeObject(int index)
    {
        int shown = Math.Min(index, gameObjects.Length - 1);
        for (int i = 0; i < gameObjects.Length; i++)
            if (gameObjects[i] is { } each) each.Active = i == shown;
    }
}
