namespace Velkora.Game.App;

/// <summary>
/// What all managers share that exist once: the first to come to life is the one, and whoever comes later leaves again.
/// Each kind says where its one is looked for while nobody knows it.
/// </summary>
public abstract class SingletonBase<T> : Component where T : SingletonBase<T>
{
    /// <summary>The one that is there already: nothing is searched and nothing made.</summary>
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

    /// <summary>Another one was here first.</summary>
    private protected virtual void RemoveDuplicate()
    {
        Enabled = false;
        Destroy();
    }

    private protected static T? FromSceneList() =>
        typeof(T) == typeof(SceneSingletonManager) ? null : SceneSingletonManager.Instance?.GetInstance<T>();

    sealed class InstanceSlot { public T? Value; }
}
