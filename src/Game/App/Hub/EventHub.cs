using System.Runtime.CompilerServices;

namespace Velkora.Game.App;

/// <summary>Events that anybody can reach. When the scene of their hub ends, they lose all their listeners.</summary>
public abstract class EventHub<T> : Singleton<T> where T : EventHub<T>
{
    protected static NamedEvents Events => Runtime.Current.Get<NamedEvents>();

    /// <summary>Takes away every listener of every event.</summary>
    public static void ClearDelegates() => Events.Clear();

    protected override void OnDisable()
    {
        if (Existing == this) ClearDelegates();
    }

    /// <summary>Each is made when it is first asked for.</summary>
    protected sealed class NamedEvents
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
}
