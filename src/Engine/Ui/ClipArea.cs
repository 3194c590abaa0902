namespace Velkora.Engine.Ui;

/// <summary>Cuts off what lies below its object at the edges of its rectangle.</summary>
public sealed class ClipArea : Component
{
    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>How round the corners are.</summary>
    public float Radius { get; set { field = value; Touch(); } }

    internal override void Switched() => Touch();

    void Touch()
    {
        if (Object != null) Canvas.Of(Transform)?.Touch();
    }
}
