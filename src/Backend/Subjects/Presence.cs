namespace Velkora.Backend;

/// <summary>Who is online, and when everyone else was last seen.</summary>
sealed class Presence(Database store, IDeviceClock clock, Sessions sessions)
{
    const long SimulatedVisit = 15 * Times.Minute;

    public PingRes Ping(Session session, PingReq request)
    {
        store.Run($"""
            INSERT INTO presence (player, seen_at) VALUES ({session.PlayerId}, {clock.Now()})
            ON CONFLICT DO UPDATE SET seen_at = excluded.seen_at
            """);
        return new() { d = { ti = (int)(clock.Now() / Times.Second) } };
    }

    public (bool IsOnline, long SeenAt) Of(Player player)
    {
        if (player.IsSimulated) return OfSimulated(player.Number);
        if (sessions.All.Any(session => session.PlayerId == player.Id)) return (true, clock.Now());
        return (false, store.Number($"SELECT seen_at FROM presence WHERE player = {player.Id}") ?? player.LevelSince);
    }

    public long GetLastMessageTime(string id) => store.Number($"SELECT spoke_at FROM presence WHERE player = {id}") ?? 0;

    public void RecordMessage(string id) => store.Run($"""
        INSERT INTO presence (player, seen_at, spoke_at) VALUES ({id}, {clock.Now()}, {clock.Now()})
        ON CONFLICT DO UPDATE SET seen_at = excluded.seen_at, spoke_at = excluded.spoke_at
        """);

    /// <summary>
    /// Returns whether a simulated player is online, and when they were last seen. Each has a rhythm of their own, and comes
    /// online every half hour to every two hours.
    /// </summary>
    (bool IsOnline, long SeenAt) OfSimulated(int number)
    {
        long rhythm = (2 + number % 7) * SimulatedVisit;
        long sinceArrival = (clock.Now() + number * 11 * Times.Minute) % rhythm;
        return (sinceArrival < SimulatedVisit, clock.Now() - Math.Max(sinceArrival - SimulatedVisit, 0));
    }
}
