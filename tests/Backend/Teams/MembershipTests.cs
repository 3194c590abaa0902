using Microsoft.Data.Sqlite;
using static Velkora.Protocol.ResponeState;

namespace Velkora.Backend.Tests;

public sealed class MembershipTests : IDisposable
{
    const int FullTeam = 1, OpenTeam = 2, ClosedTeam = 3, FromLevel60 = 23;

    readonly TestWorld test = new();

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_team_exists_until_its_last_member_leaves()
    {
        var (founder, heir, late) = (test.Join(level: 50), test.Join(level: 70), test.Join(level: 44));
        Assert.Empty(founder.Team().mb);
        int id = founder.CreateTeam(isOpen: true);
        heir.Do(new AskJoinClanReq(id));
        founder.Do(new EditClanReq("Renamed", 7, "Knock", false, -3));
        late.Do(new AskJoinClanReq(id));

        var team = late.Team(id);
        Assert.Equal([(heir.Id, 0), (founder.Id, 1)], team.mb.Select(member => (member.k, member.mT)));
        Assert.Equal(("Renamed", 7, "Knock", false, 1), (team.cl.n, team.cl.a, team.cl.des, team.cl.pub, team.cl.lv));
        Assert.Equal((2, 50, 120, 31), (team.cl.c, team.cl.s, team.cl.sc, team.rk));

        founder.Do(new ChangeLeaderReq(heir.Id));
        founder.Do(new LeaveClanReq());
        Assert.Equal(late.Id, Assert.Single(heir.Applicants()).k);
        heir.Do(new LeaveClanReq());
        Assert.Equal(INVALID_PARAM, late.Try(new ReadClanInfoReq(id)));
        Assert.Empty(late.SentRequests());
        Assert.NotEqual(id, heir.CreateTeam(isOpen: true));
    }

    [Theory]
    [InlineData(FullTeam, REACHED_LIMIT)]
    [InlineData(FromLevel60, UNSUCCESS)]
    [InlineData(0, INVALID_PARAM)]
    [InlineData(999, INVALID_PARAM)]
    public void A_team_refuses_players_that_it_can_t_take(int team, ResponeState state) =>
        Assert.Equal(state, test.Join(level: 59).Try(new AskJoinClanReq(team)));

    [Theory]
    [InlineData("join")]
    [InlineData("found")]
    [InlineData("be approved")]
    public void A_player_who_gets_a_team_has_no_requests_left(string way)
    {
        var (me, leader) = (test.Join(level: 50), test.Join(level: 50));
        me.Do(new AskJoinClanReq(ClosedTeam));
        me.Do(new AskJoinClanReq(leader.CreateTeam(isOpen: false)));
        long since2023 = (long)(test.Clock.UtcNow - new DateTime(2023, 1, 1)).TotalSeconds;
        Assert.Equal([("Our team", since2023), ("Tiny Tinkerers", since2023)], me.SentRequests().Select(row => (row.n, row.ti)));

        if (way == "join") me.Do(new AskJoinClanReq(OpenTeam));
        else if (way == "found") me.CreateTeam(isOpen: true);
        else leader.Do(new ApproveRejectJoinReq(leader.Applicants()[0].rId, 1));
        Assert.Empty(me.SentRequests());
        Assert.Equal(way == "be approved" ? ["ar"] : [], me.Pushes.Select(push => push.Cmd));
    }

    [Fact]
    public async Task Fifty_one_players_who_join_at_the_same_moment_make_a_team_of_fifty()
    {
        using var server = new Server(new ManualClock(), new());
        await server.Start();
        var crowd = new List<RealSocket>();
        while (crowd.Count < 1 + 51)
        {
            crowd.Add(await RealSocket.LogIn(await RealSocket.SignUp(server.Address)));
            await crowd[^1].Ask(new PushProfileReq(0, 50, 0));
        }
        await crowd[0].Ask(new CreateClanReq("Crowd", 0, "Come in", true, 43));

        int id = (await Own()).cl.cId;
        var replies = await Task.WhenAll(crowd.Skip(1).Select(socket => Task.Run(() => socket.Ask(new AskJoinClanReq(id)))));
        Assert.Equal([(SUCCESS, 49), (REACHED_LIMIT, 2)], replies.CountBy(reply => reply!.State).Select(n => (n.Key, n.Value)).Order());
        Assert.Equal(50, (await Own()).mb.Count);
        crowd.ForEach(socket => socket.Dispose());

        async Task<ReadClanInfoDataRes> Own() => ((ReadClanInfoRes)(await crowd[0].Ask(new ReadClanInfoReq(0)))!).d;
    }

