namespace Velkora.Game.Ui;

/// <summary>Provides the spawners, which show rewards flying to the player, and knows which of them are active.</summary>
public sealed class SpawnerManager : Singleton<SpawnerManager>
{
    readonly Dictionary<SpawnerID, ObjectPool> pools = [];
    readonly List<SpawnerBase> runningSpawners = [];

    /// <summary>All spawners there are. If an ID occurs twice, its first entry counts.</summary>
    public required List<SpawnerReference> assetReference;

    /// <summary>The canvas on which rewards fly, above all popups.</summary>
    public required Canvas canvas;

    /// <summary>Blocks all touches while rewards are flying. All spawners share it.</summary>
    public required SceneObject blockRaycastObj;

    /// <summary>Whether a reward is flying to the player.</summary>
    public bool IsSpawning => runningSpawners.Count > 0;

    public IReadOnlyList<SpawnerBase> RunningSpawners => runningSpawners;

    public static SpawnerManager Build()
    {
        var root = new SceneObject("Rewards", transform: new RectTransform());
        var canvas = root.Add(new Canvas { Order = ScreenOrder.Rewards, FillsWindow = true });
        var blocker = canvas.Rect.Add(Place.Fill(), new TouchArea()).Object;
        (blocker.Name, blocker.Active) = ("Blocker", false);
        return root.Add(new SpawnerManager { assetReference = [.. Register()], canvas = canvas, blockRaycastObj = blocker });
    }

    /// <summary>Returns a spawner for one reward, ready to be positioned and started. It returns to its pool by itself.</summary>
    public T GetSpawnerInstance<T>() where T : SpawnerBase
    {
        var reference = assetReference.Find(each => $"{each.id}" == typeof(T).Name);
        if (AddressableUtil.LoadAsset(reference?.reference) is not { } template)
            throw new InvalidOperationException($"There is no template for {typeof(T).Name}");
        var spawner = PoolOf(reference!, template).Spawn(Transform).Get<T>()!;
        runningSpawners.Add(spawner);
        spawner.isInstance = true;
        return spawner;
    }

    public void RemoveRunningSpawner(SpawnerBase spawner) => runningSpawners.Remove(spawner);

    /// <summary>Returns all active spawners to their pools. Whatever was flying is gone, and nothing is called back.</summary>
    public void RemoveAllSpaweners()
    {
        foreach (var spawner in runningSpawners.ToArray())
        {
            spawner.Object.Despawn();
            runningSpawners.Remove(spawner);
        }
    }

    /// <summary>Ends the flights of all event items at once.</summary>
    public void SkipClaimSpawner()
    {
        foreach (var spawner in runningSpawners.OfType<EventItemSpawner>().ToArray()) spawner.SkipSpawn();
    }

    public void EnableBlockRaycast(bool enable) => blockRaycastObj.Active = enable;

    public void SetActive(bool active) => Object.Active = active;

    public void OnSceneChangeCallback(SceneName sceneName)
    {
        RemoveAllSpaweners();
        EnableBlockRaycast(false);
    }

    protected override void OnStart() => Listen(SceneLoader.Instance!.OnSceneChange, OnSceneChangeCallback);

    /// <summary>Registers the templates, each under its spawner's name.</summary>
    static IEnumerable<SpawnerReference> Register()
    {
        foreach (var (id, build) in NamedBuilders<SpawnerID, SpawnerBase>.All)
        {
            Runtime.Current.Assets.AddTemplate($"{id}", () => build().Object);
            yield return new() { id = id, reference = new($"{id}") };
        }
    }

    ObjectPool PoolOf(SpawnerReference reference, Template template) =>
        pools.TryGetValue(reference.id, out var pool) ? pool
        : pools[reference.id] = AddressableContent.NewPool(template, reference.reference);
}
