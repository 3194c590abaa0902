namespace Velkora.Backend;

/// <summary>The public information about teams. They are ranked by score, then by age.</summary>
sealed class TeamLists(Database store, Teams teams, Presence presence, RandomSource random)
{
    const int Suggested = 20, MaxFound = 50;

    public ReadClanInfoRes Read(Player asker, ReadClanInfoReq request)
    {
        if (request.cId == ReadClanInfoReq.OwnTeam && !asker.HasTeam) return new();
        var team = teams.Get(request.cId == ReadClanInfoReq.OwnTeam ? asker.TeamId : request.cId);
        var members = teams.MembersOf(team.Id).ConvertAll(member => Row(team, member));
        return new() { d = { mb = members, cl = team.Describe(), rk = RankOf(team) } };
    }

    /// <summary>Finds teams by name. The names aren't compared in SQL, because SQLite only ignores the case of English letters.</summary>
    public SearchClanRes Search(string text)
    {
        var found = store.Rows(row => (Id: row.GetInt32(0), Name: row.GetString(1)), $"SELECT id, name FROM teams")
            .Where(team => team.Name.Contains(text.Trim(), StringComparison.OrdinalIgnoreCase))
            .OrderBy(team => team.Name.Length);
        return new() { d = { arr = [.. found.Take(MaxFound).Select(team => teams.Get(team.Id).Describe())] } };
    }

    public FetchRandomClanRes Suggest(int level)
    {
        var fitting = store.Rows(row => row.GetInt32(0), $"""
            SELECT id FROM standings WHERE lowest_level <= {level} AND size < {TeamEntry.MaxMembers} ORDER BY id
            """);
        random.Shuffle(fitting);
        return new() { d = { arr = [.. fitting.Take(Suggested).Select(id => teams.Get(id).Describe())] } };
    }

    public ReadTopClanRes Best(string country)
    {
        Refusal.Unless(country.Length <= 2);
        var best = store.Rows(Team.Read, $"""
            SELECT * FROM standings WHERE {country} IN ('', country) ORDER BY score DESC, id LIMIT {Leaderboards.Length}
            """);
        return new() { d = { arr = best.ConvertAll(team => team.Describe()), cc = country } };
    }

    int RankOf(Team team) => 1 + (int)store.Number($"SELECT count(*) FROM standings WHERE (-score, id) < (-{team.Score}, {team.Id})")!;

    ClanMemberItemDataRes Row(Team team, Player member)
    {
        var (isOnline, seenAt) = presence.Of(member);
        return member.AddIdentity(new ClanMemberItemDataRes
        {
            lo = seenAt,
            mT = member.Id == team.Leader ? ClanMemberItemDataRes.LeaderType : 0,
            lv = member.Level,
            ol = isOnline,
            cup = member.Cups,
        });
    }
}
