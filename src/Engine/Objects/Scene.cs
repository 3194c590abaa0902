namespace Velkora.Engine.Objects;

/// <summary>
/// A group of objects that are opened and closed together. While a scene is closed, it can be filled without running any hooks.
/// </summary>
public sealed class Scene(string name)
{
    readonly List<SceneObject> roots = [];

    public string Name { get; } = name;
    public IReadOnlyList<SceneObject> Roots => roots;
    public bool IsOpen { get; private set; }

    /// <summary>Moves an object into this scene as a root, with everything below it.</summary>
    public SceneObject Add(SceneObject root)
    {
        if (root.Transform.Parent != null) root.Transform.SetParent(null);
        if (root.Scene != this)
        {
            root.Scene?.RemoveRoot(root);
            root.SetScene(this);
        }
        AddRoot(root);
        root.Refresh();
        return root;
    }

    /// <summary>Returns the first T in this scene, in tree order.</summary>
    public T? Find<T>(bool includeInactive = false) where T : class
    {
        foreach (var root in roots)
            if (root.GetBelow<T>(includeInactive) is { } found) return found;
        return null;
    }

    internal void Open()
    {
        IsOpen = true;
        foreach (var root in roots.ToArray()) root.Refresh();
    }

    internal void Close()
    {
        while (roots.Count > 0) roots[^1].DestroyNow();
        IsOpen = false;
    }

    internal void AddRoot(SceneObject root)
    {
        if (!roots.Contains(root)) roots.Add(root);
    }

    internal void RemoveRoot(SceneObject root) => roots.Remove(root);
}
