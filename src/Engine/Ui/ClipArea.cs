using SkiaSharp;

namespace Velkora.Engine.Ui;

/// <summary>Clips everything below its object to the object's rectangle.</summary>
public sealed class ClipArea : Component
{
    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>The radius of the corners.</summary>
    public float Radius { get; set { field = value; Invalidate(); } }

    /// <summary>How far outside the rectangle things still show, so that shadows aren't cut off on sides where nothing scrolls.</summary>
    public Edges Margin { get; set { field = value; Invalidate(); } }

    internal SKRect Area => new(-Margin.Left, -Margin.Top, Rect.Size.X + Margin.Right, Rect.Size.Y + Margin.Bottom);

    internal override void OnIsOnChanged() => Invalidate();

    void Invalidate()
    {
        if (Object != null) Canvas.Of(Transform)?.Invalidate();
    }
}
