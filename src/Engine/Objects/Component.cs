using System.Collections;

namespace Velkora.Engine.Objects;

/// <summary>Called once a frame, after the physics steps.</summary>
public interface IUpdate { void Update(); }

/// <summary>Called once a frame, after routines and tweens, before layout and drawing.</summary>
public interface ILateUpdate { void LateUpdate(); }

/// <summary>Called before every physics step.</summary>
public interface IPhysicsUpdate { void PhysicsUpdate(); }

/// <summary>
/// Behaviour of a scene object. Its hooks run in this order: <see cref="OnCreate"/> once, when its object first comes
/// to life, <see cref="OnEnable"/> each time it is switched on, <see cref="OnStart"/> once, before its first update,
/// <see cref="OnDisable"/> and <see cref="OnDestroy"/>.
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

    /// <summary>This component's own switch.</summary>
    public bool Enabled
    {
        get => enabled;
        set { enabled = value; if (Object != null) UpdateIsOn(); }
    }

    /// <summary>True while it is switched on and its object is live.</summary>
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
    /// Runs the steps up to their first wait, then on with the frames, until they end or this object is switched off.
    /// Nothing starts on an object that isn't live. A failing step ends the routine and calls <paramref name="failed"/>.
    /// </summary>
    public Routine? StartRoutine(IEnumerator steps, Action? failed = null) =>
        Object.IsLive && !IsDestroyed ? Runtime.Routines.Start(steps, this, failed) : null;

    public void StopRoutines()
    {
        for (int i = Routines?.Count - 1 ?? -1; i >= 0; i--) Routines![i].Stop();
    }

    /// <summary>Listens until this component ends. What is being raised just then still reaches it. Listening twice counts once.</summary>
    public void Listen<TListener>(EventBase<TListener> to, TListener listener) where TListener : Delegate
    {
        to.AddOnce(listener);
        (subscriptions ??= []).Add(() => to.Remove(listener));
    }

    /// <summary>Ends this component alone, when the frame is over.</summary>
    public void Destroy() => Runtime.Scenes.EndLater(this);

    /// <summary>Ends this component alone, now.</summary>
    public void DestroyNow()
    {
        if (IsDestroyed) return;
        End();
        Object.Forget(this);
    }

    /// <summary>For the engine's own parts: <see cref="IsOn"/> changed, whatever a derived class does in its hooks.</summary>
    internal virtual void Switched() { }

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
        Switched();
        if (on)
        {
            Runtime.Scenes.Enlist(this);
            Runtime.Log.Guard(OnEnable);
        }
        else
        {
            Runtime.Scenes.Dismiss(this);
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
