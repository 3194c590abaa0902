namespace Velkora.Game.Ui;

/// <summary>
/// A list. Entries go in with <see cref="SetData(WQItemDataBase[])"/>, and taps arrive at <see cref="OnItemSellected"/>. With a
/// <see cref="scroller"/>, only the rows in the viewport exist; without one, a layout holds a row for each entry.
/// <see cref="Lists.AddList"/> builds everything a list needs.
/// </summary>
public partial class WQItemManagerBase : Component, IRows
{
    /// <summary>Builds one row.</summary>
    public required Func<WQItemBase> itemTemplate;

    public RowList? scroller;

    /// <summary>Holds the rows of a list that has no scroller.</summary>
    public Transform? parentLayout;

    /// <summary>A row's length in the scrolling direction, measured on the template.</summary>
    public float cellSize;

    public SceneObject? loadingIcon;
    public bool isLoading, IsLoaded;

    protected readonly List<WQItemBase?> items = [];
    protected List<WQItemDataBase?> datas = [];

    /// <summary>Raised when the list has been filled without delays.</summary>
    public Event onFinishSetData { get; } = new();

    public string ID => $"{GetType().Name}Data";
    public float ItemShowDuration => Sample.showAnimation?.Length ?? 0;

    /// <summary>The rows. With a scroller, these are only the ones in the viewport.</summary>
    public IReadOnlyList<WQItemBase?> Items => items;
    public IReadOnlyList<WQItemDataBase?> Datas => datas;

    int IRows.Count => GetNumberOfCells(scroller);

    protected IEnumerable<WQItemBase> Rows => items.OfType<WQItemBase>().Where(row => !row.IsDestroyed);

    ObjectPool Pool => field ??= new(() => itemTemplate().Object);
    WQItemBase Sample => field ??= itemTemplate();

    float IRows.LengthOf(int index) => GetCellViewSize(scroller, index);
    RowView IRows.Fill(RowList list, int index) => GetCellView(list, index, index);

    public virtual void SetData(WQItemDataBase?[]? _datas)
    {
        if (_datas == null) return;
        loadingIcon?.Active = true;
        BeginFill([]);
        foreach (var (position, entry) in _datas.Index())
        {
            if (entry == null) continue;
            datas.Add(entry);
            entry.maxIndex = _datas.Length - 1;
            if (entry.itemIndex == -1) entry.itemIndex = position;
            if (entry.pinned) pinnedData = entry;
            if (scroller == null) GetCellView(null, datas.Count - 1, datas.Count - 1);
        }
        if (scroller == null) HideRowsFrom(datas.Count);
        else
        {
            scroller.Reload(0);
            SetPinnedCellView(pinnedData);
        }
        (isLoading, IsLoaded) = (false, true);
        onFinishSetData.SafeInvoke();
        loadingIcon?.Active = false;
    }

    /// <summary>Fills the list row by row, with a delay between them in seconds of real time.</summary>
    /// <param name="setDataIndex">Called with the index of each row that was filled.</param>
    public virtual void SetData(
        WQItemDataBase?[]? datas, float delayOffset, Action? onSetDataFinished, Action<int>? setDataIndex = null, bool hideAllItem = true)
    {
        if (isLoading || datas == null) return;
        StartRoutine(Steps(), failed: () => isLoading = false);

        IEnumerator Steps()
        {
            if (hideAllItem) HideAllItems();
            BeginFill([.. datas]);
            if (scroller == null) HideRowsFrom(datas.Length);
            foreach (var (position, entry) in datas.Index())
            {
                if (entry == null) continue;
                (entry.itemIndex, entry.maxIndex) = (position, datas.Length - 1);
                if (scroller == null) GetCellView(null, position, position);
                else scroller.Reload(0);
                setDataIndex?.Invoke(position);
                yield return entry.isDisable || delayOffset == 0 ? null : Wait.RealSeconds(delayOffset);
            }
            (isLoading, IsLoaded) = (false, true);
            onSetDataFinished?.Invoke();
        }
    }

