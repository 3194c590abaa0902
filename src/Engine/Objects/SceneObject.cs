namespace Velkora.Engine.Objects;

/// <summary>
/// A named object in a scene: a transform, and the components that give it its looks and behaviour. It becomes live when
/// it, or an object above it, is added to an open scene. Until then, it can be set up without running any hooks.
/// </summary>
public sealed class SceneObject : IOwner
{
    readonly List<Component> components = [];
    bool active = true;
    Scene? scene;

    public SceneObject(string name, Transform? parent = null, Transform? transform = null)
    {
        Name = name;
        Runtime = Runtime.Current;
        Transform = transform ?? parent?.MakeChild() ?? new Transform();
        Transform.Object = this;
        if (parent != null) Transform.SetParent(parent, keepWorld: false);
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";
    public int Layer { get; set; }
    public Runtime Runtime { get; }
    public Transform Transform { get; }
    public Scene? Scene => scene;
    public bool IsDestroyed { get; private set; }
    public IReadOnlyList<Component> Components => components;
    internal ObjectPool? Pool { get; set; }

    /// <summary>Whether this object itself is active, even if one above it isn't.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            Refresh();
            Transform.Parent?.ChildrenChanged();
        }
    }

    /// <summary>True while this object and all above it are active, in an open scene.</summary>
    public bool IsLive { get; private set; }

    public T Add<T>(T component) where T : Component
    {
        if (IsDestroyed) throw new InvalidOperationException($"{Name} has been destroyed");
        component.Object = this;
        components.Add(component);
        if (IsLive) component.UpdateIsOn();
        return component;
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found && !component.IsDestroyed) return found;
        return null;
    }

    /// <summary>Returns the nearest T on this object or above it.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var place = Transform; place != null; place = place.Parent)
            if (place.Object.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>Returns the first T on this object or below it, in tree order.</summary>
    public T? GetBelow<T>(bool includeInactive = false) where T : class
    {
        if (!active && !includeInactive) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in Transform.Children)
            if (child.Object.GetBelow<T>(includeInactive) is { } found) return found;
        return null;
    }

    /// <summary>Returns every T on this object and below it, in tree order.</summary>
    public IEnumerable<T> AllBelow<T>(bool includeInactive = false) where T : class
    {
        if (!active && !includeInactive) yield break;
        foreach (var component in components)
            if (component is T found && !component.IsDestroyed) yield return found;
        foreach (var child in Transform.Children)
            foreach (var found in child.Object.AllBelow<T>(includeInactive)) yield return found;
    }

    /// <summary>Puts this object back into its pool, or destroys it if it has none. Calling this twice does no harm.</summary>
    public void Despawn()
    {
        if (IsDestroyed) return;
        if (Pool != null) Pool.TakeBack(this);
        else Destroy();
    }

    /// <summary>Destroys this object, with everything below it, at the end of the frame.</summary>
    public void Destroy() => Runtime.Scenes.DestroyLater(this);

    /// <summary>Destroys this object, with everything below it, immediately.</summary>
    public void DestroyNow()
    {
        if (IsDestroyed) return;
        foreach (var child in Transform.Children.ToArray()) child.Object.DestroyNow();
        IsLive = false;
        foreach (var component in components.ToArray()) component.End();
        IsDestroyed = true;
        scene?.RemoveRoot(this);
        scene = null;
        if (Transform.Parent != null) Transform.SetParent(null, keepWorld: false);
    }

    internal void Remove(Component component) => components.Remove(component);

    internal void SetScene(Scene? next)
    {
        scene = next;
        foreach (var child in Transform.Children) child.Object.SetScene(next);
    }

    internal void ParentChanged()
    {
        if (IsDestroyed) return;
        var parent = Transform.Parent?.Object;
        if (parent == null) scene?.AddRoot(this);
        else
        {
            scene?.RemoveRoot(this);
            if (parent.scene != scene) SetScene(parent.scene);
        }
        Refresh();
    }

    /// <summary>Updates whether this object, and everything below it, is live.</summary>
    internal void Refresh()
    {
        bool live = !IsDestroyed && active && scene is { IsOpen: true } && (Transform.Parent?.Object.IsLive ?? true);
        if (live == IsLive) return;
        IsLive = live;
        for (int i = 0; i < components.Count && IsLive == live; i++) components[i].UpdateIsOn();
        for (int i = 0; i < Transform.Children.Count && IsLive == live;)
        {
            var child = Transform.Children[i];
            child.Object.Refresh();
            bool stayed = i < Transform.Children.Count && Transform.Children[i] == child;
            if (stayed) i++;
        }
    }
}
