namespace Velkora.Game.Teams;

/// <summary>Lets the player choose an emblem for a team.</summary>
public sealed class ClanIconPopup : InstantiateSingletonPopup<ClanIconPopup>
{
    static readonly Vector2 cellSize = new(236, 196);

    readonly List<ClanIconItem> iconItems = [];
    Action<int, Picture?>? onConfirm;

    public required ScrollView scrollRect;
    public required RectTransform iconLayout;
    public int selectingIndex;

    public IReadOnlyList<ClanIconItem> IconItems => iconItems;

    static MenuSpriteManager Sprites => MenuSpriteManager.Instance!;

    public static ClanIconPopup Build()
    {
        var frame = new ListDialog("team_text_icontitle", height: 1360);
        var scroll = frame.AddList(new ScrollView());
        var grid = scroll.Content.Add(new Grid { Cell = cellSize, Spacing = new(26), Columns = 3, Padding = new(0, 16, 0, 0) });
        var confirm = frame.AddButton(ButtonLook.Green, "info_popup_button_ok").TrackedAs(ButtonID.Confirm);
        var popup = frame.Finish(new ClanIconPopup { scrollRect = scroll, iconLayout = (RectTransform)grid.Transform });
        confirm.Clicked.Add(popup.OnConfirm);
        return popup;
    }

    public static ClanIconPopup Create() => PopupManager.CreateNewInstance<ClanIconPopup>(PopupID.ClanIconPopup)!;

    public void Show(int currentIcon, Action<int, Picture?> onConfirmCallback)
    {
        onConfirm = onConfirmCallback;
        scrollRect.Position = Vector2.UnitY;
        while (iconItems.Count < Sprites.spriteRefs.Count) iconItems.Add(AddItem(iconItems.Count));
        foreach (var item in iconItems) item.SetSprite(Sprites.GetClanIconSprite(item.Index));
        OnItemSelect(currentIcon);
        Show(overlay: true);
    }

    public void OnItemSelect(int index) => SetItemSelectState(selectingIndex = index);

    public void SetItemSelectState(int index)
    {
        foreach (var item in iconItems) item.SetSelecting(item.Index == index);
    }

    public void OnConfirm()
    {
        SafeInvokeUtil.SafeInvoke(() => onConfirm?.Invoke(selectingIndex, Sprites.GetClanIconSprite(selectingIndex)));
        Hide();
    }

    public override void Hide()
    {
        base.Hide();
        onConfirm = null;
    }

    ClanIconItem AddItem(int index)
    {
        var item = ClanIconItem.Build(iconLayout, index);
        item.OnIconChoose.Add(OnItemSelect);
        return item;
    }
}

public sealed class ClanIconItem : Component
{
    public required Cell cell;
    public required Image image;

    public required int Index { get; init; }
    public Event<int> OnIconChoose { get; } = new();

    public static ClanIconItem Build(RectTransform grid, int index)
    {
        var cell = grid.AddCell((Picture?)null, 196);
        var item = cell.Object.Add(new ClanIconItem { cell = cell, image = cell.Plate.Rect.AddImage(156), Index = index });
        cell.Button.Clicked.Add(() => item.OnIconChoose.SafeInvoke(index));
        return item;
    }

    public void SetSprite(Picture? sprite) => image.Picture = sprite;
    public void SetSelecting(bool value) => cell.IsChosen = value;
}
