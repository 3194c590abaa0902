namespace Velkora.Backend;

/// <summary>The players' scores in events, and the opponents that events can show.</summary>
sealed class EventScores(Database store, IDeviceClock clock, Profiles profiles, RandomSource random)
{
    const int EventsKept = 64;

    public HttpResponseBase Push(PushEventRequest request)
    {
        store.Run($"""
            INSERT OR REPLACE INTO event_scores (player, event, score, scored_at)
            VALUES ({request.id}, {request.eId}, {request.sc}, {clock.Now()})
            """);
        store.Run($"""
            DELETE FROM event_scores WHERE rowid IN
                (SELECT rowid FROM event_scores WHERE player = {request.id} ORDER BY rowid DESC LIMIT -1 OFFSET {EventsKept})
            """);
        return new();
    }

    public EventResponse Read(ReadEventRequest request)
    {
        var ranking = Ranking(request.eId);
        return Reply(request, ranking, ranking.Take(Leaderboards.Length));
    }

    public EventResponse DrawOpponents(ReadRandomProfileRequest request)
    {
        Refusal.Unless(request.s is >= 0 and <= Leaderboards.Length);
        var others = store.Rows(row => row.GetString(0), $"SELECT id FROM players WHERE level > 0 AND id != {request.id} ORDER BY number");
        random.Shuffle(others);
        return Reply(request, Ranking(request.eId), others.Take(request.s));
    }

    List<string> Ranking(int eventId) =>
        store.Rows(row => row.GetString(0), $"SELECT player FROM event_scores WHERE event = {eventId} ORDER BY score DESC, scored_at");

    /// <summary>Creates the reply. The rank is 0 if the player has no score.</summary>
    EventResponse Reply(EventRequestBase request, List<string> ranking, IEnumerable<string> shown) => new()
    {
        data =
        {
            arr = [.. shown.Select(id => Row(request.eId, profiles.Get(id)))],
            rk = 1 + ranking.IndexOf(request.id),
            sc = ScoreOf(request.eId, request.id),
        },
    };

    int ScoreOf(int eventId, string id) =>
        (int)(store.Number($"SELECT score FROM event_scores WHERE player = {id} AND event = {eventId}") ?? 0);

    EventResItemData Row(int eventId, Player player) =>
        player.Describe(new EventResItemData { eId = eventId, sc = ScoreOf(eventId, player.Id) });
}
