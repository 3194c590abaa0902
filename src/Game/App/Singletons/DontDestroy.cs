namespace Velkora.Game.App;

/// <summary>Keeps its object alive across scene changes.</summary>
public sealed class DontDestroy : Component
{
    protected override void OnCreate() => Runtime.Scenes.Persistent.Add(Object);
}
