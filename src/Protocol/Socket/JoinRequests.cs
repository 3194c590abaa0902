namespace Velkora.Protocol;

public sealed class AskJoinClanReq(int clanId) : RequestBase(WSCommand.ASK_JOIN_CLAN)
{
    public int cId = clanId;
}

public sealed class CancelJoinClanReq(string recordId) : RequestBase(WSCommand.CANCEL_SENT_JOIN_CLAN)
{
    public string rId = recordId;
}

/// <summary>1 approves, 0 rejects.</summary>
public sealed class ApproveRejectJoinReq(string recordId, int approve) : RequestBase(WSCommand.APPROVE_REJECT_JOIN_CLAN)
{
    public string rId = recordId;
    public int apv = approve;
}

/// <summary>The game reads no more of this reply than its envelope.</summary>
public sealed class ApproveRejectJoinClanRes : ResponseBase<ApproveRejectJoinClanDataRes>;

public sealed class ApproveRejectJoinClanDataRes
{
    public int cId;

    public int ClanId => cId;
}

/// <summary>Who wants to join the player's team.</summary>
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

/// <summary>Which teams the player wants to join.</summary>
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

    /// <summary>Seconds since 2023.</summary>
    public long Time => ti;
}
