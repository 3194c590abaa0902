using Velkora.Game.Teams;
using Velkora.Game.Tests.Player;
using Velkora.Protocol;
using static Velkora.Game.Teams.ClanChangeType;

namespace Velkora.Game.Tests.Teams;

public sealed class ClanStatusTests : IDisposable
{
    readonly RunningGame game = OnlineGame.Launch();
    readonly List<ClanChangeType> changes = [];
    readonly List<bool> results = [];

    public ClanStatusTests()
    {
        PlayerStatus.Instance.SetLevel(50);
        PlayerStatus.Instance.PushServer();
        Clan.OnClanChange.Add(changes.Add);
    }

    static ClanStatus Clan => ClanStatus.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_team_survives_a_restart_a_failed_read_and_reading_another_team()
    {
        game.JoinTeam();
        Assert.Equal([MemberJoin], changes);
        Assert.Equal(Enumerable.Range(1, 9), Clan.MemberList.Select(member => member.rank));

        RequestGate.Send(null, new ReadClanInfoReq(TeamPlay.ClosedTeam));
        Clan.ReadClanInfo(results.Add);
        game.Run(0.2f);
        game.StopBackend();
        Clan.ReadClanInfo(results.Add);
        Assert.Equal([true, false], results);

        game.Restart();
        Assert.Equal((true, TeamPlay.OpenTeam, "Nuts & Bolts", 9), (Clan.ClanJoined, Clan.Id, Clan.ClanName, Clan.MemberNum));
        Assert.Equal(
            [ClanStatusType.IsInClan, ClanStatusType.IsInClan, ClanStatusType.IsNotMyClan],
            new[] { 0, TeamPlay.OpenTeam, TeamPlay.ClosedTeam }.Select(Clan.CheckClan));
    }

    [Fact]
    public void A_read_that_does_not_list_the_player_ends_the_membership()
    {
        var leader = new Mate(game, "Bo");
        leader.Do(new CreateClanReq("Bo's", 3, "Hello", isPublic: true, 1));
        game.JoinTeam(leader.Ask<ReadClanInfoDataRes>(new ReadClanInfoReq(0)).cl.cId);
        leader.Do(new KickMemberReq(PlayerStatus.Instance.Id));
        Clan.ReadClanInfo(results.Add);
        game.Run(0.2f);
        Assert.Equal([true], results);
        Assert.Equal([MemberJoin, MemberLeave], changes);
        Assert.Equal((false, 0, 0, "", 0), (Clan.ClanJoined, Clan.Id, Clan.Icon, Clan.ClanName, Clan.MemberList.Count));
    }

    [Fact]
    public void A_closed_team_makes_the_player_wait_and_its_approval_arrives_by_itself()
    {
        game.JoinTeam(TeamPlay.ClosedTeam);
        Assert.Equal((ClanStatusType.WaitingAccept, ClanStatusType.NoClan), (Clan.CheckClan(TeamPlay.ClosedTeam), Clan.CheckClan(0)));
        game.PassTime(TimeSpan.FromSeconds(70));
        game.Until(() => Clan.ClanJoined);
        Assert.Equal((TeamPlay.ClosedTeam, 0), (Clan.Id, Clan.requestSentList.Count));
    }

    [Fact]
    public void Every_action_of_a_leader_reports_its_result_and_its_changes()
    {
        game.CreateTeam(waitsForOthers: false);
        Mate bo = new(game, "Bo"), cy = new(game, "Cy");
        cy.Do(new AskJoinClanReq(Clan.Id));
        Expect(done => Clan.KickMember(cy.Id, done), true, MemberLeave); // the device hadn't heard of her
        foreach (var mate in new[] { bo, cy }) mate.Do(new AskJoinClanReq(Clan.Id));
        Expect(done => Clan.ReadClanInfo(done.Invoke), true);
        Expect(Clan.DeleteClan, false, LeaderChange);
        Expect(Clan.LeaveClan, false, LeaderChange);
        Expect(done => Clan.KickMember(cy.Id, done), true, MemberLeave);
        Expect(done => Clan.ChangeLeader(bo.Id, done), true, LeaderChange);
        Assert.False(Clan.IsLeader);
        Expect(Clan.LeaveClan, true, MemberLeave, MemberLeave);
        game.CreateTeam(waitsForOthers: false);
        Expect(Clan.DeleteClan, true, MemberLeave, ClanDelete);
    }

    void Expect(Action<RequestResultEvent> step, bool result, params ClanChangeType[] raised)
    {
        changes.Clear();
        results.Clear();
        step(results.Add);
        game.Run(0.2f);
        Assert.Equal([result], results);
        Assert.Equal(raised, changes);
    }
}
