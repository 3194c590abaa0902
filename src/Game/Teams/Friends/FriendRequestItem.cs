namespace Velkora.Game.Teams;

/// <summary>
/// The friend requests that were either sent or received. The list is as tall as its rows, as far as there is room on the page.
/// </summary>
public sealed class FriendRequestItemManager : WQItemManagerBase
{
    const float MinHeight = 190, ShadowRoom = 24;

    public required SceneObject emptyInfo;

    public static FriendRequestItemManager Build(RectTransform column, string titleKey)
    {
        column.AddText(titleKey, Lettering.Heading).Alignment = Spot.Left;
        var room = (RectTransform)column.Add(new Sizing { MinHeight = MinHeight }).Transform;
        var none = room.AddText("friends_text_norequests", Lettering.Plain(42), Place.Fill());
        return room.AddList(new FriendRequestItemManager { itemTemplate = FriendRequestItem.Build, emptyInfo = none.Object }, Place.Fill());
    }

    public override void SetData(WQItemDataBase?[]? _datas)
    {
        base.SetData(_datas);
        Fit();
    }

    public override void ClearItem(int index) => ClearItem(items[index]!);

    public override void ClearItem(WQItemBase item)
    {
        base.ClearItem(item);
        Fit();
    }

    void Fit()
    {
        emptyInfo.Active = datas.Count == 0;
        float rows = datas.Count * (FriendRequestItem.Height + scroller!.Spacing);
        Transform.Parent!.Object.Get<Sizing>()!.Height = scroller.Padding.Top + rows + ShadowRoom;
    }
}

/// <summary>A friend request. One that the player has sent can only be withdrawn.</summary>
public sealed class FriendRequestItem : WQItemBase
{
    public const float Height = 156;

    public required AvatarIcon avatarIcon;
    public required Label playerNameTxt, timeTxt;
    public required Button acceptBtn;

    public Event onAcceptRequest { get; } = new();
    public Event onDeleteRequest { get; } = new();

    FriendRequestData Request => data!.Cast<FriendRequestData>();

    public static FriendRequestItem Build()
    {
        var root = Lists.NewRow(Height);
        var card = root.AddCard(Height, place: Place.Fill());
        var avatar = card.AddAvatar(132);
        var words = card.AddColumn(8, Spot.Left);
        card.AddSpacer();
        var item = new FriendRequestItem
        {
            avatarIcon = avatar,
            playerNameTxt = words.AddLabel("", Lettering.Plain(46)),
            timeTxt = words.AddLabel("", Lettering.Faint(34)),
            acceptBtn = card.AddButton(ButtonLook.Green, icon: "check", size: ButtonSize.Round(100)),
        };
        item.acceptBtn.Clicked.Add(item.OnAcceptRequest);
        card.AddButton(ButtonLook.Red, icon: "close", size: ButtonSize.Round(100)).Clicked.Add(item.OnDeleteRequest);
        return root.FinishRow(item);
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        avatarIcon.SetAvatar(Request.avatarId);
        playerNameTxt.Text = PlainName.Of(Request.name);
        timeTxt.WriteTime(DateTimeUtils.FormatElapsedTime(Request.time));
        acceptBtn.Object.Active = Request.type == FriendRequestType.Received;
    }

    public void OnAcceptRequest() => FriendStatus.Instance.AcceptRequest(Request.recordId, OnAnswered);
    public void OnDeleteRequest() => FriendStatus.Instance.DeleteRequest(Request.recordId, OnAnswered);

    void OnAnswered(bool isSuccess)
    {
        if (isSuccess) RemoveItem();
    }
}
