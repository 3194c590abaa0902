namespace Velkora.Game.App;

/// <summary>Keeps its object through every change of scene.</summary>
public sealed class DontDestroy : Component
{
    protected override void OnCreate() => Runtime.Scenes.Persistent.Add(Object);
}
