namespace Velkora.Engine.Ui;

/// <summary>Fades an object and all its children as one picture, or disables touches on them.</summary>
public sealed class CanvasGroup : Component
{
    public float Alpha
    {
        get;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (field == value) return;
            field = value;
            Invalidate();
        }
    } = 1;

    /// <summary>Whether anything in the group receives touches. A fully transparent group never does.</summary>
    public bool TakesTouches { get; set { field = value; Invalidate(); } } = true;

    internal override void OnIsOnChanged() => Invalidate();

    /// <summary>
    /// Marks the canvas as changed, unless the group fades a whole canvas, whose elements needn't be collected again for that.
    /// </summary>
    void Invalidate()
    {
        if (Object != null && Transform is not RectTransform { Canvas: not null }) Canvas.Of(Transform)?.Invalidate();
    }
}
