namespace Velkora.Backend;

/// <summary>
/// Handles requests for lives. A member can ask once every four hours. Each teammate can give one life, which waits until the
/// member claims it.
/// </summary>
sealed class Lives(Database store, IDeviceClock clock, Profiles profiles)
{
    const long RequestLifetime = AskLiveReq.OpenHours * Times.Hour;

    /// <summary>Creates a life request, and returns its ID. Players can't get a second one by changing teams.</summary>
    public string Ask(Player asker, long at)
    {
        Refusal.Unless(asker.HasTeam);
        Refusal.If(GetNextRequestTime(asker) != null, ResponeState.DUPLICATE_TRANS);
        store.Run($"DELETE FROM life_asks WHERE player = {asker.Id}");
        store.Run($"DELETE FROM given_lives WHERE receiver = {asker.Id} AND is_claimed");
        return $"{store.Number($"INSERT INTO life_asks (team, player, asked_at) VALUES ({asker.TeamId}, {asker.Id}, {at}) RETURNING id")}";
    }

    public void Give(Player giver, string askId)
    {
        var ask = GetRequests(giver.TeamId).Find(ask => ask.Id == askId && ask.Asker.Id != giver.Id) ?? throw Refusal.Malformed();
        Refusal.If(ask.Givers.Contains(giver.Id), ResponeState.DUPLICATE_TRANS);
        Refusal.If(ask.IsFull, ResponeState.REACHED_LIMIT);
        store.Run($"""
            INSERT INTO given_lives (ask, giver, receiver, given_at, is_claimed)
            VALUES ({ask.Id}, {giver.Id}, {ask.Asker.Id}, {clock.Now()}, {ask.Asker.IsSimulated})
            """);
    }

    public FetchAskLiveRes ListRequests(Player reader) =>
        new() { d = { arr = GetRequests(reader.TeamId).ConvertAll(ask => Row(ask, reader)), nA = GetNextRequestTime(reader) ?? 0 } };

    public FetchHelpedLiveRes ListUnclaimed(Player receiver)
    {
        var unclaimed = store.Rows(row => Row(id: row.GetString(0), giver: profiles.Get(row.GetString(1)), givenAt: row.GetInt64(2)), $"""
            SELECT id, giver, given_at FROM given_lives WHERE receiver = {receiver.Id} AND NOT is_claimed ORDER BY id
            """);
        return new() { d = { arr = unclaimed } };
    }

    public void Claim(Player receiver, ClaimLiveReq request) => Refusal.Unless(null != store.Number($"""
        UPDATE given_lives SET is_claimed = 1 WHERE id = {request.rId} AND receiver = {receiver.Id} AND NOT is_claimed RETURNING id
        """));

    /// <summary>Returns when the player can next ask for lives, or null if they already can.</summary>
    public long? GetNextRequestTime(Player player) => store.Number($"""
        SELECT asked_at + {RequestLifetime} FROM life_asks WHERE player = {player.Id} AND abs({clock.Now()} - asked_at) < {RequestLifetime}
        """);

    /// <summary>Returns the life requests of everyone who is still a member, newest first.</summary>
    public List<LifeRequest> GetRequests(int team) => store.Rows(row => Read(row.GetString(0), row.GetString(1), row.GetInt64(2)), $"""
        SELECT id, player, asked_at FROM members JOIN life_asks USING (player, team)
        WHERE team = {team} AND abs({clock.Now()} - asked_at) < {RequestLifetime} ORDER BY asked_at DESC, id DESC
        """);

    LifeRequest Read(string id, string asker, long askedAt) =>
        new(id, profiles.Get(asker), askedAt, store.Rows(row => row.GetString(0), $"SELECT giver FROM given_lives WHERE ask = {id}"));

    static AskLiveItemDataRes Row(LifeRequest ask, Player reader) => ask.Asker.AddIdentity(new AskLiveItemDataRes
    {
        ti = ask.AskedAt,
        avl = ask.Asker.Id != reader.Id && !ask.IsFull && !ask.Givers.Contains(reader.Id),
        sz = AskLiveReq.MaxLives,
        lv = ask.Asker.Level,
        rId = ask.Id,
        co = ask.Givers.Count,
    });

    static HelpedLiveItemDataRes Row(string id, Player giver, long givenAt) =>
        giver.AddIdentity(new HelpedLiveItemDataRes { ti = givenAt, lv = giver.Level, rId = id });
}
