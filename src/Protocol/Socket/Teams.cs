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

public sealed class ClanItemDataRes : TeamEntry
{
    public string cc = "";

    public string CountryCode => cc;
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

public sealed class ReadClanInfoReq(int clanId) : RequestBase(WSCommand.READ_CLAN_INFO)
{
    /// <summary>The ID that stands for the player's own team.</summary>
    public const int OwnTeam = 0;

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

public sealed class ClanMemberItemDataRes : PlayerEntry
{
    /// <summary>The member type of the team's leader.</summary>
    public const int LeaderType = 1;

    public long lo;
    public int mT;
    public int lv;
    public bool ol;
    public int cup;

    public long LastOnlineTime => lo;
    public int MemberType => mT;
    public int Level => lv;
    public bool IsOnLine => ol;
    public int LeagueCup => cup;
}
