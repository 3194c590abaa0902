namespace Velkora.Protocol;

public sealed class CreateClanReq(string name, int icon, string description, bool isPublic, int level) : RequestBase(WSCommand.CREATE_CLAN)
{
    public string n = name;
    public int a = icon;
    public string des = description;
    public bool pub = isPublic;
    public int lv = level;
}

public sealed class EditClanReq(string name, int icon, string description, bool isPublic, int requiredLevel)
    : RequestBase(WSCommand.EDIT_CLAN)
{
    public string n = name;
    public int a = icon;
    public string des = description;
    public bool pub = isPublic;
    public int lv = requiredLevel;
}

public sealed class DeleteClanReq() : RequestBase(WSCommand.DELETE_CLAN);

public sealed class LeaveClanReq() : RequestBase(WSCommand.LEAVE_CLAN);

public sealed class KickMemberReq(string toUserId) : RequestBase(WSCommand.KICK_MEMBER_CLAN)
{
    public string tK = toUserId;
}

public sealed class ChangeLeaderReq(string toUserId) : RequestBase(WSCommand.CHANGE_LEADER_CLAN)
{
    public string tK = toUserId;
}

public sealed class ClanItemDataRes
{
    public string cc = "";
    public int sc;
    public int a;
    public string des = "";
    public int s;
    public int c;
    public long cTi;
    public int lv;
    public bool pub;
    public string n = "";
    public int cId;

    public string CountryCode => cc;
    public int Score => sc;
    public int Icon => a;
    public string Description => des;
    public int Size => s;
    public int Count => c;
    public long CreateTime => cTi;
    public int Level => lv;
    public bool IsPublic => pub;
    public string Name => n;
    public int ClanId => cId;
}

public sealed class SearchClanReq(string clanName) : RequestBase(WSCommand.SEARCH_CLAN)
{
    public string n = clanName;
}

public sealed class SearchClanRes : ResponseBase<SearchClanDataRes>;

public sealed class SearchClanDataRes
{
    public List<ClanItemDataRes> arr = [];

    public List<ClanItemDataRes> ItemData => arr;
}

public sealed class FetchRandomClanReq(int level) : RequestBase(WSCommand.FETCH_RANDOM_CLAN)
{
    public int lv = level;
}

public sealed class FetchRandomClanRes : ResponseBase<RandomClanDataRes>;

public sealed class RandomClanDataRes
{
    public List<ClanItemDataRes> arr = [];

    public List<ClanItemDataRes> ItemDatas => arr;
}

/// <summary>0 asks for the player's own team.</summary>
public sealed class ReadClanInfoReq(int clanId) : RequestBase(WSCommand.READ_CLAN_INFO)
{
    public int cId = clanId;
}

public sealed class ReadClanInfoRes : ResponseBase<ReadClanInfoDataRes>;

public sealed class ReadClanInfoDataRes
{
    public List<ClanMemberItemDataRes> mb = [];
    public ClanItemDataRes cl = new();
    public int rk;

    public List<ClanMemberItemDataRes> MemberDatas => mb;
    public ClanItemDataRes ClanInfo => cl;
    public int Rank => rk;
}

/// <summary>The member of type 1 leads the team.</summary>
public sealed class ClanMemberItemDataRes
{
    public string cc = "";
    public int a;
    public long lo;
    public int mT;
    public int lv;
    public string k = "";
    public bool ol;
    public string n = "";
    public int cup;

    public string CountryCode => cc;
    public int AvatarId => a;
    public long LastOnlineTime => lo;
    public int MemberType => mT;
    public int Level => lv;
    public string UserId => k;
    public bool IsOnLine => ol;
    public string Name => n;
    public int LeagueCup => cup;
}
