namespace Velkora.Protocol;

public enum ClientEventType { MechanicCup, EnergyWar, SurvivalBattle, CarRace, WeeklyLeaderboard }

public abstract class EventRequestBase(string command, int eventId, string userId, Type? responseType = null)
    : HttpRequestBase(command, responseType)
{
    public int eId = eventId;
    public string id = userId;

    /// <summary>
    /// Returns the event's digit followed by the day, month and year: 4241226 is the weekly leaderboard on 24 December 2026.
    /// </summary>
    public static int GetEventId(ClientEventType eventType, DateTime today)
    {
        int date = today.Day * 10_000 + today.Month * 100 + today.Year % 100;
        return date + (int)eventType * (today.Day < 10 ? 100_000 : 1_000_000);
    }
}

public sealed class PushEventRequest(ClientEventType eventType, string userId, int sc, DateTime today)
    : EventRequestBase(HttpCommand.PushEvent, GetEventId(eventType, today), userId)
{
    public int sc = sc;
}

public sealed class ReadEventRequest(int eventId, string userId)
    : EventRequestBase(HttpCommand.ReadEvent, eventId, userId, typeof(EventResponse))
{
    public ReadEventRequest(ClientEventType eventType, string userId, DateTime today) : this(GetEventId(eventType, today), userId) { }
}

public sealed class ReadRandomProfileRequest(ClientEventType eventType, string userId, int size, DateTime today)
    : EventRequestBase(HttpCommand.ReadRandomProfiles, GetEventId(eventType, today), userId, typeof(EventResponse))
{
    public int s = size;
}
