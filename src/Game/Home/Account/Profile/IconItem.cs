namespace Velkora.Game.Home;

/// <summary>An avatar or a frame that the player can choose.</summary>
public sealed class IconItem : Component
{
    public required Cell cell;

    /// <summary>The index in the list of avatars or frames.</summary>
    public required int Index { get; init; }

    public Event<int> OnIconChoose { get; } = new();

    public static IconItem Build(RectTransform grid, int index, Picture? picture, float size)
    {
        var cell = grid.AddCell(picture, size);
        return cell.Object.Add(new IconItem { cell = cell, Index = index });
    }

    public void SetSelecting(bool value) => cell.IsChosen = value;

    protected override void OnCreate() => Listen(cell.Button.Clicked, () =>
    {
        OnIconChoose.Invoke(Index);
        SetSelecting(true);
    });
}
