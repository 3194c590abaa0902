namespace Velkora.Game.Ui;

/// <summary>
/// Shows one reward on its way to the player, but gives him nothing. <see cref="SpawnerManager"/> hands it out; whoever takes it
/// says where things appear and where they fly to, and starts it. When the last thing has landed, it goes back by itself.
/// </summary>
public abstract partial class SpawnerBase : AddressableContent, IPooled
{
    /// <summary>The scale at which an item that swells is as large as it is painted.</summary>
    protected const float FullScale = 2.5f;

    readonly List<SceneObject> items = [];

    /// <summary>Where it stood when it was made, seen from the canvas of the rewards: cameras may move.</summary>
    Vector3 originalPosition;

    /// <summary>Makes what flies.</summary>
    public required Func<SceneObject> spawnObj;

    /// <summary>Where things fly to: a counter, an icon.</summary>
    public Transform? targetPosition;

    /// <summary>Called once, when everything has landed.</summary>
    public Event OnSpawnFinished { get; private set; } = new();

    /// <summary>It was handed out; else it was placed in a scene by hand.</summary>
    public bool isInstance;

    static SpawnerManager? Manager => SpawnerManager.Existing;

    public void SetPosition(Vector3 position) => Transform.Position = position;

    public void SetTarget(Transform target) => targetPosition = target;

    public void SetPositionAndTarget(Vector3 position, Transform target)
    {
        SetPosition(position);
        SetTarget(target);
    }

    /// <summary>Registering the same callback twice counts once.</summary>
    public void RegisterSpawnFinish(Action callback) => OnSpawnFinished.AddOnce(callback);

    public virtual void OnSpawn() { }

    /// <summary>Whoever gets it next finds nothing that this use has left.</summary>
    public virtual void OnDespawn()
    {
        foreach (var item in items) item.Destroy();
        items.Clear();
        (targetPosition, OnSpawnFinished) = (null, new());
    }

    /// <summary>It is free again before anybody is told, who may well need the next one.</summary>
    protected virtual void OnFinishSpawn()
    {
        var finished = OnSpawnFinished;
        OnSpawnFinished = new();
        if (isInstance)
        {
            Object.Despawn();
            Manager?.RemoveRunningSpawner(this);
        }
        else if (Manager != null)
        {
            Transform.SetParent(Manager.Transform, keepWorld: false);
            RestoreOriginalPosition();
        }
        EnableBlockRaycast(false);
        finished.SafeInvoke();
    }

    /// <summary>This one alone is called at the end, whoever was registered before.</summary>
    protected void ReplaceSpawnFinish(Action? callback)
    {
        OnSpawnFinished.Clear();
        if (callback != null) OnSpawnFinished.Add(callback);
    }

    /// <summary>Begins an item that stays sharp when it swells. The result is its child, on which its parts go at full size.</summary>
    internal static RectTransform NewSwellingItem(string name)
    {
        var item = new RectTransform();
        new SceneObject(name, transform: item).Add<CanvasGroup>();
        var face = item.Add(Place.Middle(), new Canvas { TakesTouches = false }).Rect;
        face.LocalScale = new(1 / FullScale);
        return face;
    }

    protected void RestoreOriginalPosition() => Transform.Position = Manager?.Transform.ToWorld(originalPosition) ?? originalPosition;

    protected static void EnableBlockRaycast(bool enabled) => Manager?.EnableBlockRaycast(enabled);

    protected override void OnCreate() => originalPosition = Manager?.Transform.ToLocal(Transform.Position) ?? Transform.Position;

    /// <summary>Makes something that flies. It belongs to this spawner until it has landed.</summary>
    protected SceneObject AddItem(Func<SceneObject> template, Vector3 localPosition, float scale, Transform? parent = null)
    {
        var item = template();
        item.Active = false;
        item.Transform.SetParent(parent ?? Transform, keepWorld: false);
        (item.Transform.LocalPosition, item.Transform.LocalScale) = (localPosition, new(scale));
        item.Active = true;
        items.Add(item);
        return item;
    }

    protected void RemoveItem(SceneObject item)
    {
        items.Remove(item);
        item.Destroy();
    }
}
