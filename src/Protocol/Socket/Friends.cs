namespace Velkora.Protocol;

public sealed class FetchAddFriendSentReq(int skip, int limit) : RequestBase(WSCommand.FETCH_SENT_FRIEND_INVITE)
{
    public int si = skip;
    public int li = limit;
}

public sealed class FetchAddFriendSentRes : ResponseBase<FetchAddFriendSentResData>;

public sealed class FetchAddFriendSentResData
{
    public List<FetchAddFriendSentResItemData> arr = [];
    public int tt;

    public List<FetchAddFriendSentResItemData> ItemDatas => arr;
    public int Total => tt;
}

public sealed class FetchAddFriendSentResItemData
{
    public string tCC = "";
    public long ti;
    public string tK = "";
    public string tN = "";
    public string rId = "";
    public int tA;

    public string ToCountryCode => tCC;

    /// <summary>When the request was sent, in seconds since 2023.</summary>
    public long Time => ti;
    public string ToUserId => tK;
    public string ToUserName => tN;
    public string RecordId => rId;
    public int ToAvatar => tA;
}

public sealed class FetchAddFriendReceivedReq(int skip, int limit) : RequestBase(WSCommand.FETCH_RECEIVED_FRIEND_INVITE)
{
    public int si = skip;
    public int li = limit;
}

public sealed class FetchAddFriendReceivedRes : ResponseBase<FetchAddFriendReceivedData>;

public sealed class FetchAddFriendReceivedData
{
    public List<FetchAddFriendReceivedItemData> arr = [];
    public int tt;

    public List<FetchAddFriendReceivedItemData> ItemDatas => arr;
    public int Total => tt;
}

public sealed class FetchAddFriendReceivedItemData
{
    public string fCC = "";
    public long ti;
    public string fK = "";
    public string fN = "";
    public string rId = "";
    public int fA;

    public string FromCountryCode => fCC;

    /// <summary>When the request was sent, in seconds since 2023.</summary>
    public long Time => ti;
    public string FromUserId => fK;
    public string FromUserName => fN;
    public string RecordId => rId;
    public int FromAvatar => fA;
}

public sealed class AddFriendReq(string toUserId) : RequestBase(WSCommand.ADD_FRIEND_INVITE)
{
    public string tK = toUserId;
}

public sealed class DeleteFriendInviteReq(string recordId) : RequestBase(WSCommand.DELETE_FRIEND_INVITE)
{
    public string rId = recordId;
}

public sealed class AcceptFriendInviteReq(string recordId) : RequestBase(WSCommand.ACCEPT_FRIEND_INVITE)
{
    public string rId = recordId;
}

public sealed class FetchFriendReq() : RequestBase(WSCommand.FETCH_FRIEND);

public sealed class FetchFriendRes : ResponseBase<FriendListDataRes>;

public sealed class FriendListDataRes
{
    public List<FriendListItemDataRes> arr = [];

    public List<FriendListItemDataRes> ItemDataRes => arr;
}

public sealed class FriendListItemDataRes : PlayerEntry
{
    public string lo = "";
    public long lv;
    public bool ol;

    public int Avatar => a;
    public string LastOnline => lo;
    public long Level => lv;
    public bool IsOnline => ol;
}

public sealed class DeleteFriendReq(string UserId) : RequestBase(WSCommand.DELETE_FRIEND)
{
    public string k = UserId;
}
