namespace Velkora.Game.Teams;

/// <summary>Words, an ask for lives, or a request to join the player's team.</summary>
public enum MsgType { Text, Help, JoinClan }

public enum MessageSource { FromUser, FromOther }

/// <summary>One line of a chat.</summary>
public sealed class MessageItemData : WQItemDataBase
{
    public MsgType msgType;
    public MessageSource source;

    /// <summary>Frame and avatar in one number: frame × 1000 + avatar.</summary>
    public int avatarId;

    public string playerId = "";

    /// <summary>What the backend calls an ask or a request. A simulated ask has none.</summary>
    public string recordId = "";

    public string playerName = "";

    /// <summary>Milliseconds since 1970, in UTC.</summary>
    public long time;

    public string message = "";

    /// <summary>What an ask was given so far.</summary>
    public int lives;

    /// <summary>The player can't give a life to this ask any more.</summary>
    public bool helped;

    public bool seen;
}
