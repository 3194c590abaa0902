namespace Velkora.Game.App;

public sealed class PoolAsset
{
    public AssetReference<Template> assetReference = new();

    /// <summary>Whether the pool survives scene changes.</summary>
    public bool persist;

    /// <summary>The number of objects to create in advance.</summary>
    public int poolSize;
}

/// <summary>Creates pools from a list of templates, and fills them before their objects are needed.</summary>
public sealed class PoolAssetManager : Singleton<PoolAssetManager>
{
    readonly HashSet<SceneObject> spawnedItems = [];
    readonly Dictionary<PoolAsset, ObjectPool> allPools = [];

    public List<PoolAsset> poolAssets = [];

    public IReadOnlySet<SceneObject> SpawnedItems => spawnedItems;

    static Dictionary<string, ObjectPool> SharedPools => Runtime.Current.Get<Registry>().Pools;

    public static ObjectPool? PoolOf(AssetReference<Template> template) => SharedPools.GetValueOrDefault(template.key);

    public void SetupPool()
    {
        foreach (var asset in poolAssets)
        {
            if (AddressableUtil.LoadAsset(asset.assetReference) is not { } template || SharedPools.ContainsKey(template.Key)) continue;
            var pool = SharedPools[template.Key] = allPools[asset] = new(template.Build);
            pool.Prepare(asset.poolSize);
        }
    }

    public void TrackSpawnedItem(SceneObject? item)
    {
        if (item != null) spawnedItems.Add(item);
    }

    public void UntrackDespawnedItem(SceneObject? item)
    {
        if (item != null) spawnedItems.Remove(item);
    }

    public void TryDespawnAllAssets()
    {
        foreach (var pool in allPools.Values) pool.DespawnAll();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        foreach (var (asset, pool) in allPools)
        {
            if (asset.persist) continue;
            SharedPools.Remove(asset.assetReference.key);
            pool.Clear();
        }
    }

    sealed class Registry
    {
        public readonly Dictionary<string, ObjectPool> Pools = [];
    }
}
