namespace Velkora.Engine.Assets;

/// <summary>A template from which scene objects are built.</summary>
public sealed class Template(string key, Func<SceneObject> build)
{
    public string Key { get; } = key;

    /// <summary>Builds a new object, complete but detached. It comes to life when it is added to a scene or another object.</summary>
    public SceneObject Build() => build();
}
