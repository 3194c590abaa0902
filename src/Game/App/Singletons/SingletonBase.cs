namespace Velkora.Game.App;

/// <summary>
/// The base of all managers that exist only once. The first one created stays, and any later one removes itself. Each subclass
/// decides where to look for an instance that isn't known yet.
/// </summary>
public abstract class SingletonBase<T> : Component where T : SingletonBase<T>
{
    /// <summary>The instance if it is already known, otherwise null. Never searches for one or creates one.</summary>
    public static T? Existing
    {
        get => Runtime.Current.Get<InstanceSlot>().Value is { IsDestroyed: false } holder ? holder : null;
        private protected set => Runtime.Current.Get<InstanceSlot>().Value = value;
    }

    protected override void OnCreate()
    {
        if (Existing == null || Existing == this) Existing = (T)this;
        else RemoveDuplicate();
    }

    protected override void OnDestroy()
    {
        if (Existing == this) Existing = null;
    }

    /// <summary>Called when another instance already exists. Removes this one.</summary>
    private protected virtual void RemoveDuplicate()
    {
        Enabled = false;
        Destroy();
    }

    private protected static T? FromSceneList() =>
        typeof(T) == typeof(SceneSingletonManager) ? null : SceneSingletonManager.Instance?.GetInstance<T>();

    sealed class InstanceSlot { public T? Value; }
}
