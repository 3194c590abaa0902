namespace Velkora.Protocol;

public sealed class AskJoinClanReq(int clanId) : RequestBase(WSCommand.ASK_JOIN_CLAN)
{
    public int cId = clanId;
}

public sealed class CancelJoinClanReq(string recordId) : RequestBase(WSCommand.CANCEL_SENT_JOIN_CLAN)
{
    public string rId = recordId;
}

/// <summary>Answers a request to join the player's team: 1 approves it, 0 rejects it.</summary>
public sealed class ApproveRejectJoinReq(string recordId, int approve) : RequestBase(WSCommand.APPROVE_REJECT_JOIN_CLAN)
{
    public string rId = recordId;
    public int apv = approve;
}

/// <summary>The game only reads the envelope of this reply.</summary>
public sealed class ApproveRejectJoinClanRes : ResponseBase<ApproveRejectJoinClanDataRes>;

public sealed class ApproveRejectJoinClanDataRes
{
    public int cId;

    public int ClanId => cId;
}

/// <summary>Fetches the requests to join the player's team.</summary>
public sealed class FetchAskJoinClanReq(int skip, int limit) : RequestBase(WSCommand.FETCH_JOIN_CLAN)
{
    public int si = skip;
    public int li = limit;
}

public sealed class FetchAskJoinClanRes : ResponseBase<AskJoinClanDataRes>;

public sealed class AskJoinClanDataRes
{
    public List<AskJoinClanItemDataRes> arr = [];
    public int tt;

    public List<AskJoinClanItemDataRes> ItemDatas => arr;
    public int Total => tt;
}

public sealed class AskJoinClanItemDataRes : RequestEntry;

/// <summary>Fetches the player's own requests to join teams.</summary>
public sealed class FetchSentJoinClanReq(int skip, int limit) : RequestBase(WSCommand.FETCH_SENT_JOIN_CLAN)
{
    public int si = skip;
    public int li = limit;
}

public sealed class FetchSentJoinClanRes : ResponseBase<FetchSentJoinClanDateRes>;

public sealed class FetchSentJoinClanDateRes
{
    public List<ClanRequestItemDataRes> arr = [];
    public int tt;

    public List<ClanRequestItemDataRes> ItemDatas => arr;
    public int Total => tt;
}

public sealed class ClanRequestItemDataRes : TeamEntry
{
    public int st;
    public string rId = "";
    public long ti;

    public int Status => st;
    public string RecordId => rId;

    /// <summary>When the request was sent, in seconds since 2023.</summary>
    public long Time => ti;
}
