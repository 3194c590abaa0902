namespace Velkora.Protocol;

/// <summary>What travels under one code. What the server sends unasked has no request.</summary>
public sealed record Command(string Code, Type? Request, Type Reply);

/// <summary>The one table by which game and server read each other's frames.</summary>
public static class Commands
{
    public static readonly IReadOnlyList<Command> All =
    [
        Asked<PingReq, PingRes>(WSCommand.PING),
        Asked<LoginReq, LoginRes>(WSCommand.LOGIN),
        Asked<LogoutReq, LogoutRes>(WSCommand.LOGOUT),
        Asked<SaveGameReq, SaveGameRes>(WSCommand.SAVE_GAME),
        Asked<LoadGameReq, LoadGameRes>(WSCommand.LOAD_GAME),
        Asked<ReadConfigReq, ReadConfigRes>(WSCommand.READ_CONFIG),
        Asked<PushProfileReq, StandardRes>(WSCommand.PUSH_PROFILE),
        Asked<ReadProfileReq, ReadProfileRes>(WSCommand.READ_PROFILE),

        Asked<ReadLeaderboardReq, ReadLeaderboardRes>(WSCommand.READ_LEADERBOARD),
        Asked<ReadTopClanCountryReq, ReadTopClanRes>(WSCommand.READ_TOP_CLAN),
        Asked<ReadTopWeeklyScoreReq, ReadTopWeeklyScoreRes>(WSCommand.READ_TOP_WEEKLY_SCORE),
        Asked<JoinRoyalLeagueReq, JoinRoyalLeagueRes>(WSCommand.JOIN_ROYAL_LEAGUE),
        Asked<ScoreRoyalLeagueReq, ScoreRoyalLeagueRes>(WSCommand.SCORE_ROYAL_LEAGUE),
        Asked<ClaimRoyalLeagueReq, StandardRes>(WSCommand.CLAIM_ROYAL_LEAGUE),

        Asked<FetchAddFriendSentReq, FetchAddFriendSentRes>(WSCommand.FETCH_SENT_FRIEND_INVITE),
        Asked<FetchAddFriendReceivedReq, FetchAddFriendReceivedRes>(WSCommand.FETCH_RECEIVED_FRIEND_INVITE),
        Asked<DeleteFriendInviteReq, StandardRes>(WSCommand.DELETE_FRIEND_INVITE),
        Asked<AcceptFriendInviteReq, StandardRes>(WSCommand.ACCEPT_FRIEND_INVITE),
        Asked<FetchFriendReq, FetchFriendRes>(WSCommand.FETCH_FRIEND),
        Asked<DeleteFriendReq, StandardRes>(WSCommand.DELETE_FRIEND),
        Asked<AddFriendReq, StandardRes>(WSCommand.ADD_FRIEND_INVITE),

        Asked<ChatReq, StandardRes>(WSCommand.CHAT_PUBLIC),
        Asked<ChatPrivateReq, StandardRes>(WSCommand.CHAT_PRIVATE),
        Asked<ChatAdminReq, StandardRes>(WSCommand.CHAT_ADMIN),
        Asked<SubcribeChatReq, SubcribeChatRes>(WSCommand.SUBCRIBE_CHAT),
        Asked<UnsubscribeChatReq, StandardRes>(WSCommand.UNSUBCRIBE_CHAT),
        Asked<FetchChatAdminReq, FetchChatAdminRes>(WSCommand.FETCH_CHAT_ADMIN),

        Pushed<NewPublicMessageRes>(WSCommand.NEW_CHAT_PUBLIC),
        Pushed<NewFriendMessageRes>(WSCommand.NEW_CHAT_PRIVATE),
        Pushed<NewAdminMessageRes>(WSCommand.NEW_CHAT_ADMIN),
        Pushed<StandardRes>(WSCommand.NOTI_JOIN_CLAN),

        Asked<CreateClanReq, StandardRes>(WSCommand.CREATE_CLAN),
        Asked<EditClanReq, StandardRes>(WSCommand.EDIT_CLAN),
        Asked<DeleteClanReq, StandardRes>(WSCommand.DELETE_CLAN),
        Asked<SearchClanReq, SearchClanRes>(WSCommand.SEARCH_CLAN),
        Asked<FetchRandomClanReq, FetchRandomClanRes>(WSCommand.FETCH_RANDOM_CLAN),
        Asked<ReadClanInfoReq, ReadClanInfoRes>(WSCommand.READ_CLAN_INFO),
        Asked<AskJoinClanReq, StandardRes>(WSCommand.ASK_JOIN_CLAN),
        Asked<ApproveRejectJoinReq, StandardRes>(WSCommand.APPROVE_REJECT_JOIN_CLAN),
        Asked<LeaveClanReq, StandardRes>(WSCommand.LEAVE_CLAN),
        Asked<KickMemberReq, StandardRes>(WSCommand.KICK_MEMBER_CLAN),
        Asked<FetchAskJoinClanReq, FetchAskJoinClanRes>(WSCommand.FETCH_JOIN_CLAN),
        Asked<FetchSentJoinClanReq, FetchSentJoinClanRes>(WSCommand.FETCH_SENT_JOIN_CLAN),
        Asked<CancelJoinClanReq, StandardRes>(WSCommand.CANCEL_SENT_JOIN_CLAN),
        Asked<ChangeLeaderReq, StandardRes>(WSCommand.CHANGE_LEADER_CLAN),

        Asked<AskLiveReq, StandardRes>(WSCommand.ASK_LIVE),
        Asked<FetchAskLiveReq, FetchAskLiveRes>(WSCommand.FETCH_ASK_LIVE),
        Asked<HelpLiveReq, StandardRes>(WSCommand.HELP_LIVE),
        Asked<FetchHelpedLiveReq, FetchHelpedLiveRes>(WSCommand.FETCH_HELPED_LIVE),
        Asked<ClaimLiveReq, StandardRes>(WSCommand.CLAIM_LIVE),

        Asked<ChangeAssetReq, StandardRes>(WSCommand.CHANGE_ASSET),
        Asked<SetAssetReq, StandardRes>(WSCommand.SET_ASSET2),
        Asked<ReadAssetReq, StandardRes>(WSCommand.READ_ASSET),
    ];

    static readonly Dictionary<string, Command> byCode = All.ToDictionary(command => command.Code);

    public static Command? Find(string code) => byCode.GetValueOrDefault(code);

    static Command Asked<TRequest, TReply>(string code) where TRequest : RequestBase where TReply : ResponseBase =>
        new(code, typeof(TRequest), typeof(TReply));

    static Command Pushed<TReply>(string code) where TReply : ResponseBase => new(code, null, typeof(TReply));
}
