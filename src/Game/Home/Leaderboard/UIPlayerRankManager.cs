using Velkora.Game.Events;
using Velkora.Game.Teams;

namespace Velkora.Game.Home;

/// <summary>A ranking of players. A tap on a row offers the profile. When it can't be loaded it says so in place of the rows.</summary>
public class UIPlayerRankManager : WQItemManagerBase
{
    public ViewButton? viewBtn;
    public SceneObject? failureNotice;

    /// <summary>The player wants to try again.</summary>
    public Event OnRetry { get; } = new();

    public static T Build<T>(RectTransform parent, T list, Place place) where T : UIPlayerRankManager
    {
        var root = (RectTransform)parent.AddList(list, place, pins: true).Transform;
        var notice = root.AddColumn(36, place: Place.Middle(820));
        notice.Object.Add(new SizeFitter { Width = false });
        notice.AddPicture("wifi-off", 220);
        notice.AddBodyText("leaderboard_text_offline");
        notice.AddButton(ButtonLook.Blue, "leaderboard_button_retry", "again").Clicked.Add(list.OnRetry.Invoke);
        (list.failureNotice, notice.Object.Active) = (notice.Object, false);
        list.viewBtn = ViewButton.Build(root, "rank_button_viewplayer");
        return list;
    }

    public void ShowWaiting()
    {
        failureNotice?.Active = false;
        ShowLoading(true);
    }

    public virtual void ShowFailure()
    {
        ShowLoading(false);
        failureNotice?.Active = true;
    }

    public override void HideAllItems()
    {
        viewBtn?.HideViewButton(immediate: true);
        base.HideAllItems();
    }

    public override void OnItemSellected(WQItemBase _item)
    {
        base.OnItemSellected(_item);
        viewBtn?.SetParent(Transform);
        viewBtn?.SetPosition(_item.GetViewButtonPosition());
        viewBtn?.ShowViewButton();
    }

    public void OnViewBtnHideCallback() => Unselect();

    public void OnViewPlayerClick()
    {
        switch (selectingItem?.data)
        {
            case PlayerRankItemData { id: { } id }:
                PlayerInfoPopup.Create().Show(id);
                break;
            case WeeklyLeaderboardItemRankData { id: { } id } row:
                PlayerInfoPopup.Create().ShowFakeProfile(id, row.playerName, row.avatarId, ExtraLevel(row));
                break;
        }
        viewBtn?.HideViewButton(immediate: false);
    }

    protected override void OnStart()
    {
        if (viewBtn == null) return;
        Listen(viewBtn.onViewButtonHide, OnViewBtnHideCallback);
        Listen(viewBtn.viewBtns[0].Clicked, OnViewPlayerClick);
        if (scroller != null) Listen(scroller.Moved, viewBtn.HideIfShowing);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        viewBtn?.HideViewButton(immediate: true);
    }

    /// <summary>A bot has come as much further as it has scored.</summary>
    static int ExtraLevel(WeeklyLeaderboardItemRankData row) =>
        row.IsCurrentUser ? 0 : row.score + Math.Max(0, WeeklyLeaderboardStatus.Instance.unlockLevel - row.level);
}
