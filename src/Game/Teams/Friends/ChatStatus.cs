using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>The private messages between the player and other players, oldest first.</summary>
public sealed class ChatStatus
{
    /// <summary>The messages by the other player's ID. No list is empty.</summary>
    public Dictionary<string, List<MessageItemData>> messageList = [];

    public static ChatStatus Instance => DataSave<ChatStatus>.Instance;

    /// <summary>Raised when a private message has arrived, with its sender's ID.</summary>
    public Event<string> onNewPrivateMessage { get; } = new();

    public Event<ResponseBase> OnNewPublicMessage { get; } = new();

    public void AddPrivateMessage(string playerId, MessageItemData msg)
    {
        messageList.TryAdd(playerId, []);
        messageList[playerId].Add(msg);
    }

    public List<MessageItemData>? GetPrivateMessage(string playerId) => messageList.GetValueOrDefault(playerId);
    public MessageItemData? GetLastMessage(string playerId) => GetPrivateMessage(playerId)?.LastOrDefault();
    public bool CheckPrivateMessage(string playerId) => GetLastMessage(playerId) != null;

    /// <summary>Marks the last message in the chat with this player as read.</summary>
    public void CheckSeenMessage(string playerId) => GetLastMessage(playerId)?.seen = true;
}
