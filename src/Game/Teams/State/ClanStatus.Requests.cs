using Velkora.Protocol;

namespace Velkora.Game.Teams;

public delegate void RequestResultEvent(bool isSuccess);

// The requests to the backend that are about the player's own team.
partial class ClanStatus
{
    /// <summary>The most join requests that are read, whether from the player or from others.</summary>
    public const int MaxRequests = 20;

    /// <summary>
    /// Returns whether a join request no longer exists, according to the backend's reply to withdrawing it. A leader may have rejected
    /// it in the meantime.
    /// </summary>
    public static bool IsRequestGone(ResponeState answer) => answer is ResponeState.SUCCESS or ResponeState.INVALID_PARAM;

    /// <param name="onLoadSuccess">Called with true if the request succeeds, even if the player turns out to have no team.</param>
    public void ReadClanInfo(Action<bool>? onLoadSuccess = null) =>
        Send(new ReadClanInfoReq(ReadClanInfoReq.OwnTeam), nameof(ReadClanInfo), reply =>
        {
            if (reply is ReadClanInfoRes { d: var team })
            {
                if (team is { mb: { } members } && MemberListContainsUser(members)) ApplyTeamInfo(team);
                else ClanJoined = false;
            }
            onLoadSuccess?.Invoke(reply.State == ResponeState.SUCCESS);
        });

    public bool MemberListContainsUser(List<ClanMemberItemDataRes> members) =>
        members.Exists(member => member.UserId == PlayerStatus.Instance.Id);

    /// <param name="onFinished">Also called after a failure.</param>
    public void LoadRequestSent(Action? onFinished = null) =>
        Send(new FetchSentJoinClanReq(0, MaxRequests), nameof(LoadRequestSent), reply =>
        {
            if (reply is FetchSentJoinClanRes { d.ItemDatas: var requests })
            {
                requestSentList = [];
                foreach (var request in requests) requestSentList[request.ClanId] = request.RecordId;
            }
            onFinished?.Invoke();
        });

    public void LoadClanRequest() => Send(new FetchSentJoinClanReq(0, MaxRequests), nameof(LoadClanRequest), reply =>
    {
        if (reply is FetchSentJoinClanRes { d.ItemDatas: var requests }) requestList = requests.ConvertAll(ClanRequestItemData.From);
    });

    public void CreateClan(string name, string slogan, bool isPublic, int requiredLevel) =>
        SendChange(new CreateClanReq(name, icon, slogan, isPublic, requiredLevel), nameof(CreateClan), null, () => ReadClanInfo());

    public void JoinClan(int clanId) => SendChange(new AskJoinClanReq(clanId), nameof(JoinClan), null, () =>
    {
        ReadClanInfo();
        if (!clanJoined) LoadRequestSent();
    });

    /// <summary>
    /// Called when the backend has accepted a join request that was sent by a screen. The team may have been opened or closed
    /// since the screen read it, so the player may be a member now or still have to wait.
    /// </summary>
    /// <param name="onKnown">Called once it is known which of the two applies.</param>
    public void OnJoinClan(Action onKnown) => ReadClanInfo(_ =>
    {
        if (clanJoined) onKnown();
        else LoadRequestSent(onKnown);
    });

    public void OnApproveRequest() => ReadClanInfo(_ => Raise(ClanChangeType.MemberJoin));

    public void LeaveClan(RequestResultEvent? onSuccessCallback) =>
        SendChange(new LeaveClanReq(), nameof(LeaveClan), onSuccessCallback,
            () => EndMembership(onSuccessCallback, ClanChangeType.MemberLeave));

    public void DeleteClan(RequestResultEvent? onSuccessCallback) =>
        SendChange(new DeleteClanReq(), nameof(DeleteClan), onSuccessCallback,
            () => EndMembership(onSuccessCallback, ClanChangeType.ClanDelete));

    public void ChangeLeader(string userId, RequestResultEvent? onSuccessCallback) =>
        SendChange(new ChangeLeaderReq(userId), nameof(ChangeLeader), onSuccessCallback, () =>
        {
            ReadClanInfo(_ => Raise(ClanChangeType.LeaderChange));
            onSuccessCallback?.Invoke(true);
        });

    public void KickMember(string userId, RequestResultEvent? onSuccessCallback) =>
        SendChange(new KickMemberReq(userId), nameof(KickMember), onSuccessCallback, () =>
        {
            memberList.RemoveAll(member => member.id == userId);
            onSuccessCallback?.Invoke(true);
            Raise(ClanChangeType.MemberLeave);
        });

    void ApplyTeamInfo(ReadClanInfoDataRes read)
    {
        FetchAskLive();
        memberList = TeamMemberItemData.From(read.MemberDatas);
        IsLeader = memberList.Exists(member => member.IsCurrentUser && member.isLeader);

        var team = read.ClanInfo;
        (clanName, id, icon, slogan) = (team.Name, team.ClanId, team.Icon, team.Description);
        (isPublic, score, requiredLevel) = (team.IsPublic, team.Score, team.Level);
        (rank, memberNum) = (read.Rank, memberList.Count);
        ClanJoined = true;
    }

    void EndMembership(RequestResultEvent? onResult, ClanChangeType change)
    {
        ClanJoined = false;
        onResult?.Invoke(true);
        Raise(change);
    }

    /// <summary>
    /// Sends a request that changes the team. If it is refused, the team is read and shown again, because others may have
    /// changed it in the meantime.
    /// </summary>
    void SendChange(RequestBase request, string operation, RequestResultEvent? onRefused, Action onDone) =>
        Send(request, operation, reply =>
        {
            if (reply.State == ResponeState.SUCCESS) onDone();
            else ReadClanInfo(isRead =>
            {
                onRefused?.Invoke(false);
                if (isRead && clanJoined) Raise(ClanChangeType.LeaderChange);
            });
        });

    static void Send(RequestBase request, string operation, OnResponseCallback handle) =>
        RequestGate.Send(null, request, reply => ErrorReporting.Guard(() => handle(reply), $"ClanStatus {operation}"));
}
