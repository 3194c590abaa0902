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

public sealed class AskJoinClanItemDataRes
{
    public string cc = "";
    public int a;
    public long ti;
    public int lv;
    public string k = "";
    public string rId = "";
    public string n = "";

    public string CountryCode => cc;
    public int AvatarId => a;
    public long Time => ti;
    public int Level => lv;
    public string UserId => k;
    public string RecordId => rId;
    public string Name => n;
}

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

public sealed class ClanRequestItemDataRes
{
    public int a;
    public int st;
    public int c;
    public int lv;
    public string rId = "";
    public string n = "";
    public int sc;
    public string des = "";
    public int s;
    public long ti;
    public long cTi;
    public bool pub;
    public int cId;

    public int Icon => a;
    public int Status => st;
    public int Count => c;
    public int Level => lv;
    public string RecordId => rId;
    public string Name => n;
    public int Score => sc;
    public string Description => des;
    public int Size => s;
    public long Time => ti;
    public long CreateTime => cTi;
    public bool IsPublic => pub;
    public int ClanId => cId;
}
