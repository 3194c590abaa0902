namespace Velkora.Game.Ui;

/// <summary>The data of one list entry. Each list derives its own.</summary>
public class WQItemDataBase
{
    public bool ignoreDelay;

    /// <summary>The row's length in the scrolling direction, for lists whose rows differ.</summary>
    public float cellSize;
    public string? cellIdentifier;

    /// <summary>Whether this is the player's own entry, which stays visible at the bottom of the list.</summary>
    public bool pinned;

    /// <summary>The entry's position. -1 means its index in the array.</summary>
    [field: NotStored] public int itemIndex { get; set; } = -1;

    /// <summary>The last index of the array that the entry came in.</summary>
    [field: NotStored] public int maxIndex { get; set; }

    [field: NotStored] public WQItemBase? item { get; set; }

    /// <summary>Whether the row reports taps.</summary>
    [field: NotStored] public bool unlocked { get; set; } = true;

    /// <summary>Whether the row is hidden.</summary>
    [field: NotStored] public bool isDisable { get; set; }

    public T Cast<T>() where T : WQItemDataBase => (T)this;
}
