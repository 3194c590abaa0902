namespace Velkora.Game.App;

/// <summary>A scene's list of templates that each carry one manager, for those that are made when they are first needed.</summary>
public sealed class SpawnSingletonManager : Singleton<SpawnSingletonManager>
{
    readonly Dictionary<string, AssetHandle<Template>> loadedHandles = [];

    public List<AssetReference<Template>?> spawnSingletonList = [];

    /// <summary>A new T, on an object that isn't in any scene yet, from the first template that has one.</summary>
    public T? GetInstance<T>() where T : Component
    {
        foreach (var reference in spawnSingletonList)
            if (Load(reference)?.Build().Get<T>() is { } found) return found;
        return null;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        foreach (var handle in loadedHandles.Values) handle.Release();
        loadedHandles.Clear();
    }

    /// <summary>A template that can't be loaded is tried again the next time.</summary>
    Template? Load(AssetReference<Template>? reference)
    {
        if (!AddressableUtil.IsAddressableValid(reference)) return null;
        if (loadedHandles.TryGetValue(reference.key, out var known)) return known.Result;
        var handle = Runtime.Assets.Load<Template>(reference.key);
        handle.Complete();
        if (handle.Status == AssetStatus.Succeeded) loadedHandles[reference.key] = handle;
        else handle.Release();
        return handle.Result;
    }
}
