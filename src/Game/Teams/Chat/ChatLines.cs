using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>Creates the chat's messages from the backend's data, and from the player's own actions.</summary>
static class ChatLines
{
    static PlayerStatus Me => PlayerStatus.Instance;

    public static bool IsOwn(string playerId) => playerId == Me.Id;

    public static MessageItemData Of(MessageEntry message) => Line(MsgType.Text, message.k, message.n, message.a, message.ti, message.t);

    public static MessageItemData Of(AskJoinClanItemDataRes request) =>
        Line(MsgType.JoinClan, request.k, request.n, request.a, request.ti, recordId: request.rId);

    /// <summary>For the player's own life request, also counts the simulated lives, which the backend doesn't know about.</summary>
    public static MessageItemData Of(AskLiveItemDataRes ask)
    {
        var line = Line(MsgType.Help, ask.k, ask.n, ask.a, ask.ti, recordId: ask.rId);
        int simulated = IsOwn(ask.k) ? ClanStatus.Instance.HelpedBots.Count : 0;
        (line.lives, line.helped) = (Math.Clamp(ask.Count + simulated, 0, AskLiveReq.MaxLives), !ask.Available);
        return line;
    }

    public static MessageItemData OwnLifeRequest() => Own(MsgType.Help, "");

    public static MessageItemData OwnText(string text)
    {
        var line = Own(MsgType.Text, text);
        line.seen = true;
        return line;
    }

    static MessageItemData Own(MsgType type, string text) =>
        Line(type, Me.Id, Me.PlayerName, Me.FrameAvatar, MessageItem.GetCurrentTimeMilliseconds(), text);

    static MessageItemData Line(
        MsgType type, string id, string name, int avatar, long time, string text = "", string recordId = "") => new()
        {
            msgType = type,
            source = IsOwn(id) ? MessageSource.FromUser : MessageSource.FromOther,
            avatarId = avatar,
            playerId = id,
            recordId = recordId,
            playerName = PlainName.Of(name),
            time = time,
            message = PlainText.Of(text),
        };
}
