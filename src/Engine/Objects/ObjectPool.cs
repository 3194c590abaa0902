namespace Velkora.Engine.Objects;

/// <summary>For components that need to know when their pooled object is taken into use, and when it is put back.</summary>
public interface IPooled
{
    void OnSpawn();
    void OnDespawn();
}

/// <summary>
/// Keeps objects of one kind to be used again. <see cref="SceneObject.Despawn"/> puts one back: its routines and tweens
/// end, and it waits, inactive, as a root of its scene. Spare objects that are destroyed with their scene are forgotten.
/// </summary>
public sealed class ObjectPool(Func<SceneObject> build)
{
    readonly List<SceneObject> all = [];
    readonly List<SceneObject> spares = [];
    Quaternion rotation;
    Vector3 scale;

    /// <summary>Builds this many objects in advance.</summary>
    public void Prepare(int count)
    {
        while (count-- > 0)
        {
            var made = Build();
            made.Active = false;
            spares.Add(made);
        }
    }

    /// <summary>
    /// Takes the object that was put back last, or builds a new one, and activates it under the parent or in the active scene.
    /// Its rotation and scale are reset to what they were when it was built. Everything else is as its last user left it.
    /// </summary>
    public SceneObject Spawn(Transform? parent = null)
    {
        var spawned = TakeSpare() ?? Build();
        (spawned.Transform.LocalRotation, spawned.Transform.LocalScale) = (rotation, scale);
        if (parent != null) spawned.Transform.SetParent(parent, keepWorld: false);
        else spawned.Runtime.Scenes.Active.Add(spawned);
        spawned.Active = true;
        for (int i = 0; i < spawned.Components.Count; i++) (spawned.Components[i] as IPooled)?.OnSpawn();
        return spawned;
    }

    /// <summary>Puts back all objects that are in use.</summary>
    public void DespawnAll()
    {
        foreach (var each in all.ToArray()) each.Despawn();
    }

    /// <summary>Destroys the spare objects.</summary>
    public void Clear()
    {
        while (TakeSpare() is { } spare) spare.DestroyNow();
    }

    internal void TakeBack(SceneObject used)
    {
        if (!used.Active && spares.Contains(used)) return;
        for (int i = 0; i < used.Components.Count; i++) (used.Components[i] as IPooled)?.OnDespawn();
        used.Runtime.Tweens.KillBelow(used);
        spares.Remove(used);
        spares.Add(used);
        used.Active = false;
        used.Transform.SetParent(null, keepWorld: false);
    }

    SceneObject Build()
    {
        all.RemoveAll(each => each.IsDestroyed);
        var made = build();
        made.Pool = this;
        (rotation, scale) = (made.Transform.LocalRotation, made.Transform.LocalScale);
        all.Add(made);
        return made;
    }

    /// <summary>Skips objects that have been destroyed, or activated again by their last user.</summary>
    SceneObject? TakeSpare()
    {
        while (spares.Count > 0)
        {
            var spare = spares[^1];
            spares.RemoveAt(spares.Count - 1);
            if (spare is { IsDestroyed: false, Active: false }) return spare;
        }
        return null;
    }
}
