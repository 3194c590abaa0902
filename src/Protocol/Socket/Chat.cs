namespace Velkora.Protocol;

/// <summary>Sends a message to a channel: 0 is the world, 1 the player's country, and 2 their team.</summary>
public sealed class ChatReq(int type, string text) : RequestBase(WSCommand.CHAT_PUBLIC)
{
    public int ty = type;
    public string t = text;
}

public sealed class ChatPrivateReq(string toUserId, string text) : RequestBase(WSCommand.CHAT_PRIVATE)
{
    public string tK = toUserId;
    public string t = text;
}

public sealed class ChatAdminReq(string text, string playerId, string ownId) : RequestBase(WSCommand.CHAT_ADMIN)
{
    public string tK = string.IsNullOrEmpty(playerId) ? ownId : playerId;
    public string t = text;
}

public sealed class SubcribeChatReq(int type) : RequestBase(WSCommand.SUBCRIBE_CHAT)
{
    public int ty = type;

    public override string Key => c + ty;
}

public sealed class SubcribeChatRes : ResponseBase<SubcribeChatData>
{
    public override string Key => c + d.ty;
}

public sealed class SubcribeChatData
{
    public List<SubcribeChatItemData> arr = [];
    public int ty;

    public List<SubcribeChatItemData> ItemDatas => arr;
    public int Type => ty;
}

public sealed class SubcribeChatItemData : MessageEntry
{
    public int Avatar => a;
}

public sealed class UnsubscribeChatReq() : RequestBase(WSCommand.UNSUBCRIBE_CHAT);

public sealed class FetchChatAdminReq(string userId, string ownId) : RequestBase(WSCommand.FETCH_CHAT_ADMIN)
{
    public string tK = string.IsNullOrEmpty(userId) ? ownId : userId;
}

public sealed class FetchChatAdminRes : ResponseBase<ChatAdminData>;

public sealed class ChatAdminData
{
    public List<SubcribeChatItemData> arr = [];

    public List<SubcribeChatItemData> ItemDatas => arr;
}

public sealed class NewPublicMessageRes : ResponseBase<NewPublicMessageDataRes>;

public sealed class NewPublicMessageDataRes : MessageEntry
{
    public int ty;

    public int Type => ty;
}

public sealed class NewFriendMessageRes : ResponseBase<NewFriendMessageDataRes>;

public sealed class NewAdminMessageRes : ResponseBase<NewAdminMessageDataRes>;

public sealed class NewFriendMessageDataRes : MessageEntry;

public sealed class NewAdminMessageDataRes : MessageEntry;
