namespace Velkora.Game.Ui;

// Selecting rows with a tap, one at a time.
partial class WQItemManagerBase
{
    const float HighlightSeconds = 0.1f;

    CanvasGroup? highlightObjInst;

    /// <summary>Builds the marker for the selected row.</summary>
    public Func<SceneObject>? highlightObj;

    /// <summary>The marker's index among the row's children.</summary>
    public int highLightPos;

    protected WQItemBase? selectingItem;

    public Event<WQItemBase> OnItemSelected { get; } = new();

    public T? GetSelecting<T>() where T : WQItemBase => (T?)selectingItem;

    public virtual void OnItemSellected(WQItemBase _item)
    {
        selectingItem?.SelectItem(false);
        selectingItem = _item;
        _item.SelectItem(true);
        OnItemSelected.Invoke(_item);
        if (highlightObj != null) MoveHighlightTo(_item, highlightObj);
    }

    public virtual void OnItemDeselected(WQItemBase _items) { }

    public void DeselectAllItem()
    {
        foreach (var row in Rows) row.SelectItem(false);
    }

    public void HideHighlightObject()
    {
        if (highlightObjInst is { IsDestroyed: false } mark) mark.FadeTo(0, HighlightSeconds).Then(() => mark.Object.Active = false);
    }

    protected void Unselect()
    {
        selectingItem?.SelectItem(false);
        selectingItem = null;
        highlightObjInst?.Object.Active = false;
    }

    void MoveHighlightTo(WQItemBase row, Func<SceneObject> build)
    {
        if (highlightObjInst is not { IsDestroyed: false })
        {
            var made = build();
            highlightObjInst = made.Get<CanvasGroup>() ?? made.Add<CanvasGroup>();
        }
        var mark = highlightObjInst;
        Runtime.Tweens.Kill(mark);
        mark.Transform.SetParent(row.Transform, keepWorld: false);
        (mark.Transform.LocalScale, mark.Transform.SiblingIndex) = (Vector3.One, highLightPos);
        (mark.Alpha, mark.Object.Active) = (0, true);
        mark.FadeTo(1, HighlightSeconds);
    }
}
