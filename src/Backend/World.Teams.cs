namespace Velkora.Backend;

// Handles requests about teams, lives and the chat, and the simulated players who take part in them.
partial class World
{
    long caughtUpInSecond;

    void RegisterTeamCommands()
    {
        Do<CreateClanReq>((sender, request) => simulatedTeammates.OnTeamFounded(teams.Create(sender, request)));
        Do<EditClanReq>(teams.Edit);
        Do<ChangeLeaderReq>(teams.HandOver);
        Do<KickMemberReq>(teams.Remove);
        Do<LeaveClanReq>((sender, _) => teams.Leave(sender));
        Do<DeleteClanReq>((sender, _) => teams.Delete(sender));

        Ask<ReadClanInfoReq>(teamLists.Read);
        On<SearchClanReq>((_, request) => teamLists.Search(request.n));
        On<FetchRandomClanReq>((_, request) => teamLists.Suggest(request.lv));
        On<ReadTopClanReq>((_, _) => teamLists.Best(Leaderboards.Everywhere));
        On<ReadTopClanCountryReq>((_, request) => teamLists.Best(request.cc));

        Do<AskJoinClanReq>((sender, request) => requests.Ask(sender, teams.Get(request.cId), clock.Now()));
        Do<CancelJoinClanReq>(requests.Cancel);
        Do<ApproveRejectJoinReq>(requests.Answer);
        Ask<FetchSentJoinClanReq>(requests.Sent);
        Ask<FetchAskJoinClanReq>(requests.Received);

        Do<AskLiveReq>((sender, _) => lives.Ask(sender, clock.Now()));
        Do<HelpLiveReq>((sender, request) => lives.Give(sender, request.rId));
        Do<ClaimLiveReq>(lives.Claim);
        Ask<FetchHelpedLiveReq>((sender, _) => lives.ListUnclaimed(sender));
        Ask<FetchAskLiveReq>((sender, _) =>
        {
            simulatedTeammates.KeepAskingForLives(sender.TeamId);
            return lives.ListRequests(sender);
        });

        Do<ChatReq>(chat.Say);
        Ask<SubcribeChatReq>((sender, request) =>
        {
            var channel = ChatChannel.Of(sender, request.ty);
            simulatedChat.Begin(channel);
            return chat.Subscribe(sender, channel);
        });
    }

    /// <summary>
    /// Makes the simulated players do whatever is due. This is saved regardless of what happens to the request that follows.
    /// </summary>
    void CatchUp()
    {
        long second = clock.Now() / Times.Second;
        if (second == caughtUpInSecond) return;
        caughtUpInSecond = second;
        Try(() =>
        {
            simulatedTeammates.CatchUp();
            simulatedChat.CatchUp();
            return true;
        }, failure: _ => false);
    }

    /// <summary>Registers a command whose reply depends on who sends it.</summary>
    void Ask<TRequest>(Func<Player, TRequest, ResponseBase> command) where TRequest : RequestBase =>
        On<TRequest>((session, request) => command(Profiles.Get(session.PlayerId), request));

    /// <summary>Registers a command whose reply only confirms that it has been carried out.</summary>
    void Do<TRequest>(Action<Player, TRequest> command) where TRequest : RequestBase => Ask<TRequest>((sender, request) =>
    {
        command(sender, request);
        return new StandardRes();
    });
}
