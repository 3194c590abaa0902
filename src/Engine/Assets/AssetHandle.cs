namespace Velkora.Engine.Assets;

public enum AssetStatus { Loading, Succeeded, Failed, Released }

/// <summary>
/// One hold on an asset, until its release. Routines can wait for it; whoever can't wait calls <see cref="Complete"/>.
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

    /// <summary>Blocks until the asset is there, or has failed.</summary>
    public void Complete() => load?.Complete();

    /// <summary>The asset is forgotten with its last handle. A second release does nothing.</summary>
    public void Release()
    {
        load?.RemoveReference();
        load = null;
    }
}
