namespace Velkora.Game.Teams;

/// <summary>A friend, with a preview of the last message.</summary>
public sealed class FriendListItemData : WQItemDataBase
{
    public int avatarId;
    public string name = "", userId = "";
    public bool isOnline;
    public string previewText = "";
    public bool newMsgUnseen;

    /// <summary>The sort key: friends with unread messages come first, then those who are online.</summary>
    public int SortOrder => (newMsgUnseen ? 0 : 2) + (isOnline ? 0 : 1);

    public void UpdatePreview()
    {
        var last = ChatStatus.Instance.GetLastMessage(userId);
        var texts = LocalizationManager.Instance;
        previewText = last == null ? texts.GetLocalizedValue("friends_text_startchat")
            : last.source == MessageSource.FromUser ? texts.GetLocalizedValue("friends_text_you", last.message)
            : last.message;
        newMsgUnseen = last is { seen: false };
    }
}

public sealed class FriendListComparer : Comparer<FriendListItemData>
{
    public override int Compare(FriendListItemData? one, FriendListItemData? other) => one!.SortOrder.CompareTo(other!.SortOrder);
}
