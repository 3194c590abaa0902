namespace Velkora.Engine.Assets;

abstract class AssetLoad;

/// <summary>What all handles of one asset share: its result, and the count of those who hold it.</summary>
sealed class AssetLoad<T>(Func<T> load, Action<AssetLoad> forget) : AssetLoad where T : class
{
    readonly Lazy<T> work = new(load);
    int holders;

    public AssetStatus Status { get; private set; }
    public T? Result { get; private set; }
    public Exception? Error { get; private set; }

    /// <summary>Does the work, on whichever thread asks first. The others wait for it.</summary>
    public T Work() => work.Value;

    /// <summary>Takes over the result. A failure isn't kept: the next who asks tries again.</summary>
    public void Complete()
    {
        if (Status != AssetStatus.Loading) return;
        try
        {
            Result = Work();
            Status = AssetStatus.Succeeded;
        }
        catch (Exception error)
        {
            Error = error;
            Status = AssetStatus.Failed;
            forget(this);
        }
    }

    public void AddReference() => holders++;

    public void RemoveReference()
    {
        if (--holders == 0) forget(this);
    }
}