    public virtual void Refresh()
    {
        foreach (var row in Rows) row.Refresh();
        pinnedCell?.Refresh();
    }

    /// <summary>Removes the row's entry from the list, which stays scrolled to about the same place.</summary>
    public virtual void ClearItem(WQItemBase item)
    {
        try
        {
            float start = scroller?.StartOf(item.Index) ?? 0;
            if (!datas.Remove(item.data) || scroller == null) return;
            float range = scroller.Horizontal ? scroller.Range.X : scroller.Range.Y;
            pinnedDataIdx = pinnedData == null ? -1 : datas.IndexOf(pinnedData);
            scroller.Reload(range > 0 ? Math.Min(1, start / range) : 0);
        }
        catch (Exception error) { Runtime.Log.Error(error.Message, error); }
    }

    /// <summary>Returns the row to the pool and leaves its place empty.</summary>
    public virtual void ClearItem(int index)
    {
        items[index]?.Object.Despawn();
        items[index] = null;
    }

    public virtual int GetNumberOfCells(RowList? scroller) => datas.Count;
    public virtual float GetCellViewSize(RowList? scroller, int dataIndex) => cellSize;

    public virtual WQItemBase GetCellView(RowList? scroller, int dataIndex, int cellIndex)
    {
        var row = scroller != null ? (WQItemBase)scroller.Take(Pool) : RowInLayout(dataIndex);
        var entry = datas[dataIndex];
        row.Object.Name = $"Cell {dataIndex}";
        if (entry != null) row.SetData(entry);
        row.PlayShowAnimation(immediate: !isLoading); // its last use may have left it faded out
        row.Object.Active = entry is { isDisable: false };
        row.onItemRemove.AddOnce(ClearItem);
        row.UnregisterListener(OnItemSellected);
        row.UnregisterDeselectListener(OnItemDeselected);
        if (entry is { unlocked: true })
        {
            row.RegisterListener(OnItemSellected);
            row.RegisterDeselectListener(OnItemDeselected);
        }
        if (!items.Contains(row)) items.Add(row);
        return row;
    }

    public bool IsEmpty() => !Rows.Any();

    public void RemoveItem(int index)
    {
        if (items.ElementAtOrDefault(index) is not { } row) return;
        items.RemoveAt(index);
        row.Object.Destroy();
    }

    protected override void OnCreate()
    {
        if (scroller != null)
        {
            cellSize = scroller.Horizontal ? Sample.Rect.Size.X : Sample.Rect.Size.Y;
            scroller.Rows = this;
            Listen(scroller.VisibilityChanged, OnVisibilityChanged);
        }
        btnTop?.Clicked.AddOnce(OnTopClick);
        btnBot?.Clicked.AddOnce(OnBotClick);
    }

    protected override void OnEnable()
    {
        HideJumpButtons();
        HidePinnedCell();
        SetPinnedCellView(pinnedData);
        ShowItemAnimsImmediate();
        IsLoaded = false;
    }

    protected override void OnDisable() => isLoading = IsLoaded = false;
    protected override void OnDestroy() => Pool.Clear();

    void BeginFill(List<WQItemDataBase?> entries)
    {
        Unselect();
        SetPinnedCellView(null);
        scroller?.Clear();
        (datas, isLoading) = (entries, true);
    }

    WQItemBase RowInLayout(int position)
    {
        var row = items.ElementAtOrDefault(position) ?? Pool.Spawn(parentLayout ?? Transform).Get<WQItemBase>()!;
        if (parentLayout != null) row.Transform.SetParent(parentLayout, keepWorld: false);
        while (items.Count <= position) items.Add(null);
        return items[position] = row;
    }

    /// <summary>Hides the rows left over from a longer list.</summary>
    void HideRowsFrom(int position)
    {
        foreach (var row in items.Skip(position)) row?.Object.Active = false;
    }

    void OnVisibilityChanged(RowView view, bool isVisible)
    {
        var row = (WQItemBase)view;
        CellViewVisibilityChanged(row, isVisible);
        if (isVisible) return;
        if (row == selectingItem) Unselect();
        items.Remove(row);
    }
}
