namespace Velkora.Game.App;

/// <summary>The loaded assets by key, each with the action that releases it.</summary>
sealed class LoadedAssets
{
    readonly AssetCatalogue catalogue = Runtime.Current.Assets;
    readonly Dictionary<string, LoadedAsset> loaded = [];
    readonly List<Action> pending = [];

    public T? Load<T>(string key) where T : class
    {
        if (!loaded.ContainsKey(key))
        {
            var handle = catalogue.Load<T>(key);
            handle.Complete();
            if (!Keep(key, handle)) handle.Release();
        }
        return Find<T>(key);
    }

    public IEnumerator LoadAsync<T>(string key, Action<T>? successAction, Action? failureAction) where T : class
    {
        if (!loaded.ContainsKey(key))
        {
            var handle = catalogue.Load<T>(key);
            bool isKept = false;
            try
            {
                yield return handle;
                isKept = Keep(key, handle);
            }
            finally { if (!isKept) handle.Release(); }
        }
        if (Find<T>(key) is { } asset) successAction?.Invoke(asset);
        else failureAction?.Invoke();
    }

    public void Release(string key)
    {
        if (!loaded.Remove(key, out var asset)) return;
        if (SceneLoader.Instance?.realLoading == true) pending.Add(asset.Release);
        else asset.Release();
    }

    public void ReleasePending()
    {
        foreach (var release in pending) release();
        pending.Clear();
    }

    T? Find<T>(string key) where T : class => (T?)loaded.GetValueOrDefault(key)?.Asset;

    /// <summary>Stores the loaded asset. Returns false if loading failed, or if another load of the same asset finished first.</summary>
    bool Keep<T>(string key, AssetHandle<T> handle) where T : class
    {
        if (handle.Result is { } asset) return loaded.TryAdd(key, new(asset, handle.Release));
        string reason = handle.Error is { } error ? $" Exception: {error.Message}" : "";
        Runtime.Current.Log.Error($"Addressable file for could not be located.{reason}");
        return false;
    }

    sealed record LoadedAsset(object Asset, Action Release);
}
