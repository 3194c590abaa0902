namespace Velkora.Game.Teams;

/// <summary>A list whose tapped row opens a panel of buttons.</summary>
public abstract class PanelList : WQItemManagerBase
{
    public ViewButton? viewButton;

    public override void OnItemSellected(WQItemBase _item)
    {
        base.OnItemSellected(_item);
        viewButton?.SetPosition(_item.GetViewButtonPosition());
        viewButton?.ShowViewButton(ButtonsFor(_item));
    }

    /// <summary>A new filling has no tapped row.</summary>
    public override void SetData(WQItemDataBase?[]? _datas)
    {
        viewButton?.HideIfShowing();
        base.SetData(_datas);
    }

    public void OnViewButtonHideCallback() => Unselect();

    /// <summary>Null offers them all.</summary>
    protected virtual int[]? ButtonsFor(WQItemBase row) => null;

    protected override void OnStart()
    {
        if (viewButton == null) return;
        Listen(viewButton.onViewButtonHide, OnViewButtonHideCallback);
        if (scroller != null) Listen(scroller.Moved, viewButton.HideIfShowing);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        viewButton?.HideViewButton(immediate: true);
    }

    protected void AddPanel(params (string Key, string Icon, ButtonLook Look, Action Click)[] actions)
    {
        viewButton = ViewButton.Build((RectTransform)Transform, [.. actions.Select(action => action.Key)]);
        foreach (var (button, action) in viewButton.viewBtns.Zip(actions))
        {
            button.AddPicture(action.Icon).Transform.SiblingIndex = 0;
            button.Face().Look = action.Look;
            button.Clicked.Add(action.Click);
        }
    }
}
