namespace Velkora.Engine.Assets;

abstract class AssetLoad;

/// <summary>What all handles of an asset share: its result and its reference count.</summary>
sealed class AssetLoad<T>(Func<T> load, Action<AssetLoad> forget) : AssetLoad where T : class
{
    readonly Lazy<T> loaded = new(load);
    int references;

    public AssetStatus Status { get; private set; }
    public T? Result { get; private set; }
    public Exception? Error { get; private set; }

    /// <summary>Loads the asset, on whichever thread asks first. Others wait for it.</summary>
    public T Load() => loaded.Value;

    /// <summary>Waits for the result and stores it. A failure isn't cached: the next request tries again.</summary>
    public void Complete()
    {
        if (Status != AssetStatus.Loading) return;
        try
        {
            Result = Load();
            Status = AssetStatus.Succeeded;
        }
        catch (Exception error)
        {
            Error = error;
            Status = AssetStatus.Failed;
            forget(this);
        }
    }

    public void AddReference() => references++;

    public void RemoveReference()
    {
        if (--references == 0) forget(this);
    }
}
