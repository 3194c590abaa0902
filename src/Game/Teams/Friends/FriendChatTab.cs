using Velkora.Protocol;

namespace Velkora.Game.Teams;

public enum PrivateDataType { FriendList, Request }

/// <summary>
/// The friends page: the list of friends and the requests, on top of the chat with one friend. The game never opens it, because the backend
/// doesn't support friends. Only the content tool's gallery does.
/// </summary>
public sealed class FriendChatTab : Component
{
    const int MaxRequests = 20;

    /// <summary>The lists, the placeholder that is shown until a friend is chosen, and the chat with that friend.</summary>
    public required SceneObject messagesPopup, infoPopup, chatContent;

    public required TabGroupGameObject tabs;
    public required FriendListItemManager friendListManager;
    public required FriendRequestItemManager requestSentManager, requestReceivedManager;

    public Event<FriendListItemData> onSelectFriendMessage { get; } = new();
    public bool friendListLoaded { get; private set; }
    public bool requestLoaded { get; private set; }

    static FriendStatus Friends => FriendStatus.Instance;

    public static FriendChatTab Build(RectTransform page)
    {
        var info = page.AddColumn(44, place: Place.Middle(800, 600));
        info.AddPicture("chat", 260);
        var open = info.AddButton(ButtonLook.Blue, "friends_text_title", "people");
        var talk = PrivateChat.Build(page);
        var lists = page.AddShape(new PageBackground(BackgroundGradients.Page), Place.Fill());
        lists.TakesTouches = true;
        lists.Object.Add(new Canvas()); // above the chat's rows, which have canvases of their own
        lists.Rect.AddText("friends_text_title", Lettering.Outlined(84, 9, 7, 2), Place.Top(120, 170, 30, 170));
        var close = lists.Rect.AddCloseButton(Place.On(Spot.TopRight, 104, 104, 36, 44));
        var tabs = lists.Rect.AddTabs(Place.Top(108, 40, 176, 40), "friends_text_title", "friends_tab_requests");
        var below = Place.Fill(36, 330, 36, 0);
        var friends = lists.Rect.AddList(new FriendListItemManager { itemTemplate = FriendListItem.Build }, below);
        var requests = (RectTransform)lists.Rect.Add(below, new Column { Spacing = 16, Stretches = true, Alignment = Spot.Top }).Transform;
        tabs.tabContents = [friends.Object, requests.Object];
        requests.Object.Active = talk.Object.Active = lists.Object.Active = false;

        var tab = new FriendChatTab
        {
            messagesPopup = lists.Object,
            infoPopup = info.Object,
            chatContent = talk.Object,
            tabs = tabs,
            friendListManager = friends,
            requestReceivedManager = FriendRequestItemManager.Build(requests, "friends_text_received"),
            requestSentManager = FriendRequestItemManager.Build(requests, "friends_text_sent"),
        };
        tab.onSelectFriendMessage.Add(talk.Show);
        foreach (var button in new[] { open, close, talk.Back }) button.Clicked.Add(tab.OnFriendMessagesClick);
        return page.Object.Add(tab);
    }

    public void OnTabSelectCallback(int index) => LoadPrivateChatData((PrivateDataType)index);

    public void LoadPrivateChatData(PrivateDataType type)
    {
        if (type == PrivateDataType.FriendList) LoadFriendList();
        else if (type == PrivateDataType.Request)
        {
            LoadFriendRequest(FriendRequestType.Sent);
            LoadFriendRequest(FriendRequestType.Received);
        }
    }

    public void LoadFriendList() => Friends.LoadFriendFromServer(OnFinishLoadFriendListCallback);

    /// <summary>Creates a request for the open friend requests. Nobody sends it, because the backend doesn't support friends.</summary>
    public static RequestBase LoadFriendRequest(FriendRequestType type) =>
        type == FriendRequestType.Sent ? new FetchAddFriendSentReq(0, MaxRequests) : new FetchAddFriendReceivedReq(0, MaxRequests);

    public void OnFinishLoadFriendListCallback()
    {
        OnNewChanges();
        friendListLoaded = true;
    }

    public void OnLoadRequestCallback(FriendRequestType type, ResponseBase res)
    {
        var list = type == FriendRequestType.Received ? requestReceivedManager : requestSentManager;
        if (FriendRequestData.AllOf(type, res) is { } requests) list.SetData([.. requests]);
        requestLoaded = true;
    }

    public void OnNewChanges() => friendListManager.SetData([.. Friends.FriendList]);
    public void OnNewPrivateMessageCallback(string userId) => Friends.UpdatePreviewMessage(userId);
    public void OnFriendMessagesClick() => messagesPopup.Active = !messagesPopup.Active;

    public void OnSelectFriendMessageCallback(FriendListItemData data)
    {
        onSelectFriendMessage.SafeInvoke(data);
        (chatContent.Active, messagesPopup.Active, infoPopup.Active) = (true, false, false);
    }

    protected override void OnCreate()
    {
        Listen(tabs.onTabSelect, OnTabSelectCallback);
        Listen(Friends.onNewChanges, OnNewChanges);
        Listen(friendListManager.onSelectFriendMessage, OnSelectFriendMessageCallback);
        Listen(ChatStatus.Instance.onNewPrivateMessage, OnNewPrivateMessageCallback);
    }

    protected override void OnDisable() => messagesPopup.Active = false;
}
