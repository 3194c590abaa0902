using Velkora.Game.Teams;
using Velkora.Game.Tests.Ui;
using Velkora.Protocol;

namespace Velkora.Game.Tests.Teams;

public sealed class FriendTests : IDisposable
{
    readonly RunningGame game = RunningGame.Launch();

    static FriendStatus Friends => FriendStatus.Instance;
    static string Listed => string.Join('|', Friends.FriendList.Select(friend => $"{friend.name} {friend.previewText}"));

    public void Dispose() => game.Dispose();

    [Fact]
    public void Friends_with_unread_messages_come_first_then_those_online_and_reading_a_chat_moves_it_down()
    {
        ChatStatus.Instance.AddPrivateMessage("A", new() { message = "one", source = MessageSource.FromOther });
        ChatStatus.Instance.AddPrivateMessage("B", new() { message = "two", source = MessageSource.FromUser, seen = true });
        ChatStatus.Instance.AddPrivateMessage("C", new() { message = "old", seen = true });
        ChatStatus.Instance.AddPrivateMessage("C", new() { message = "new", source = MessageSource.FromOther });
        var reply = new FetchFriendRes();
        foreach (string id in new[] { "D", "A", "B", "C" }) reply.d.arr.Add(new() { k = id, n = id, ol = id is "B" or "C" });
        Friends.OnLoadFriendCallback(reply);
        Assert.Equal("C new|A one|B You: two|D Tap to start chatting!", Listed);

        var page = FriendChatTab.Build(game.Host.AddScreen());
        page.OnFriendMessagesClick();
        page.OnFinishLoadFriendListCallback();
        game.Run(0.5f);
        game.Tap(page.friendListManager.Items[0]!.Get<TouchArea>()!);
        game.Run(0.5f);
        var talk = page.chatContent.Get<PrivateChat>()!.Lines.msgItems;
        Assert.Equal(["new", "old"], talk.Select(view => view.messageTxt.Text).Order());
        Assert.Equal((false, "A"), (page.messagesPopup.Active, Friends.FriendList[0].name));
    }

    [Fact]
    public void Sent_and_received_requests_are_kept_apart_and_an_error_changes_neither()
    {
        int loads = 0;
        Friends.onFinishLoadServer.Add(() => loads++);
        long hourAgo = (long)DateTimeUtils.DateUtils.CurrentTimeSeconds - 3600;
        var received = new FetchAddFriendReceivedRes { d = { arr = [new() { fK = "A", rId = "1" }] } };
        var sent = new FetchAddFriendSentRes { d = { arr = [new() { tK = "B", rId = "1", ti = hourAgo }] } };
        Friends.OnLoadRequestCallback(FriendRequestType.Received, received);
        Friends.OnLoadRequestCallback(FriendRequestType.Sent, sent);
        Friends.OnLoadRequestCallback(FriendRequestType.Sent, new StandardRes(ResponeState.ERROR));
        Assert.Equal((FriendState.IsNotFriend, FriendState.WaitingAccept, 3), (Friends.CheckFriend("A"), Friends.CheckFriend("B"), loads));

        Friends.RemoveRequestFromList(FriendRequestType.Received, "1");
        Friends.friendList.Add(new() { userId = "B" });
        DataSave<FriendStatus>.Save();
        game.Restart();
        Assert.Empty(Friends.requestReceivedList);
        Assert.Equal((FriendState.IsFriend, 1), (Friends.CheckFriend("B"), Assert.Single(Friends.requestSentList).time.Hours));
    }

    [Fact]
    public void A_simple_list_highlights_the_row_that_was_tapped_unless_it_is_locked()
    {
        var column = game.Host.AddScreen().AddColumn(place: Place.Fill());
        var list = column.Object.Add(new ListItemManager
        {
            itemPrefab = () => Lists.NewRow(200).FinishRow(new WQItemBase()),
            highlightObj = () => new SceneObject("Mark", transform: new RectTransform()),
        });
        list.SetData([new(), new(), new() { unlocked = false }]);
        game.Run(0.1f);
        foreach (var row in list.Items) game.Tap(row!.Get<TouchArea>()!);
        Assert.Same(list.Items[1], list.selectingItem);
        Assert.Equal([0, 1, 0], list.Items.Select(row => row!.Transform.Children.Count));
    }
}
