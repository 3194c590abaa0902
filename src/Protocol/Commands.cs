namespace Velkora.Protocol;

/// <summary>The request and the reply that belong to a code. Frames that the server pushes have no request.</summary>
public sealed record Command(string Code, Type? Request, Type Reply);

/// <summary>The table of commands, which both the game and the server use to read frames.</summary>
public static class Commands
{
    public static readonly IReadOnlyList<Command> All =
    [
        Requested<PingReq, PingRes>(WSCommand.PING),
        Requested<LoginReq, LoginRes>(WSCommand.LOGIN),
        Requested<LogoutReq, LogoutRes>(WSCommand.LOGOUT),
        Requested<SaveGameReq, SaveGameRes>(WSCommand.SAVE_GAME),
        Requested<LoadGameReq, LoadGameRes>(WSCommand.LOAD_GAME),
        Requested<ReadConfigReq, ReadConfigRes>(WSCommand.READ_CONFIG),
        Requested<PushProfileReq, StandardRes>(WSCommand.PUSH_PROFILE),
        Requested<ReadProfileReq, ReadProfileRes>(WSCommand.READ_PROFILE),

        Requested<ReadLeaderboardReq, ReadLeaderboardRes>(WSCommand.READ_LEADERBOARD),
        Requested<ReadTopClanCountryReq, ReadTopClanRes>(WSCommand.READ_TOP_CLAN),
        Requested<ReadTopWeeklyScoreReq, ReadTopWeeklyScoreRes>(WSCommand.READ_TOP_WEEKLY_SCORE),
        Requested<JoinRoyalLeagueReq, JoinRoyalLeagueRes>(WSCommand.JOIN_ROYAL_LEAGUE),
        Requested<ScoreRoyalLeagueReq, ScoreRoyalLeagueRes>(WSCommand.SCORE_ROYAL_LEAGUE),
        Requested<ClaimRoyalLeagueReq, StandardRes>(WSCommand.CLAIM_ROYAL_LEAGUE),

        Requested<FetchAddFriendSentReq, FetchAddFriendSentRes>(WSCommand.FETCH_SENT_FRIEND_INVITE),
        Requested<FetchAddFriendReceivedReq, FetchAddFriendReceivedRes>(WSCommand.FETCH_RECEIVED_FRIEND_INVITE),
        Requested<DeleteFriendInviteReq, StandardRes>(WSCommand.DELETE_FRIEND_INVITE),
        Requested<AcceptFriendInviteReq, StandardRes>(WSCommand.ACCEPT_FRIEND_INVITE),
        Requested<FetchFriendReq, FetchFriendRes>(WSCommand.FETCH_FRIEND),
        Requested<DeleteFriendReq, StandardRes>(WSCommand.DELETE_FRIEND),
        Requested<AddFriendReq, StandardRes>(WSCommand.ADD_FRIEND_INVITE),

        Requested<ChatReq, StandardRes>(WSCommand.CHAT_PUBLIC),
        Requested<ChatPrivateReq, StandardRes>(WSCommand.CHAT_PRIVATE),
        Requested<ChatAdminReq, StandardRes>(WSCommand.CHAT_ADMIN),
        Requested<SubcribeChatReq, SubcribeChatRes>(WSCommand.SUBCRIBE_CHAT),
        Requested<UnsubscribeChatReq, StandardRes>(WSCommand.UNSUBCRIBE_CHAT),
        Requested<FetchChatAdminReq, FetchChatAdminRes>(WSCommand.FETCH_CHAT_ADMIN),

        Pushed<NewPublicMessageRes>(WSCommand.NEW_CHAT_PUBLIC),
        Pushed<NewFriendMessageRes>(WSCommand.NEW_CHAT_PRIVATE),
        Pushed<NewAdminMessageRes>(WSCommand.NEW_CHAT_ADMIN),
        Pushed<StandardRes>(WSCommand.NOTI_JOIN_CLAN),

        Requested<CreateClanReq, StandardRes>(WSCommand.CREATE_CLAN),
        Requested<EditClanReq, StandardRes>(WSCommand.EDIT_CLAN),
        Requested<DeleteClanReq, StandardRes>(WSCommand.DELETE_CLAN),
        Requested<SearchClanReq, SearchClanRes>(WSCommand.SEARCH_CLAN),
        Requested<FetchRandomClanReq, FetchRandomClanRes>(WSCommand.FETCH_RANDOM_CLAN),
        Requested<ReadClanInfoReq, ReadClanInfoRes>(WSCommand.READ_CLAN_INFO),
        Requested<AskJoinClanReq, StandardRes>(WSCommand.ASK_JOIN_CLAN),
        Requested<ApproveRejectJoinReq, StandardRes>(WSCommand.APPROVE_REJECT_JOIN_CLAN),
        Requested<LeaveClanReq, StandardRes>(WSCommand.LEAVE_CLAN),
        Requested<KickMemberReq, StandardRes>(WSCommand.KICK_MEMBER_CLAN),
        Requested<FetchAskJoinClanReq, FetchAskJoinClanRes>(WSCommand.FETCH_JOIN_CLAN),
        Requested<FetchSentJoinClanReq, FetchSentJoinClanRes>(WSCommand.FETCH_SENT_JOIN_CLAN),
        Requested<CancelJoinClanReq, StandardRes>(WSCommand.CANCEL_SENT_JOIN_CLAN),
        Requested<ChangeLeaderReq, StandardRes>(WSCommand.CHANGE_LEADER_CLAN),

        Requested<AskLiveReq, StandardRes>(WSCommand.ASK_LIVE),
        Requested<FetchAskLiveReq, FetchAskLiveRes>(WSCommand.FETCH_ASK_LIVE),
        Requested<HelpLiveReq, StandardRes>(WSCommand.HELP_LIVE),
        Requested<FetchHelpedLiveReq, FetchHelpedLiveRes>(WSCommand.FETCH_HELPED_LIVE),
        Requested<ClaimLiveReq, StandardRes>(WSCommand.CLAIM_LIVE),

        Requested<ChangeAssetReq, StandardRes>(WSCommand.CHANGE_ASSET),
        Requested<SetAssetReq, StandardRes>(WSCommand.SET_ASSET2),
        Requested<ReadAssetReq, StandardRes>(WSCommand.READ_ASSET),
    ];

    static readonly Dictionary<string, Command> byCode = All.ToDictionary(command => command.Code);

    public static Command? Find(string code) => byCode.GetValueOrDefault(code);

    static Command Requested<TRequest, TReply>(string code) where TRequest : RequestBase where TReply : ResponseBase =>
        new(code, typeof(TRequest), typeof(TReply));

    static Command Pushed<TReply>(string code) where TReply : ResponseBase => new(code, null, typeof(TReply));
}
