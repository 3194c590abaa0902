namespace Velkora.Game.App;

/// <summary>A scene's list of templates for managers that are created on first use. Each template contains one manager.</summary>
public sealed class SpawnSingletonManager : Singleton<SpawnSingletonManager>
{
    readonly Dictionary<string, AssetHandle<Template>> loadedHandles = [];

    public List<AssetReference<Template>?> spawnSingletonList = [];

    /// <summary>Creates a T from the first template that contains one. Its object isn't in any scene yet.</summary>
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

    /// <summary>Loads a template. If that fails, it is tried again next time.</summary>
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
