namespace Velkora.Backend;

/// <summary>Handles requests to join a team. An open team accepts players immediately, and a closed one when its leader agrees.</summary>
sealed class JoinRequests(Database store, IDeviceClock clock, Profiles profiles, Teams teams, Sessions sessions)
{
    /// <summary>
    /// The maximum number of requests that a player can have open. The game doesn't read more of them, so it couldn't withdraw
    /// any others.
    /// </summary>
    public const int MaxPerPlayer = 20;

    const int MaxPageSize = 100;
    static readonly long startOf2023 = new DateTime(2023, 1, 1).ToUnixMilliseconds();

    public void Ask(Player applicant, Team team, long at)
    {
        Refusal.If(applicant.HasTeam, ResponeState.DUPLICATE_TRANS);
        Refusal.If(applicant.Level < team.LowestLevel, ResponeState.UNSUCCESS);
        Refusal.If(team.IsFull, ResponeState.REACHED_LIMIT);
        if (team.IsOpen)
        {
            teams.Admit(applicant.Id, team.Id, at);
            return;
        }
        var sent = SentBy(applicant);
        Refusal.If(sent.Exists(request => request.TeamId == team.Id), ResponeState.DUPLICATE_TRANS);
        Refusal.If(sent.Count >= MaxPerPlayer, ResponeState.REACHED_LIMIT);
        store.Run($"INSERT INTO join_requests (team, player, asked_at) VALUES ({team.Id}, {applicant.Id}, {at})");
    }

    public void Cancel(Player applicant, CancelJoinClanReq cancel)
    {
        var request = Get(cancel.rId);
        Refusal.Unless(request.Applicant == applicant.Id);
        Drop(request);
    }

    public void Answer(Player leader, ApproveRejectJoinReq answer)
    {
        var team = teams.LedBy(leader);
        var request = Get(answer.rId);
        Refusal.Unless(request.TeamId == team.Id && answer.apv is 0 or 1);
        if (answer.apv == 0)
        {
            Drop(request);
            return;
        }
        Refusal.If(team.IsFull, ResponeState.REACHED_LIMIT);
        Approve(request);
    }

    public FetchSentJoinClanRes Sent(Player applicant, FetchSentJoinClanReq page)
    {
        var all = SentBy(applicant);
        return new() { d = { arr = [.. Page(all, page.si, page.li).Select(SentRow)], tt = all.Count } };
    }

    public FetchAskJoinClanRes Received(Player leader, FetchAskJoinClanReq page)
    {
        var all = store.Rows(JoinRequest.Read, $"SELECT * FROM join_requests WHERE team = {teams.LedBy(leader).Id} ORDER BY id DESC");
        return new() { d = { arr = [.. Page(all, page.si, page.li).Select(ReceivedRow)], tt = all.Count } };
    }

    public void Approve(JoinRequest request)
    {
        teams.Admit(request.Applicant, request.TeamId, clock.Now());
        sessions.Send(new HashSet<string> { request.Applicant }, new StandardRes { c = WSCommand.NOTI_JOIN_CLAN });
    }

    public void Drop(JoinRequest request) => store.Run($"DELETE FROM join_requests WHERE id = {request.Id}");

    JoinRequest Get(string id) =>
        store.Rows(JoinRequest.Read, $"SELECT * FROM join_requests WHERE id = {id}").SingleOrDefault() ?? throw Refusal.Malformed();

    List<JoinRequest> SentBy(Player applicant) =>
        store.Rows(JoinRequest.Read, $"SELECT * FROM join_requests WHERE player = {applicant.Id} ORDER BY id DESC");

    static IEnumerable<JoinRequest> Page(List<JoinRequest> all, int skip, int limit) => all.Skip(skip).Take(Math.Min(limit, MaxPageSize));

    /// <summary>Creates the entry for a request that the player has sent. Its time is in seconds since 2023, not in milliseconds.</summary>
    ClanRequestItemDataRes SentRow(JoinRequest request) => teams.Get(request.TeamId).Describe(new ClanRequestItemDataRes
    {
        rId = $"{request.Id}",
        ti = (request.AskedAt - startOf2023) / Times.Second,
    });

    AskJoinClanItemDataRes ReceivedRow(JoinRequest request)
    {
        var applicant = profiles.Get(request.Applicant);
        return applicant.AddIdentity(new AskJoinClanItemDataRes { ti = request.AskedAt, lv = applicant.Level, rId = $"{request.Id}" });
    }
}
