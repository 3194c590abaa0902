using SkiaSharp;

namespace Velkora.Engine.Ui;

/// <summary>Cuts off what lies below its object at the edges of its rectangle.</summary>
public sealed class ClipArea : Component
{
    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>How round the corners are.</summary>
    public float Radius { get; set { field = value; Invalidate(); } }

    /// <summary>How far outside its rectangle things still show, so that shadows aren't cut where nothing scrolls.</summary>
    public Edges Margin { get; set { field = value; Invalidate(); } }

    internal SKRect Area => new(-Margin.Left, -Margin.Top, Rect.Size.X + Margin.Right, Rect.Size.Y + Margin.Bottom);

    internal override void Switched() => Invalidate();

    void Invalidate()
    {
        if (Object != null) Canvas.Of(Transform)?.Invalidate();
    }
}
