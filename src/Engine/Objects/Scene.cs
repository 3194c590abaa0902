namespace Velkora.Engine.Objects;

/// <summary>Objects that come and go together. While it is closed it can be filled without a single hook running.</summary>
public sealed class Scene(string name)
{
    readonly List<SceneObject> roots = [];

    public string Name { get; } = name;
    public IReadOnlyList<SceneObject> Roots => roots;
    public bool IsOpen { get; private set; }

    /// <summary>Takes a root, with all below it, into this scene, out of whichever it was in.</summary>
    public SceneObject Add(SceneObject root)
    {
        if (root.Transform.Parent != null) root.Transform.SetParent(null);
        if (root.Scene != this)
        {
            root.Scene?.Forget(root);
            root.Enter(this);
        }
        Take(root);
        root.Refresh();
        return root;
    }

    /// <summary>The first T of this scene, in the order of the tree.</summary>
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

    internal void Take(SceneObject root)
    {
        if (!roots.Contains(root)) roots.Add(root);
    }

    internal void Forget(SceneObject root) => roots.Remove(root);
}
