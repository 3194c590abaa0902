namespace Velkora.Game.Home;

/// <summary>All avatars and all frames, on two tabs. A choice only takes effect when it is saved.</summary>
public sealed class LookPicker : Component
{
    const float Width = 780, Gap = 26, Height = 640;

    readonly List<IconItem> avatarItems = [], frameItems = [];

    public required TabGroupGameObject tabGroup;
    public required RectTransform avatarGroup, frameGroup;

    public int selectedAvatarIndex { get; private set; }
    public int selectedFrameIndex { get; private set; }

    /// <summary>Raised when an avatar or a frame is selected.</summary>
    public Event Changed { get; } = new();

    public static LookPicker Build(RectTransform parent)
    {
        var column = parent.AddColumn(20);
        column.Object.Get<Column>()!.Stretches = true;
        var tabs = column.AddTabs(null, "avatar_popup_button_avatar", "avatar_popup_button_frame");
        var choices = column.Add(Place.Middle(), "Choices");
        choices.Object.Add(new Sizing { Height = Height });
        return column.Object.Add(new LookPicker
        {
            tabGroup = tabs,
            avatarGroup = AddGrid(columns: 4, rowHeight: 178),
            frameGroup = AddGrid(columns: 2, rowHeight: 280),
        });

        RectTransform AddGrid(int columns, float rowHeight)
        {
            var view = choices.Add(Place.Fill(), new ScrollView());
            tabs.tabContents.Add(view.Object);
            var cell = new Vector2((Width - 12 - (columns - 1) * Gap) / columns, rowHeight);
            view.Content.Object.Add(new Grid { Cell = cell, Columns = columns, Spacing = new(Gap, Gap + 4), Padding = new(0, 28, 0, 16) });
            return view.Content;
        }
    }

    /// <summary>Opens the avatar tab, with the player's current look selected.</summary>
    public void Open()
    {
        if (avatarItems.Count == 0)
        {
            Fill(avatarItems, avatarGroup, MenuSpriteManager.Instance!.AvatarSpriteList, SelectAvatar);
            Fill(frameItems, frameGroup, MenuSpriteManager.Instance.FrameSpriteList, SelectFrame);
        }
        SelectAvatar(PlayerStatus.Instance.Avatar);
        SelectFrame(PlayerStatus.Instance.Frame);
        tabGroup.ActiveDefaultTab();
    }

    public void SelectAvatar(int index) => Mark(avatarItems, selectedAvatarIndex = index);
    public void SelectFrame(int index) => Mark(frameItems, selectedFrameIndex = index);

    public void Save() => (PlayerStatus.Instance.Avatar, PlayerStatus.Instance.Frame) = (selectedAvatarIndex, selectedFrameIndex);

    static void Fill(List<IconItem> items, RectTransform grid, List<Picture?> pictures, Action<int> choose)
    {
        foreach (var (index, picture) in pictures.Index())
        {
            items.Add(IconItem.Build(grid, index, picture, grid.Object.Get<Grid>()!.Cell.Y));
            items[^1].OnIconChoose.Add(choose);
        }
    }

    void Mark(List<IconItem> items, int index)
    {
        foreach (var item in items) item.SetSelecting(item.Index == index);
        Changed.Invoke();
    }
}