    [Fact]
    public void A_leader_can_t_approve_beyond_the_last_place()
    {
        var leader = test.Join(level: 50);
        int id = leader.CreateTeam(isOpen: false);
        for (int i = 0; i < 50; i++) test.Join(level: 50).Do(new AskJoinClanReq(id));
        for (int i = 0; i < 49; i++) leader.Do(new ApproveRejectJoinReq(leader.Applicants()[0].rId, 1));
        Assert.Equal(REACHED_LIMIT, leader.Try(new ApproveRejectJoinReq(Assert.Single(leader.Applicants()).rId, 1)));
    }

    [Theory]
    [InlineData("ÄRGER", 1)]
    [InlineData("100%", 1)]
    [InlineData("%", 1)]
    [InlineData("_", 0)]
    [InlineData("nuts", 2)]
    [InlineData("' OR 1=1 --", 0)]
    public void A_search_takes_its_text_literally_but_ignores_case(string text, int found)
    {
        var me = test.Join(level: 50);
        me.CreateTeam(isOpen: true, "100% ärgerlich");
        Assert.Equal(found, me.Ask<SearchClanDataRes>(new SearchClanReq(text)).arr.Count);
    }

    [Fact]
    public void Names_and_slogans_are_cut_to_size()
    {
        var me = test.Join(level: 50);
        Assert.Equal(INVALID_PARAM, me.Try(new CreateClanReq(" a\n\0b ", 0, "Hi", true, 1)));
        me.Do(new CreateClanReq("<b>{0}\n" + new string('x', 10_000), 0, string.Concat(Enumerable.Repeat("👍🏽\t", 5000)), true, 1));
        var team = me.Team().cl;
        Assert.Equal(("<b>{0}" + new string('x', 18), string.Concat(Enumerable.Repeat("👍🏽", 200))), (team.n, team.des));
    }

    [Fact]
    public void A_player_s_team_and_presence_show_wherever_the_player_does()
    {
        var (me, other) = (test.Join(level: 302), test.Join(level: 50));
        var mine = (me.CreateTeam(isOpen: true), "Our team", 3);
        var profile = other.Ask<ReadProfileResData>(new ReadProfileReq(me.Id));
        var ranked = other.Ask<ReadLeaderboardResData>(new ReadLeaderboardReq("")).arr[0];
        var seated = me.Ask<RoyalLeagueResData>(new JoinRoyalLeagueReq(302)).arr.Single(row => row.id == me.Id);
        Assert.Equal(mine, (profile.cId, profile.cN, profile.cA));
        Assert.Equal(mine, (ranked.cId, ranked.cN, ranked.cA));
        Assert.Equal(mine, (seated.cId, seated.cN, seated.cA));

        Assert.True(other.Team(profile.cId).mb[0].ol);
        test.Clock.Advance(TimeSpan.FromSeconds(10));
        long lastPing = me.Ask<PingData>(new PingReq()).ti;
        me.Leave();
        test.Clock.Advance(TimeSpan.FromSeconds(10));
        var gone = other.Team(profile.cId).mb[0];
        Assert.Equal((false, lastPing), (gone.ol, gone.lo / 1000));
    }

    [Fact]
    public void A_database_from_before_there_were_teams_gets_them_and_keeps_them()
    {
        using var folder = new TestFolder();
        using (var file = new SqliteConnection($"Data Source={Path.Combine(folder, "backend.db")};Pooling=False"))
        {
            file.Open();
            string tables = $"{Tables.Steps[0]} DROP TABLE teams; DROP TABLE members; DROP TABLE join_requests; DROP TABLE presence";
            new SqliteCommand(tables, file).ExecuteNonQuery();
        }
        TestClient me;
        using (var first = new TestWorld(folder)) (me = first.Join(level: 50)).CreateTeam(isOpen: true);

        using var second = new TestWorld(folder);
        me = new(second.World, me.Id, me.Token);
        me.LogIn();
        Assert.Equal(("Our team", 31), (me.Team().cl.n, me.Ask<ReadTopClanDataRes>(new ReadTopClanReq()).arr.Count));
    }
}
