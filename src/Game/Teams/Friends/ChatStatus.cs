using Velkora.Protocol;

namespace Velkora.Game.Teams;

/// <summary>The private messages between the player and each other player, the oldest first.</summary>
public sealed class ChatStatus
{
    /// <summary>By the other's id. No list is empty.</summary>
    public Dictionary<string, List<MessageItemData>> messageList = [];

    public static ChatStatus Instance => DataSave<ChatStatus>.Instance;

    /// <summary>A message of this player has arrived.</summary>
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

    /// <summary>Marks the last one as read.</summary>
    public void CheckSeenMessage(string playerId) => GetLastMessage(playerId)?.seen = true;
}
