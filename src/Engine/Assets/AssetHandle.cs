namespace Velkora.Engine.Assets;

public enum AssetStatus { Loading, Succeeded, Failed, Released }

/// <summary>
/// A handle that keeps an asset loaded until it is released. Routines can wait for it; code that can't calls <see cref="Complete"/>.
/// </summary>
public sealed class AssetHandle<T> : IWait where T : class
{
    AssetLoad<T>? load;

    internal AssetHandle(AssetLoad<T> load)
    {
        this.load = load;
        load.AddReference();
    }

    public AssetStatus Status => load?.Status ?? AssetStatus.Released;
    public T? Result => load?.Result;
    public Exception? Error => load?.Error;
    public bool IsDone => Status != AssetStatus.Loading;

    /// <summary>Blocks until the asset has been loaded, or has failed to load.</summary>
    public void Complete() => load?.Complete();

    /// <summary>Releases the asset, which is forgotten with its last handle. Releasing it again does nothing.</summary>
    public void Release()
    {
        load?.RemoveReference();
        load = null;
    }
}
