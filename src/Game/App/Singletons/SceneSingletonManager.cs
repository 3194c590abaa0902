namespace Velkora.Game.App;

/// <summary>A scene's own list of managers. They take priority over any others that could be found.</summary>
public sealed class SceneSingletonManager : Singleton<SceneSingletonManager>
{
    public List<SceneObject?> singletons = [];

    public T? GetInstance<T>() where T : Component
    {
        foreach (var entry in singletons)
            if (entry?.Get<T>() is { } found) return found;
        return null;
    }
}
