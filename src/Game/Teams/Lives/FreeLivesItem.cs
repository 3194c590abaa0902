using Velkora.Game.LevelFlow;

namespace Velkora.Game.Teams;

/// <summary>The sender of a life. Its index in the list is also the index of the life among the received ones.</summary>
public sealed class FreeLivesItemData : WQItemDataBase
{
    public string playerName = "";
    public int avatarId;

    public static FreeLivesItemData[] AllOf(LifeObj lives) =>
        [.. Enumerable.Range(0, lives.ReceivedNum).Select(lives.GetPlayerLiveItem).Select(Of)];

    static FreeLivesItemData Of(PlayerInfo? sender) => new() { playerName = sender?.name ?? "Unknown", avatarId = sender?.avatarId ?? 0 };
}

public sealed class FreeLivesItemManager : WQItemManagerBase;

/// <summary>A life that a teammate has sent, with the button to claim it.</summary>
public sealed class FreeLivesItem : WQItemBase
{
    public required AvatarIcon avatarIcon;
    public required Label playerName;

    public static FreeLivesItem Build()
    {
        var root = Lists.NewRow(132, width: 760);
        var card = root.AddCard(place: Place.Fill());
        var item = new FreeLivesItem { avatarIcon = card.AddAvatar(100), playerName = card.AddLabel("", Lettering.Plain(44)) };
        card.AddSpacer();
        card.AddButton(ButtonLook.Green, "freelives_item_button_take", "heart", ButtonSize.Small).Clicked.Add(item.OnGetLifeClick);
        return root.FinishRow(item);
    }

    public override void SetData(WQItemDataBase data)
    {
        base.SetData(data);
        var sender = data.Cast<FreeLivesItemData>();
        avatarIcon.SetAvatar(sender.avatarId);
        playerName.Text = PlainName.Of(sender.playerName);
    }

    public void OnGetLifeClick()
    {
        if (Runtime.Pointers.IsSecondClick) return; // by now this is a different life
        var lives = PlayerStatus.Instance.lifeInfo;
        if (lives.Number >= lives.MaxLife)
        {
            TextPopup.Show("text_popup_text_yourlivefull");
            return;
        }
        lives.AddLiveFromReceived(data!.itemIndex);
        FreeLifePopup.Existing?.LoadFreeLivesData();
    }
}
