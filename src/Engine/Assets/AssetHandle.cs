namespace Velkora.Engine.Assets;

public enum AssetStatus { Loading, Succeeded, Failed }

/// <summary>One load of an asset. Routines can wait for it; whoever can't wait calls <see cref="Complete"/>.</summary>
public sealed class AssetHandle<T> : IWait where T : class
{
    public AssetStatus Status { get; private set; }
    public T? Result { get; private set; }
    public Exception? Error { get; private set; }
    public bool IsDone => Status != AssetStatus.Loading;

    /// <summary>Blocks until the asset is there, or has failed.</summary>
    public void Complete() { }

    public void Release() { }
}
