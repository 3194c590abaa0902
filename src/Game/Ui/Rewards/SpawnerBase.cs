namespace Velkora.Game.Ui;

/// <summary>
/// Shows a reward flying to the player, but doesn't give it to them. Get a spawner from <see cref="SpawnerManager"/>, set where
/// things appear and where they fly to, and start it. When the last thing has landed, it returns to its pool by itself.
/// </summary>
public abstract partial class SpawnerBase : AddressableContent, IPooled
{
    /// <summary>Items that swell are painted for this scale, so that they stay sharp.</summary>
    protected const float FullScale = 2.5f;

    readonly List<SceneObject> items = [];

    /// <summary>The initial position, relative to the canvas of the rewards, because cameras may move.</summary>
    Vector3 originalPosition;

    /// <summary>Builds the things that fly.</summary>
    public required Func<SceneObject> spawnObj;

    /// <summary>Where things fly to, such as a counter or an icon.</summary>
    public Transform? targetPosition;

    /// <summary>Raised once, when everything has landed or the animation was skipped.</summary>
    public Event OnSpawnFinished { get; private set; } = new();

    /// <summary>Whether the spawner came from <see cref="SpawnerManager"/>. Otherwise it was placed in a scene by hand.</summary>
    public bool isInstance;

    static SpawnerManager? Manager => SpawnerManager.Existing;

    public void SetPosition(Vector3 position) => Transform.Position = position;

    public void SetTarget(Transform target) => targetPosition = target;

    public void SetPositionAndTarget(Vector3 position, Transform target)
    {
        SetPosition(position);
        SetTarget(target);
    }

    /// <summary>Registers a callback for the end. It is called once, even if it is registered twice.</summary>
    public void RegisterSpawnFinish(Action callback) => OnSpawnFinished.AddOnce(callback);

    public virtual void OnSpawn() { }

    /// <summary>Removes everything that this use has left behind, before the spawner is used again.</summary>
    public virtual void OnDespawn()
    {
        foreach (var item in items) item.Destroy();
        items.Clear();
        (targetPosition, OnSpawnFinished) = (null, new());
    }

    /// <summary>Releases the spawner before it notifies any listeners, because they may need it next.</summary>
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

    /// <summary>Makes this the only callback for the end, whatever was registered before.</summary>
    protected void ReplaceSpawnFinish(Action? callback)
    {
        OnSpawnFinished.Clear();
        if (callback != null) OnSpawnFinished.Add(callback);
    }

    /// <summary>
    /// Creates an item that stays sharp when it swells. Returns a child of it, to which its parts are added at full size.
    /// </summary>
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

    /// <summary>Creates something that flies. It belongs to this spawner until it has landed.</summary>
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
