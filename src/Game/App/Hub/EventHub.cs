using System.Runtime.CompilerServices;

namespace Velkora.Game.App;

/// <summary>Events by name, each made when it is first asked for, that can all be emptied at once.</summary>
public abstract class EventHub
{
    readonly Dictionary<string, IEvent> events = [];

    /// <summary>The event that is named after the member that asks for it.</summary>
    public TEvent Get<TEvent>([CallerMemberName] string name = "") where TEvent : class, IEvent, new()
    {
        if (events.TryGetValue(name, out var found)) return (TEvent)found;
        var made = new TEvent();
        events[name] = made;
        return made;
    }

    public void Clear()
    {
        foreach (var each in events.Values) each.Clear();
    }
}
