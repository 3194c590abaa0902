using System.Runtime.CompilerServices;

namespace Velkora.Game.App;

/// <summary>A group of global events. All their listeners are removed when the hub is disabled or destroyed.</summary>
public abstract class EventHub<T> : Singleton<T> where T : EventHub<T>
{
    protected static NamedEvents Events => Runtime.Current.Get<NamedEvents>();

    /// <summary>Removes every listener from every event.</summary>
    public static void ClearDelegates() => Events.Clear();

    protected override void OnDisable()
    {
        if (Existing == this) ClearDelegates();
    }

    /// <summary>The events by name. Each is created on first use.</summary>
    protected sealed class NamedEvents
    {
        readonly Dictionary<string, IEvent> events = [];

        /// <summary>Returns the event that is named after the calling member.</summary>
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
}
