using static Velkora.Protocol.ResponeState;

namespace Velkora.Backend.Tests;

public sealed class ChatAndLivesTests : IDisposable
{
    const int World = 0, Country = 1, Team = 2;

    readonly TestWorld test = new();

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData(World, "mate neighbour foreigner")]
    [InlineData(Country, "mate neighbour")]
    [InlineData(Team, "mate")]
    public void A_message_reaches_the_listeners_of_its_channel_even_on_a_new_socket(int channel, string hearers)
    {
        var me = test.Join(level: 50);
        var others = "mate neighbour foreigner deaf".Split(' ').ToDictionary(name => name, _ => test.Join(level: 50));
        others["foreigner"].LogIn(country: "fr");
        foreach (string name in new[] { "mate", "neighbour", "foreigner" }) others[name].Listen(channel);
        int team = me.CreateTeam(isOpen: true);
        foreach (string name in new[] { "mate", "deaf" }) others[name].Do(new AskJoinClanReq(team));
        others["mate"].Leave();
        (others["mate"] = new(test.World, others["mate"].Id, others["mate"].Token)).LogIn();

        me.Do(new ChatReq(channel, "Hello"));
        Assert.Equal(hearers, string.Join(' ', others.Where(other => other.Value.Pushes.Count > 0).Select(other => other.Key)));
        var line = Assert.IsType<NewPublicMessageRes>(Assert.Single(others["mate"].Pushes)).d;
        Assert.Equal((me.Id, "Hello", channel, test.Clock.UtcNow.ToUnixMilliseconds()), (line.k, line.t, line.ty, line.ti));
    }

    [Fact]
    public void One_message_a_second_is_accepted_and_the_newest_fifty_are_shown()
    {
        var me = test.Join();
        for (int number = 1; number <= 120; number++)
        {
            me.Do(new ChatReq(World, $"{number}"));
            test.Clock.Advance(TimeSpan.FromMilliseconds(999));
            Assert.Equal(RESTRICT_ACTION, me.Try(new ChatReq(Country, "Too soon")));
            test.Clock.Advance(TimeSpan.FromMilliseconds(1));
        }
        Assert.Equal(Enumerable.Range(71, 50).Reverse(), me.Listen(World).Select(line => int.Parse(line.t)));

        Assert.Equal([INVALID_PARAM, INVALID_PARAM], [me.Try(new ChatReq(World, "\n\0")), me.Try(new ChatReq(3, "Where?"))]);
        me.Do(new ChatReq(World, " {0}\u001b" + new string('x', 10_000)));
        Assert.Equal(" {0}" + new string('x', 196), me.Listen(World)[0].t);
    }

    [Fact]
    public void A_request_collects_up_to_five_lives_in_four_hours_and_each_is_claimed_once()
    {
        var me = test.Join(level: 50);
        var mates = Enumerable.Range(0, 6).Select(_ => test.Join(level: 50)).ToList();
        int team = me.CreateTeam(isOpen: true);
        mates.ForEach(mate => mate.Do(new AskJoinClanReq(team)));
        me.Do(new AskLiveReq());
        var help = new HelpLiveReq(Mine(me).rId);

        Assert.Equal((false, true, INVALID_PARAM), (Mine(me).avl, Mine(mates[0]).avl, me.Try(help)));
        mates[0].Do(help);
        Assert.Equal((false, 1, DUPLICATE_TRANS), (Mine(mates[0]).avl, Mine(me).co, mates[0].Try(help)));
        Assert.Equal([SUCCESS, SUCCESS, SUCCESS, SUCCESS, REACHED_LIMIT], mates.Skip(1).Select(mate => mate.Try(help)));
        var claim = new ClaimLiveReq(me.WaitingLives()[0].rId);
        Assert.Equal([SUCCESS, INVALID_PARAM], [me.Try(claim), me.Try(claim)]);
        Assert.Equal(5, Mine(me).co);

        test.Clock.Advance(TimeSpan.FromHours(4) - TimeSpan.FromSeconds(1));
        Assert.Equal(DUPLICATE_TRANS, me.Try(new AskLiveReq()));
        test.Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.DoesNotContain(me.Asks(), ask => ask.k == me.Id);
        me.Do(new AskLiveReq());
        Assert.Equal((0, INVALID_PARAM), (Mine(me).co, mates[5].Try(help)));
        Assert.Equal(mates[1..5].Select(mate => mate.Id), me.WaitingLives().Select(life => life.k));

        AskLiveItemDataRes Mine(TestClient reader) => reader.Asks().Single(ask => ask.k == me.Id);
    }

    [Fact]
    public void A_request_for_lives_leaves_the_team_with_its_player_who_can_t_make_a_second_one()
    {
        var (me, leader) = (test.Join(level: 50), test.Join(level: 50));
        me.Do(new AskJoinClanReq(leader.CreateTeam(isOpen: true)));
        me.Do(new AskLiveReq());
        var help = new HelpLiveReq(leader.Asks()[0].rId);
        me.Do(new LeaveClanReq());
        me.CreateTeam(isOpen: true);
        Assert.Equal((0, INVALID_PARAM, DUPLICATE_TRANS), (leader.Asks().Count, leader.Try(help), me.Try(new AskLiveReq())));
    }
}
