namespace Velkora.Backend;

/// <summary>Manages teams and their members, and what leaders can do. Every team has a leader, and therefore at least one member.</summary>
sealed class Teams(Database store, IDeviceClock clock, Profiles profiles, Chat chat)
{
    /// <summary>Creates a team, and returns its ID.</summary>
    public int Create(Player founder, CreateClanReq request)
    {
        Refusal.If(founder.HasTeam, ResponeState.DUPLICATE_TRANS);
        return AddTeam(founder, TeamDetails.Checked(request.n, request.a, request.des, request.pub, request.lv), clock.Now());
    }

    public void Edit(Player leader, EditClanReq request)
    {
        var team = LedBy(leader);
        var (name, icon, slogan, isOpen, level) = TeamDetails.Checked(request.n, request.a, request.des, request.pub, request.lv);
        store.Run($"""
            UPDATE teams SET name = {name}, icon = {icon}, slogan = {slogan}, is_open = {isOpen}, lowest_level = {level}
            WHERE id = {team.Id}
            """);
    }

    public void HandOver(Player leader, ChangeLeaderReq request)
    {
        var team = LedBy(leader);
        Refusal.Unless(IsLedMember(team, request.tK));
        store.Run($"UPDATE teams SET leader = {request.tK} WHERE id = {team.Id}");
    }

    public void Remove(Player leader, KickMemberReq request)
    {
        Refusal.Unless(IsLedMember(LedBy(leader), request.tK));
        Dismiss(request.tK);
    }

    /// <summary>Removes a member at their own request. A leader can only be the last to leave, which deletes the team.</summary>
    public void Leave(Player member)
    {
        Refusal.If(!member.HasTeam, ResponeState.UNSUCCESS);
        if (Get(member.TeamId).Leader == member.Id) Delete(member);
        else Dismiss(member.Id);
    }

    public void Delete(Player leader)
    {
        var team = LedBy(leader);
        Refusal.If(team.Size > 1, ResponeState.UNSUCCESS);
        Dismiss(leader.Id);
        store.Run($"DELETE FROM teams WHERE id = {team.Id}");
        store.Run($"DELETE FROM join_requests WHERE team = {team.Id}");
        chat.Close(ChatChannel.OfTeam(team.Id));
    }

    public int AddTeam(Player founder, TeamDetails details, long at)
    {
        var (name, icon, slogan, isOpen, level) = details;
        int team = (int)store.Number($"""
            INSERT INTO teams (name, icon, slogan, is_open, lowest_level, country, founded_at, leader)
            VALUES ({name}, {icon}, {slogan}, {isOpen}, {level}, {founder.Country}, {at}, {founder.Id}) RETURNING id
            """)!;
        Admit(founder.Id, team, at);
        return team;
    }

    /// <summary>Adds a player to a team. This deletes all of the player's join requests.</summary>
    public void Admit(string player, int team, long at)
    {
        store.Run($"INSERT INTO members (player, team, joined_at) VALUES ({player}, {team}, {at})");
        store.Run($"DELETE FROM join_requests WHERE player = {player}");
    }

    public Team? Find(int id) => store.Rows(Team.Read, $"SELECT * FROM standings WHERE id = {id}").SingleOrDefault();

    public Team Get(int id) => Find(id) ?? throw Refusal.Malformed();

    /// <summary>Returns the team that the player leads. Refuses the request if there is none.</summary>
    public Team LedBy(Player player) =>
        Find(player.TeamId) is { } team && team.Leader == player.Id ? team : throw new Refusal(ResponeState.PERMISSION_DENIED);

    /// <summary>Returns the members of a team, highest level first.</summary>
    public List<Player> MembersOf(int team) => store.Rows(Player.Read, $"""
        SELECT profiles.* FROM members JOIN profiles ON id = player WHERE members.team = {team} ORDER BY level DESC, cups DESC, number
        """);

    bool IsLedMember(Team team, string id) => id != team.Leader && profiles.Exists(id) && profiles.Get(id).TeamId == team.Id;

    void Dismiss(string player) => store.Run($"DELETE FROM members WHERE player = {player}");
}
