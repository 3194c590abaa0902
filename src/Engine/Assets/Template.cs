namespace Velkora.Engine.Assets;

/// <summary>A pattern for scene objects.</summary>
public sealed class Template(string key, Func<SceneObject> build)
{
    public string Key { get; } = key;

    /// <summary>A new object, wired and detached: it comes to life when it is added to a scene or another object.</summary>
    public SceneObject Build() => build();
}
