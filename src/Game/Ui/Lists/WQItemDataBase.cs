namespace Velkora.Game.Ui;

/// <summary>One entry of a list. Each list derives its own.</summary>
public class WQItemDataBase
{
    /// <summary>For lists that time, size or choose their rows one by one.</summary>
    public bool ignoreDelay;
    public float cellSize;
    public string? cellIdentifier;

    /// <summary>The player's own entry, which stays in sight at the lower edge.</summary>
    public bool pinned;

    /// <summary>Its position; -1 takes the one that it has in the array.</summary>
    [field: NotStored] public int itemIndex { get; set; } = -1;

    /// <summary>The last position of the array that it came with.</summary>
    [field: NotStored] public int maxIndex { get; set; }

    [field: NotStored] public WQItemBase? item { get; set; }

    /// <summary>Otherwise its row reports no taps.</summary>
    [field: NotStored] public bool unlocked { get; set; } = true;

    /// <summary>Its row is switched off.</summary>
    [field: NotStored] public bool isDisable { get; set; }

    public T Cast<T>() where T : WQItemDataBase => (T)this;
}
