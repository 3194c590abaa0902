namespace Velkora.Game.Events;

/// <summary>Loads the event assets listed in the calendar, before the icons can appear. Once all have arrived, they stay loaded.</summary>
public sealed class EventAssetLoader
{
    const float LoadTimeout = 10;

    readonly Dictionary<InfoBase, List<AssetHandle<Template>>> eventHandles = [];

    static Runtime Runtime => Runtime.Current;

    /// <param name="onAllAssetsLoaded">Not called if loading times out.</param>
    public IEnumerator LoadEventAssets(IEnumerable<InfoBase> eventInfos, Action<InfoBase> onAssetLoaded, Action? onAllAssetsLoaded)
    {
        eventHandles.Clear();
        foreach (var icon in eventInfos) Begin(icon);
        var pending = eventHandles.Keys.ToList();
        for (double limit = Runtime.Clock.Time + LoadTimeout; pending.Count > 0;)
        {
            if (Runtime.Clock.Time > limit)
            {
                Runtime.Log.Error($"Timeout loading event assets. Remaining: {pending.Count}");
                ReleaseHandles();
                yield break;
            }
            for (int i = pending.Count - 1; i >= 0; i--)
                if (TryFinish(pending[i], onAssetLoaded)) pending.RemoveAt(i);
            yield return null;
        }
        eventHandles.Clear();
        onAllAssetsLoaded.SafeInvoke();
    }

    public void ReleaseHandles()
    {
        foreach (var handle in eventHandles.Values.SelectMany(handles => handles)) handle.Release();
        eventHandles.Clear();
    }

    void Begin(InfoBase icon)
    {
        if (icon.Status is not { } status) WQLogger.LogWarning($"{icon.GetType().Name} has no status: its assets aren't loaded");
        else if (!status.IsAssetReady && LiveOpsConfig.Instance.GetServerEventSetup(status.originalID) is { } setup)
            eventHandles[icon] = setup.assetReferences.ConvertAll(reference => Runtime.Assets.Load<Template>(reference.key));
    }

    bool TryFinish(InfoBase icon, Action<InfoBase> onAssetLoaded)
    {
        var handles = eventHandles[icon];
        if (!handles.TrueForAll(handle => handle.IsDone)) return false;
        if (handles.TrueForAll(handle => handle.Status == AssetStatus.Succeeded))
        {
            icon.Status!.IsAssetReady = true;
            onAssetLoaded(icon);
        }
        else
        {
            Runtime.Log.Error($"Failed to load assets for {icon.Status!.originalID}");
            handles.ForEach(handle => handle.Release());
        }
        return true;
    }
}
