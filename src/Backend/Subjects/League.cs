namespace Velkora.Backend;

/// <summary>
/// Groups of thirty players who collect crowns for a week. Players stay in their group after it has ended and see its final
/// standings, until the game starts again from zero crowns.
/// </summary>
sealed class League(Database store, IDeviceClock clock, Profiles profiles, RandomSource random)
{
    const int GroupSize = 30, MaxRealPlayers = 5;
    const double TopPace = 1400, PaceStep = 0.9, WeekLength = 7 * TimeSpan.MillisecondsPerDay;

    long ThisWeek => clock.UtcNow.StartOfWeek().ToUnixMilliseconds();

    public JoinRoyalLeagueRes Read(Session session, JoinRoyalLeagueReq request)
    {
        long group = GroupOf(session.PlayerId);
        var standings = Standings(group);
        return new() { d = { arr = standings.ConvertAll(standing => Row(group, standing)), rk = RankIn(standings, session.PlayerId) } };
    }

    public ScoreRoyalLeagueRes Score(Session session, ScoreRoyalLeagueReq request)
    {
        string id = session.PlayerId;
        long group = GroupOf(id);
        long had = store.Number($"SELECT crowns FROM league_seats WHERE league_group = {group} AND player = {id}")!.Value;
        long crowns = Math.Clamp(had + request.v, 0, int.MaxValue);

        // Players who move on leave their old seat unchanged, because the others may still have to claim their ranks.
        if (crowns == 0 && StartOf(group) != ThisWeek) group = Enroll(id);
        else store.Run($"UPDATE league_seats SET crowns = {crowns} WHERE league_group = {group} AND player = {id}");
        return new() { d = { rk = RankIn(Standings(group), id) } };
    }

    long GroupOf(string id) =>
        store.Number($"SELECT league_group FROM league_seats WHERE player = {id} ORDER BY number DESC LIMIT 1") ?? Enroll(id);

    long StartOf(long group) => store.Number($"SELECT week_start FROM league_groups WHERE id = {group}")!.Value;

    /// <summary>
    /// Adds a player to a group. Real players share groups, and each one after the first replaces the slowest simulated player.
    /// </summary>
    long Enroll(string id)
    {
        long group = GroupWithRoom() ?? CreateGroup();
        store.Run($"INSERT OR REPLACE INTO league_seats (league_group, player) VALUES ({group}, {id})");
        store.Run($"""
            DELETE FROM league_seats WHERE number IN
                (SELECT number FROM league_seats WHERE league_group = {group} ORDER BY pace > 0, pace DESC LIMIT -1 OFFSET {GroupSize})
            """);
        return group;
    }

    long? GroupWithRoom() => store.Number($"""
        SELECT id FROM (SELECT max(id) AS id FROM league_groups WHERE week_start = {ThisWeek})
        WHERE (SELECT count(*) FROM league_seats WHERE league_group = id AND pace = 0) < {MaxRealPlayers}
        """);

    long CreateGroup()
    {
        long group = store.Number($"INSERT INTO league_groups (week_start) VALUES ({ThisWeek}) RETURNING id")!.Value;
        var rivals = store.Rows(row => row.GetString(0), $"""
            SELECT id FROM players WHERE is_simulated ORDER BY level DESC, number LIMIT {SimulatedPlayers.Champions}
            """);
        random.Shuffle(rivals);
        for (int place = 1; place < GroupSize; place++)
        {
            int pace = (int)Math.Round(TopPace * Math.Pow(PaceStep, place));
            store.Run($"INSERT INTO league_seats (league_group, player, pace) VALUES ({group}, {rivals[place - 1]}, {pace})");
        }
        return group;
    }

    /// <summary>
    /// Returns the standings, best first. Simulated players come first in a tie, so that nobody wins a prize without any
    /// crowns.
    /// </summary>
    List<Standing> Standings(long group)
    {
        double passed = Math.Clamp((clock.Now() - StartOf(group)) / WeekLength, 0, 1);
        return store.Rows(row => new Standing(row.GetString(0), row.GetInt32(1)), $"""
            SELECT player, crowns + CAST(pace * {passed} AS INTEGER) AS score FROM league_seats
            WHERE league_group = {group} ORDER BY score DESC, pace DESC, number
            """);
    }

    static int RankIn(List<Standing> standings, string id) => 1 + standings.FindIndex(standing => standing.Id == id);

    RoyalLeagueResItemData Row(long group, Standing standing) =>
        profiles.Get(standing.Id).Describe(new RoyalLeagueResItemData { gr = (int)group, sc = standing.Crowns });

    readonly record struct Standing(string Id, int Crowns);
}
