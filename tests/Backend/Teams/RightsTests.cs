namespace Velkora.Backend.Tests;

public class RightsTests
{
    const int OpenTeam = 2, TeamChannel = 2;

    /// <summary>
    /// The state that each role gets for a request: a stranger, an applicant, a member, the leader, and the leader of another team.
    /// </summary>
    static readonly (string Action, Func<Scene, RequestBase> Request, int[] States)[] table =
    [
        ("found a team", _ => new CreateClanReq("Another", 0, "Hi", true, 1), [0, 0, 6, 6, 6]),
        ("edit", _ => new EditClanReq("Renamed", 0, "Hi", true, 1), [8, 8, 8, 0, 0]),
        ("delete", _ => new DeleteClanReq(), [8, 8, 8, 9, 0]),
        ("leave", _ => new LeaveClanReq(), [9, 9, 0, 9, 0]),
        ("ask to join", scene => new AskJoinClanReq(scene.TeamId), [0, 6, 6, 6, 6]),
        ("join another", _ => new AskJoinClanReq(OpenTeam), [0, 0, 6, 6, 6]),
        ("take the request back", scene => new CancelJoinClanReq(scene.Request), [5, 0, 5, 5, 5]),
        ("see the requests", _ => new FetchAskJoinClanReq(0, 20), [8, 8, 8, 0, 0]),
        ("approve", scene => new ApproveRejectJoinReq(scene.Request, 1), [8, 8, 8, 0, 5]),
        ("refuse", scene => new ApproveRejectJoinReq(scene.Request, 0), [8, 8, 8, 0, 5]),
        ("remove a member", scene => new KickMemberReq(scene.Mate.Id), [8, 8, 8, 0, 5]),
        ("remove the leader", scene => new KickMemberReq(scene.Leader.Id), [8, 8, 8, 5, 5]),
        ("remove an outsider", scene => new KickMemberReq(scene.Applicant.Id), [8, 8, 8, 5, 5]),
        ("make a member leader", scene => new ChangeLeaderReq(scene.Member.Id), [8, 8, 8, 0, 5]),
        ("make an outsider leader", scene => new ChangeLeaderReq(scene.Applicant.Id), [8, 8, 8, 5, 5]),
        ("write to the team", _ => new ChatReq(TeamChannel, "Hi"), [5, 5, 0, 0, 0]),
        ("write to the world", _ => new ChatReq(0, "Hi"), [0, 0, 0, 0, 0]),
        ("ask for lives", _ => new AskLiveReq(), [5, 5, 0, 0, 0]),
        ("give a life", scene => new HelpLiveReq(scene.Ask), [5, 5, 0, 6, 5]),
        ("claim another's life", scene => new ClaimLiveReq(scene.Life), [5, 5, 5, 5, 5]),
        ("read the team", scene => new ReadClanInfoReq(scene.TeamId), [0, 0, 0, 0, 0]),
        ("search", _ => new SearchClanReq("Our"), [0, 0, 0, 0, 0]),
        ("get suggestions", _ => new FetchRandomClanReq(50), [0, 0, 0, 0, 0]),
        ("read the ranking", _ => new ReadTopClanReq(), [0, 0, 0, 0, 0]),
    ];

    public static TheoryData<string> Actions => [.. table.Select(row => row.Action)];

    [Theory, MemberData(nameof(Actions))]
    public void Everybody_can_do_what_their_role_allows_and_a_refusal_changes_nothing(string action)
    {
        var (_, request, states) = table.Single(row => row.Action == action);
        foreach (var (role, state) in states.Index())
        {
            using var test = new TestWorld();
            var scene = new Scene(test);
            string before = scene.Describe();
            Assert.Equal((role, (ResponeState)state), (role, scene.Roles[role].Try(request(scene))));
            if (state != 0 || scene.Roles[role] == scene.Rival) Assert.Equal(before, scene.Describe());
        }
    }

    [Fact]
    public void Private_team_data_is_shown_to_members_only()
    {
        using var test = new TestWorld();
        var scene = new Scene(test);
        Assert.Equal([0, 0, 1, 1, 0], scene.Roles.Select(role => role.Listen(TeamChannel).Count));
        Assert.Equal([0, 0, 1, 1, 0], scene.Roles.Select(role => role.Asks().Count));
        Assert.Equal([0, 1, 0, 0, 0], scene.Roles.Select(role => role.SentRequests().Count));
        Assert.All(scene.Roles, role => Assert.Empty(role.WaitingLives()));
        Assert.Empty(scene.Rival.Applicants());

        scene.Leader.Do(new KickMemberReq(scene.Member.Id));
        scene.Leader.Do(new ChatReq(TeamChannel, "Among us"));
        Assert.Equal([0, 0, 0, 1, 0], scene.Roles.Select(role => role.Pushes.OfType<NewPublicMessageRes>().Count()));
    }

    /// <summary>
    /// A closed team of three with an applicant. One of its members has said something and asked for lives, and the leader has given
    /// one.
    /// </summary>
    sealed class Scene
    {
        public readonly TestClient Applicant, Member, Leader, Rival, Mate;
        public readonly TestClient[] Roles;
        public readonly int TeamId;
        public readonly string Request, Ask, Life;

        public Scene(TestWorld test)
        {
            (Applicant, Member, Leader, Rival, Mate) = (test.Join(50), test.Join(50), test.Join(50), test.Join(50), test.Join(50));
            Roles = [test.Join(50), Applicant, Member, Leader, Rival];
            Rival.CreateTeam(isOpen: false, "Rivals");
            TeamId = Leader.CreateTeam(isOpen: false);
            foreach (var visitor in new[] { Member, Mate, Applicant }) visitor.Do(new AskJoinClanReq(TeamId));
            foreach (var row in Leader.Applicants().Where(row => row.k != Applicant.Id)) Leader.Do(new ApproveRejectJoinReq(row.rId, 1));
            Request = Applicant.SentRequests()[0].rId;

            Mate.Do(new ChatReq(TeamChannel, "Hello"));
            Mate.Do(new AskLiveReq());
            Ask = Mate.Asks()[0].rId;
            Leader.Do(new HelpLiveReq(Ask));
            Life = Mate.WaitingLives()[0].rId;
        }

        public string Describe() => string.Concat(
            new object[] { Mate.Team().mb, Mate.Team().cl, Leader.Applicants(), Mate.Asks(), Mate.WaitingLives(), Mate.Listen(TeamChannel) }
                .Select(Json.Write));
    }
}
