using Velkora.Protocol;

namespace Velkora.Game.Teams;

public enum FriendState { IsNotFriend, WaitingAccept, IsFriend }

/// <summary>The player's friends, and open friend requests.</summary>
public sealed class FriendStatus
{
    public List<FriendListItemData> friendList = [];
    public List<FriendRequestData> requestReceivedList = [], requestSentList = [];

    public static FriendStatus Instance => DataSave<FriendStatus>.Instance;

    public Event onAddFriend { get; } = new();
    public Event onDeleteFriend { get; } = new();
    public Event onFriendAccept { get; } = new();
    public Event onFinishLoadServer { get; } = new();

    /// <summary>Raised when something that a friend's row shows has changed.</summary>
    public Event onNewChanges { get; } = new();

    public List<FriendListItemData> FriendList => friendList;

    public FriendListItemData? GetFriend(string userId) => friendList.Find(friend => friend.userId == userId);

    public FriendState CheckFriend(string playerId) =>
        GetFriend(playerId) != null ? FriendState.IsFriend
        : requestSentList.Exists(request => request.id == playerId) ? FriendState.WaitingAccept
        : FriendState.IsNotFriend;

    /// <summary>
    /// Updates the preview of the last message. Listeners are called before the list is sorted, so that no row moves from under the
    /// player's finger.
    /// </summary>
    public void UpdatePreviewMessage(string userId)
    {
        if (GetFriend(userId) is { } friend)
        {
            friend.UpdatePreview();
            if (ChatStatus.Instance.CheckPrivateMessage(userId)) onNewChanges.SafeInvoke();
        }
        friendList.Sort(new FriendListComparer());
    }

    public void OnLoadFriendCallback(ResponseBase res)
    {
        friendList = ((FetchFriendRes)res).d.arr.ConvertAll(row =>
            new FriendListItemData { name = row.Name, avatarId = row.Avatar, isOnline = row.IsOnline, userId = row.UserId });
        foreach (var friend in friendList) friend.UpdatePreview();
        friendList.Sort(new FriendListComparer());
        onFinishLoadServer.SafeInvoke();
    }

    public void OnLoadRequestCallback(FriendRequestType type, ResponseBase res)
    {
        if (FriendRequestData.AllOf(type, res) is { } requests)
        {
            if (type == FriendRequestType.Received) requestReceivedList = requests;
            else requestSentList = requests;
        }
        onFinishLoadServer.SafeInvoke();
    }

    public void RemoveRequestFromList(FriendRequestType type, string recordId)
    {
        if (!Enum.IsDefined(type)) return;
        var requests = type == FriendRequestType.Received ? requestReceivedList : requestSentList;
        int index = requests.FindLastIndex(request => request.recordId == recordId);
        if (index >= 0) requests.RemoveAt(index);
    }

    // The backend doesn't support friends. These six send nothing, and never call back.
    public void AddFriend(string playerId) { }
    public void RemoveFriend(string playerId) { }
    public void AcceptRequest(string recordId, Action<bool>? onSuccess) { }
    public void DeleteRequest(string recordId, Action<bool>? onSuccess) { }
    public void LoadFriendFromServer(Action? onFinish) { }
    public void LoadFriendRequestFromServer(Action? onFinish) { }
}
