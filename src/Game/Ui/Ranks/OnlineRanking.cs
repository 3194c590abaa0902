namespace Velkora.Game.Ui;

/// <summary>A ranking from the backend. A tap on a row offers a closer look. When it can't be loaded it says so instead.</summary>
public abstract class OnlineRanking : WQItemManagerBase
{
    public ViewButton? viewBtn;
    public SceneObject? failureNotice;

    /// <summary>The player wants to try again.</summary>
    public Event OnRetry { get; } = new();

    /// <summary>The text of the panel's button.</summary>
    protected abstract string ViewKey { get; }

    public static T Build<T>(RectTransform parent, T list, Place place) where T : OnlineRanking
    {
        var root = (RectTransform)parent.AddList(list, place, pins: true).Transform;
        var notice = root.AddColumn(36, place: Place.Middle(820));
        notice.Object.Add(new SizeFitter { Width = false });
        notice.AddPicture("wifi-off", 220);
        notice.AddBodyText("leaderboard_text_offline");
        notice.AddButton(ButtonLook.Blue, "leaderboard_button_retry", "again").Clicked.Add(list.OnRetry.Invoke);
        (list.failureNotice, notice.Object.Active) = (notice.Object, false);
        list.viewBtn = ViewButton.Build(root, list.ViewKey);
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

    /// <summary>The panel's button was tapped.</summary>
    protected abstract void View();

    protected override void OnStart()
    {
        if (viewBtn == null) return;
        Listen(viewBtn.onViewButtonHide, OnViewBtnHideCallback);
        Listen(viewBtn.viewBtns[0].Clicked, View);
        if (scroller != null) Listen(scroller.Moved, viewBtn.HideIfShowing);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        viewBtn?.HideViewButton(immediate: true);
    }
}
