namespace Velkora.Game.Teams;

/// <summary>A short list of rows without scrolling. The row that was tapped last is highlighted.</summary>
public class ListItemManager : Component
{
    List<WQItemBase?> items = [];
    SceneObject? highlightObjInst;

    public required Func<WQItemBase> itemPrefab;

    /// <summary>Creates the highlight.</summary>
    public required Func<SceneObject> highlightObj;

    public IReadOnlyList<WQItemBase?> Items => items;
    public WQItemBase? selectingItem { get; private set; }
    public bool highlighObjLoad => highlightObjInst is { IsDestroyed: false };

    /// <summary>Adds a row for each entry. Rows from an earlier call stay on the screen.</summary>
    public virtual void SetData(WQItemDataBase[] datas)
    {
        items = [];
        foreach (var entry in datas)
        {
            var row = itemPrefab();
            row.Transform.SetParent(Transform, keepWorld: false);
            row.SetData(entry);
            if (entry.unlocked)
            {
                row.RegisterListener(OnItemSellected);
                row.RegisterDeselectListener(OnItemDeselected);
            }
            items.Add(row);
        }
    }

    /// <summary>Destroys a row. Its place in the list becomes null.</summary>
    public virtual void ClearItem(int index)
    {
        items[index]?.Object.Destroy();
        items[index] = null;
    }

    public virtual void OnItemSellected(WQItemBase row)
    {
        selectingItem = row;
        if (!highlighObjLoad) highlightObjInst = highlightObj();
        var mark = highlightObjInst!.Transform;
        mark.SetParent(row.Transform, keepWorld: false);
        (mark.LocalPosition, mark.SiblingIndex, mark.Object.Active) = (Vector3.Zero, 0, true);
    }

    public virtual void OnItemDeselected(WQItemBase row) { }

    public void HideHighlightObject()
    {
        if (highlighObjLoad) highlightObjInst!.Active = false;
    }
}
