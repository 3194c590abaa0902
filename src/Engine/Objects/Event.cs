namespace Velkora.Engine.Objects;

/// <summary>What every event can do, whatever its arguments are.</summary>
public interface IEvent
{
    void Clear();
}

/// <summary>
/// Listeners in the order in which they were added. Raising works on the list as it was at that moment,
/// so a listener may add and remove while it runs.
/// </summary>
[NotStored]
public abstract class EventBase<TListener> : IEvent where TListener : Delegate
{
    protected TListener[] Listeners { get; private set; } = [];

    public bool HasListeners => Listeners.Length > 0;

    public void Add(TListener listener) => Listeners = [.. Listeners, listener];

    /// <summary>Adding the same one twice counts once.</summary>
    public void AddOnce(TListener listener)
    {
        Remove(listener);
        Add(listener);
    }

    public void Remove(TListener listener) => Listeners = Array.FindAll(Listeners, each => !each.Equals(listener));

    public void Clear() => Listeners = [];
}

public class Event : EventBase<Action>
{
    public void Invoke()
    {
        foreach (var listener in Listeners) listener();
    }
}

public class Event<T> : EventBase<Action<T>>
{
    public void Invoke(T value)
    {
        foreach (var listener in Listeners) listener(value);
    }
}

public class Event<T1, T2> : EventBase<Action<T1, T2>>
{
    public void Invoke(T1 first, T2 second)
    {
        foreach (var listener in Listeners) listener(first, second);
    }
}

public class Event<T1, T2, T3> : EventBase<Action<T1, T2, T3>>
{
    public void Invoke(T1 first, T2 second, T3 third)
    {
        foreach (var listener in Listeners) listener(first, second, third);
    }
}

public class Event<T1, T2, T3, T4> : EventBase<Action<T1, T2, T3, T4>>
{
    public void Invoke(T1 first, T2 second, T3 third, T4 fourth)
    {
        foreach (var listener in Listeners) listener(first, second, third, fourth);
    }
}
