namespace Velkora.Backend.Tests;

public sealed class SimulatedTeamTests : IDisposable
{
    const int OpenTeam = 2, ClosedTeam = 3;

    readonly TestWorld test = new();
    readonly TestClient me;

    public SimulatedTeamTests() => me = test.Join(level: 50);

    public void Dispose() => test.Dispose();

    [Fact]
    public void Thirty_teams_are_there_from_the_first_start()
    {
        var teams = me.Ask<ReadTopClanDataRes>(new ReadTopClanReq()).arr;
        Assert.Equal((30, 20), (teams.Count, teams.Count(team => team.pub)));
        Assert.Equal((1, 29), (teams.Count(team => team.c == 50), teams.Count(team => team.c is >= 4 and <= 12)));
        Assert.Equal([22, 2, 2, 2, 2], new[] { 43, 60, 100, 150, 200 }.Select(level => teams.Count(team => team.lv == level)));
        Assert.Equal(teams.OrderByDescending(team => team.sc), teams);
        foreach (var (place, team) in teams.Index())
        {
            var read = me.Team(team.cId);
            Assert.Equal((place + 1, team.sc, 1), (read.rk, read.mb.Sum(member => member.lv), read.mb.Sum(member => member.mT)));
            Assert.All(read.mb, member => Assert.True(member.lv >= team.lv));
        }

        var home = me.Ask<ReadTopClanDataRes>(new ReadTopClanCountryReq("de"));
        Assert.Equal(("de", 10), (home.cc, home.arr.Count(team => team.cc == "de")));
        var suggested = me.Ask<RandomClanDataRes>(new FetchRandomClanReq(59)).arr;
        Assert.Equal(20, suggested.Where(team => team is { lv: 43, c: < 50 }).DistinctBy(team => team.cId).Count());
    }

    [Fact]
    public void A_closed_team_says_yes_after_a_minute_and_the_first_yes_counts()
    {
        me.Do(new AskJoinClanReq(ClosedTeam));
        me.Do(new AskJoinClanReq(7));
        Wait(seconds: 59);
        Assert.Empty(me.Pushes);
        Wait(seconds: 1);
        Assert.Equal((WSCommand.NOTI_JOIN_CLAN, ClosedTeam), (Assert.Single(me.Pushes).Cmd, me.Team().cl.cId));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_new_team_gets_three_applicants_in_five_minutes_and_then_one_a_day(bool isOpen)
    {
        me.CreateTeam(isOpen);
        foreach (var (seconds, count) in new[] { (30, 0), (270, 3), (86_000, 3), (400, 4), (30 * 86_400, 5) })
        {
            Wait(seconds);
            Assert.Equal(isOpen ? (count, 0) : (0, count), (me.Team().mb.Count - 1, me.Applicants().Count));
        }
    }

    [Fact]
    public void Teammates_keep_asking_for_lives_and_give_the_player_none()
    {
        me.Do(new AskJoinClanReq(OpenTeam));
        for (int round = 0; round < 12; round++)
        {
            me.Do(new AskLiveReq());
            var asks = me.Asks().FindAll(ask => ask.avl);
            Assert.Equal(2, asks.Count);
            asks.ForEach(ask => me.Do(new HelpLiveReq(ask.rId)));
            Assert.DoesNotContain(me.Asks(), ask => ask.avl);
            Wait(seconds: 4 * 3600);
        }
        Assert.Empty(me.WaitingLives());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void A_channel_has_a_history_and_gets_a_new_message_about_every_ten_minutes(int channel)
    {
        me.Do(new AskJoinClanReq(OpenTeam));
        Assert.Equal(5, me.Listen(channel).Count);
        for (int minute = 0; minute < 300; minute++) Wait(seconds: 60);
        int heard = me.Pushes.Count;
        Assert.InRange(heard, 24, 36);

        Wait(seconds: 30 * 86_400);
        var lines = me.Listen(channel);
        Assert.Equal((heard, 5 + heard + 5), (me.Pushes.Count, lines.Count));
        Assert.Equal(lines.OrderByDescending(line => line.ti), lines);
        Assert.Distinct(lines.Take(20).Select(line => line.t));
        if (channel == 1) Assert.All(lines, line => Assert.Equal("de", line.cc));
        if (channel == 2) Assert.Empty(lines.Select(line => line.k).Except(me.Team().mb.Select(member => member.k)));
    }

    void Wait(int seconds)
    {
        test.Clock.Advance(TimeSpan.FromSeconds(seconds));
        me.Do(new PingReq());
    }
}
