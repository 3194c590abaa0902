namespace Velkora.Backend;

/// <summary>
/// What simulated players do in teams, by the same rules as everyone else. They don't give lives to real players, because the
/// game simulates that itself.
/// </summary>
sealed class SimulatedTeammates(Database store, IDeviceClock clock, Teams teams, JoinRequests requests, Lives lives, RandomSource random)
{
    const long TimeToAnswer = Times.Minute;
    const int MatesForTwoRequests = 4, MaxLivesFromMates = 3;

    /// <summary>How long a new team waits for each of its first applicants, in milliseconds. Later ones come a day apart.</summary>
    static readonly long[] firstWaits = [40 * Times.Second, 80 * Times.Second, 2 * Times.Minute];

    /// <summary>Called when a real player has founded a team.</summary>
    public void OnTeamFounded(int team) => ScheduleApplicant(team, soFar: 0, clock.Now() + firstWaits[0]);

    public void CatchUp()
    {
        while (ApplicantDue() is [var due]) Apply(due.Team, due.SoFar, Math.Min(due.At, clock.Now()));
        while (AnswerDue() is [var request])
        {
            if (teams.Get(request.TeamId).IsFull) requests.Drop(request);
            else requests.Approve(request);
        }
    }

    public void KeepAskingForLives(int team)
    {
        var mates = teams.MembersOf(team).FindAll(member => member.IsSimulated);
        int wanted = mates.Count >= MatesForTwoRequests ? 2 : 1;
        int missing = wanted - lives.GetRequests(team).Count(ask => ask.Asker.IsSimulated && !ask.IsFull);
        if (missing <= 0) return;

        random.Shuffle(mates);
        foreach (var asker in mates.FindAll(mate => lives.GetNextRequestTime(mate) == null).Take(missing))
        {
            long joinedAt = store.Number($"SELECT joined_at FROM members WHERE player = {asker.Id}")!.Value;
            long at = Math.Min(Math.Max(clock.Now() - random.Range(1, 45) * Times.Minute, joinedAt), clock.Now());
            string ask = lives.Ask(asker, at);
            foreach (var giver in mates.Where(mate => mate != asker).Take(random.Range(0, MaxLivesFromMates))) lives.Give(giver, ask);
        }
    }

    /// <summary>
    /// Returns the next team that is due to get an applicant. If one is planned for more than a day ahead, the clock has been
    /// set back since, so it also counts as due.
    /// </summary>
    List<(int Team, int SoFar, long At)> ApplicantDue() => store.Rows(row => (row.GetInt32(0), row.GetInt32(1), row.GetInt64(2)), $"""
        SELECT team, so_far, due_at FROM next_applicants WHERE due_at - {clock.Now()} NOT BETWEEN 1 AND {Times.Day} ORDER BY due_at LIMIT 1
        """);

    List<JoinRequest> AnswerDue() => store.Rows(JoinRequest.Read, $"""
        SELECT request.* FROM join_requests AS request JOIN teams ON teams.id = team JOIN players ON players.id = leader
        WHERE is_simulated AND abs({clock.Now()} - asked_at) >= {TimeToAnswer} ORDER BY request.id LIMIT 1
        """);

    /// <summary>
    /// Sends a team its next applicant, unless there are no real players left in it. Days on which nobody
    /// played aren't made up for.
    /// </summary>
    void Apply(int teamId, int soFar, long at)
    {
        if (teams.MembersOf(teamId).TrueForAll(member => member.IsSimulated))
        {
            store.Run($"DELETE FROM next_applicants WHERE team = {teamId}");
            return;
        }
        var team = teams.Get(teamId);
        var free = store.Rows(Player.Read, $"""
            SELECT * FROM profiles WHERE is_simulated AND team = 0 AND level >= {team.LowestLevel}
                AND id NOT IN (SELECT player FROM join_requests) ORDER BY number
            """);
        if (free.Count > 0 && !team.IsFull) requests.Ask(random.Pick(free), team, at);
        soFar++;
        ScheduleApplicant(teamId, soFar, soFar < firstWaits.Length ? at + firstWaits[soFar] : clock.Now() + Times.Day);
    }

    void ScheduleApplicant(int team, int soFar, long at) =>
        store.Run($"INSERT OR REPLACE INTO next_applicants (team, so_far, due_at) VALUES ({team}, {soFar}, {at})");
}
