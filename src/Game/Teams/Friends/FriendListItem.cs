namespace Velkora.Game.Teams;

public sealed class FriendListItemManager : WQItemManagerBase
{
    /// <summary>Raised when the player wants to open the chat with a friend.</summary>
    public Event<FriendListItemData> onSelectFriendMessage { get; } = new();

    public override void OnItemSellected(WQItemBase _item)
    {
        var friend = _item.data!.Cast<FriendListItemData>();
        base.OnItemSellected(_item);
        onSelectFriendMessage.SafeInvoke(friend);
    }
}

/// <summary>A row with a friend and the beginning of the last message.</summary>
public sealed class FriendListItem : WQItemBase
{
    const int PreviewLetters = 34;

    public required FriendAvatar avatarIcon;
    public required Label nameTxt, statusTxt, previewMsgTxt;
    public required SceneObject unseenState;

    public static FriendListItem Build()
    {
        const float Height = 162;
        var root = Lists.NewRow(Height);
        var card = root.AddCard(Height, place: Place.Fill());
        var face = FriendAvatar.Build(card, 132);
        var words = card.AddColumn(8, Spot.Left);
        var head = words.AddRow(18);
        card.AddSpacer();
        var item = new FriendListItem
        {
            avatarIcon = face,
            nameTxt = head.AddLabel("", Lettering.Plain(46)),
            statusTxt = head.AddWord("", Lettering.Faint(32)),
            previewMsgTxt = words.AddLabel(),
            unseenState = card.AddDot(Place.Middle(38, 38)).Object,
        };
        face.Object.Add(new SingleTouchButton()).Clicked.Add(item.OnAvatarIconClick);
        return root.FinishRow(item);
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        var friend = data.Cast<FriendListItemData>();
        avatarIcon.Show(friend);
        nameTxt.Text = PlainName.Of(friend.name);
        statusTxt.Write(friend.isOnline ? "friends_text_online" : "friends_text_offline");
        statusTxt.Style = statusTxt.Style with { Fill = friend.isOnline ? ButtonLook.Green.Lip : Palette.InkSoft };
        string beginning = PlainText.Of(friend.previewText, PreviewLetters);
        previewMsgTxt.Text = beginning == PlainText.Of(friend.previewText) ? beginning : $"{beginning.TrimEnd()}…";
        previewMsgTxt.Style = friend.newMsgUnseen ? Lettering.Plain(38) : Lettering.Faint(38);
        unseenState.Active = friend.newMsgUnseen;
    }

    public void OnAvatarIconClick() => PlayerInfoPopup.Create().Show(data!.Cast<FriendListItemData>().userId);
}
