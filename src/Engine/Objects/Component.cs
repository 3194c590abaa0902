using System.Collections;

namespace Velkora.Engine.Objects;

/// <summary>Called once a frame, after the physics steps.</summary>
public interface IUpdate { void Update(); }

/// <summary>Called once a frame, after routines and tweens, before layout and drawing.</summary>
public interface ILateUpdate { void LateUpdate(); }

/// <summary>Called before every physics step.</summary>
public interface IPhysicsUpdate { void PhysicsUpdate(); }

/// <summary>
/// A behaviour of a scene object. Its hooks run in this order: <see cref="OnCreate"/> once, when its object first becomes
/// live, <see cref="OnEnable"/> whenever <see cref="IsOn"/> becomes true, <see cref="OnStart"/> once, before its first
/// update, <see cref="OnDisable"/> whenever <see cref="IsOn"/> becomes false, and <see cref="OnDestroy"/>.
/// </summary>
public abstract class Component : IOwner
{
    List<Action>? subscriptions;
    bool enabled = true;
    bool isCreated, isEnding;

    public SceneObject Object { get; internal set; } = null!;
    public Transform Transform => Object.Transform;
    public Runtime Runtime => Object.Runtime;
    public string Name => Object.Name;
    public bool IsDestroyed { get; private set; }

    /// <summary>Whether this component itself is enabled, even if its object isn't live.</summary>
    public bool Enabled
    {
        get => enabled;
        set { enabled = value; if (Object != null) UpdateIsOn(); }
    }

    /// <summary>True while the component is enabled and its object is live.</summary>
    public bool IsOn { get; private set; }

    internal bool IsStarted { get; set; }
    internal List<Routine>? Routines { get; set; }

    protected virtual void OnCreate() { }
    protected virtual void OnEnable() { }
    protected virtual void OnStart() { }
    protected virtual void OnDisable() { }
    protected virtual void OnDestroy() { }

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>
    /// Runs the steps up to their first wait, and then frame by frame until they end or this object is deactivated. Does
    /// nothing and returns null if the object isn't live. An exception ends the routine and calls <paramref name="failed"/>.
    /// </summary>
    public Routine? StartRoutine(IEnumerator steps, Action? failed = null) =>
        Object.IsLive && !IsDestroyed ? Runtime.Routines.Start(steps, this, failed) : null;

    public void StopRoutines()
    {
        for (int i = Routines?.Count - 1 ?? -1; i >= 0; i--) Routines![i].Stop();
    }

    /// <summary>
    /// Listens to an event until this component is destroyed. A call that is under way at that moment still reaches the
    /// listener. A listener that is added twice is still called only once.
    /// </summary>
    public void Listen<TListener>(EventBase<TListener> to, TListener listener) where TListener : Delegate
    {
        to.AddOnce(listener);
        (subscriptions ??= []).Add(() => to.Remove(listener));
    }

    /// <summary>Destroys this component, but not its object, at the end of the frame.</summary>
    public void Destroy() => Runtime.Scenes.DestroyLater(this);

    /// <summary>Destroys this component, but not its object, immediately.</summary>
    public void DestroyNow()
    {
        if (IsDestroyed) return;
        End();
        Object.Remove(this);
    }

    /// <summary>
    /// Called when <see cref="IsOn"/> has changed. The engine's own components use this because derived classes may override the hooks.
    /// </summary>
    internal virtual void OnIsOnChanged() { }

    internal void Start()
    {
        if (IsStarted || !IsOn) return;
        IsStarted = true;
        Runtime.Log.Guard(OnStart);
    }

    internal void UpdateIsOn()
    {
        if (IsDestroyed) return;
        if (Object.IsLive && !isCreated && !isEnding)
        {
            isCreated = true;
            Runtime.Log.Guard(OnCreate);
        }
        if (!Object.IsLive) StopRoutines();
        bool on = enabled && Object.IsLive && !IsDestroyed;
        if (on == IsOn) return;
        IsOn = on;
        OnIsOnChanged();
        if (on)
        {
            Runtime.Scenes.StartUpdating(this);
            Runtime.Log.Guard(OnEnable);
        }
        else
        {
            Runtime.Scenes.StopUpdating(this);
            Runtime.Log.Guard(OnDisable);
        }
    }

    internal void End()
    {
        if (isEnding) return;
        isEnding = true;
        enabled = false;
        StopRoutines();
        UpdateIsOn();
        if (isCreated) Runtime.Log.Guard(OnDestroy);
        IsDestroyed = true;
        foreach (var leave in subscriptions ?? []) leave();
        subscriptions = null;
    }
}
