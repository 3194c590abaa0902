namespace Velkora.Engine.Objects;

/// <summary>What all events have in common, whatever their arguments are.</summary>
public interface IEvent
{
    void Clear();
}

/// <summary>
/// An event that calls its listeners in the order in which they were added. Each call goes to those on the list when it
/// begins, so listeners may add and remove others while they run.
/// </summary>
[NotStored]
public abstract class EventBase<TListener> : IEvent where TListener : Delegate
{
    protected TListener[] Listeners { get; private set; } = [];

    public bool HasListeners => Listeners.Length > 0;

    public void Add(TListener listener) => Listeners = [.. Listeners, listener];

    /// <summary>Adds a listener. If it has been added before, it moves to the end of the list.</summary>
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
