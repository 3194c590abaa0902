namespace Velkora.Game.Teams;

/// <summary>The kinds of messages: a text, a life request, or a request to join the player's team.</summary>
public enum MsgType { Text, Help, JoinClan }

public enum MessageSource { FromUser, FromOther }

/// <summary>One message in a chat.</summary>
public sealed class MessageItemData : WQItemDataBase
{
    public MsgType msgType;
    public MessageSource source;

    /// <summary>Frame and avatar in one number: frame × 1000 + avatar.</summary>
    public int avatarId;

    public string playerId = "";

    /// <summary>The backend's ID of a life or join request. Empty for a simulated life request.</summary>
    public string recordId = "";

    public string playerName = "";

    /// <summary>When the message was sent, in milliseconds since 1970, in UTC.</summary>
    public long time;

    public string message = "";

    /// <summary>The number of lives that a life request has received so far.</summary>
    public int lives;

    /// <summary>Whether the player can no longer give a life to this request.</summary>
    public bool helped;

    public bool seen;
}
