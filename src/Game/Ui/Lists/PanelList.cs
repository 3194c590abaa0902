namespace Velkora.Game.Ui;

/// <summary>A list whose tapped row opens a panel of buttons. The panel goes whenever its row may no longer be where it was.</summary>
public abstract class PanelList : WQItemManagerBase
{
    public ViewButton? viewBtn;

    /// <summary>For a list's builder, after <see cref="Lists.AddList"/>.</summary>
    public void AddPanel(params PanelButton[] buttons)
    {
        viewBtn = ViewButton.Build((RectTransform)Transform, buttons);
        viewBtn.onViewButtonHide.Add(Unselect);
        scroller?.Moved.Add(viewBtn.HideIfShowing);
    }

    public override void OnItemSellected(WQItemBase _item)
    {
        base.OnItemSellected(_item);
        var offered = ButtonsFor(_item);
        if (viewBtn == null || offered is []) return;
        viewBtn.SetParent(Transform);
        viewBtn.SetPosition(_item.GetViewButtonPosition());
        viewBtn.ShowViewButton(offered);
    }

    public override void SetData(WQItemDataBase?[]? _datas)
    {
        viewBtn?.HideIfShowing();
        base.SetData(_datas);
    }

    public override void HideAllItems()
    {
        viewBtn?.HideViewButton(immediate: true);
        base.HideAllItems();
    }

    /// <summary>Null offers them all. Where there is none, no panel opens.</summary>
    protected virtual int[]? ButtonsFor(WQItemBase row) => null;

    protected override void OnDisable()
    {
        base.OnDisable();
        viewBtn?.HideViewButton(immediate: true);
    }
}
