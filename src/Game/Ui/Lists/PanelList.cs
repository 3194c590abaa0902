namespace Velkora.Game.Ui;

/// <summary>A list that opens a panel of buttons when a row is tapped. The panel closes whenever its row may have moved.</summary>
public abstract class PanelList : WQItemManagerBase
{
    public ViewButton? viewBtn;

    /// <summary>Adds the panel. Call this when building the list, after <see cref="Lists.AddList"/>.</summary>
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

    /// <summary>
    /// Returns the indexes of the buttons to offer for a row. Null offers all of them; with an empty array, no panel opens.
    /// </summary>
    protected virtual int[]? ButtonsFor(WQItemBase row) => null;

    protected override void OnDisable()
    {
        base.OnDisable();
        viewBtn?.HideViewButton(immediate: true);
    }
}
