namespace Velkora.Game.Ui;

/// <summary>Builds lists and their rows.</summary>
public static class Lists
{
    const float Gap = 23, RoundButton = 84;

    /// <summary>
    /// How far right of the centre the jump buttons are. There they cover no name or number, only the icon before a score.
    /// </summary>
    const float JumpButtonX = 280;

    /// <summary>Adds a scrolling list. In a column, it fills the remaining height.</summary>
    /// <param name="hasPinnedRow">Whether the entry that is <see cref="WQItemDataBase.pinned"/> always stays visible.</param>
    /// <param name="hasJumpButtons">Whether buttons that jump to either end are shown while the list scrolls.</param>
    public static T AddList<T>(
        this RectTransform parent, T list, Place? place = null,
        bool hasPinnedRow = false, bool hasJumpButtons = false, bool horizontal = false)
        where T : WQItemManagerBase
    {
        var root = (RectTransform)parent.Put(place, new Sizing { GrowX = 1, GrowY = 1, Height = 0 }).Transform;
        list.scroller = root.Add(Place.Fill(), new RowList
        {
            Rows = list,
            Spacing = Gap,
            Padding = horizontal ? new(Gap, 0) : new(0, 8, 0, Gap),
            Horizontal = horizontal,
            Vertical = !horizontal,
        });
        list.loadingIcon = root.AddTurningScrews(place: Place.Middle(420, 112)).Object;
        list.loadingIcon.Active = false;
        if (hasPinnedRow) list.pinnedCell = root.AddPinned(list.itemTemplate());
        if (hasJumpButtons)
        {
            var viewport = (RectTransform)list.scroller.Content.Parent!; // inside it, the wheel and drags on the buttons still scroll
            list.btnTop = viewport.AddJumpButton("previous", Place.On(Spot.Top, RoundButton, RoundButton, JumpButtonX, 20));
            list.btnBot = viewport.AddJumpButton(
                "next", Place.On(Spot.Bottom, RoundButton, RoundButton, JumpButtonX, hasPinnedRow ? 200 : 30));
        }
        return root.Object.Add(list);
    }

    /// <summary>Starts a row: returns a rectangle of the row's size that can be tapped.</summary>
    public static RectTransform NewRow(float height, float width = 1000)
    {
        var row = new RectTransform(Place.Middle(width, height));
        new SceneObject("Row", transform: row).Add<TouchArea>();
        row.Object.Add(new Sizing { Height = height });
        return row;
    }

    /// <summary>Finishes a row: adds its component, with the animations that show and hide it.</summary>
    public static T FinishRow<T>(this RectTransform root, T row) where T : WQItemBase
    {
        var group = root.Object.Add<CanvasGroup>();
        (row.showAnimation, row.hideAnimation) = (Motions.ShowRow(group), Motions.HidePage(group));
        row.animator = root.Object.Add(new Animator(row.showAnimation, row.hideAnimation));
        row.viewButtonPos ??= root;
        return root.Object.Add(row);
    }

    /// <summary>Adds the pinned row. It is slightly larger than the rows that pass beneath it, so that it covers their edges.</summary>
    static WQItemBase AddPinned(this RectTransform list, WQItemBase row)
    {
        const float ExtraSize = 18;
        row.Object.Active = false;
        row.Rect.Place = Place.Bottom(row.Rect.Size.Y + ExtraSize, -ExtraSize / 2, 4, -ExtraSize / 2);
        row.Transform.SetParent(list, keepWorld: false);
        if (row.Get<Canvas>() == null) row.Object.Add<Canvas>();
        return row;
    }

    static SingleTouchButton AddJumpButton(this RectTransform list, string icon, Place place)
    {
        var button = list.AddButton(ButtonLook.Violet, size: ButtonSize.Round(RoundButton), place: place);
        button.AddPicture(icon).Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -MathF.PI / 2);
        button.Object.Add<Canvas>(); // above the rows, which have canvases of their own
        return button;
    }
}
