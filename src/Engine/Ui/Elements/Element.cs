using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

/// <summary>
/// A flat UI element, painted into the rectangle of its object. It reports when its look changes; its canvas finds out where it
/// is, and what to repaint because it has moved.
/// </summary>
public abstract class Element : Component, ITinted
{
    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>A colour that its own colours are multiplied by. White changes nothing.</summary>
    public Color Tint { get; set { if (field != value) { field = value; Repaint(); } } } = Color.White;

    /// <summary>Whether it receives touches. Those that its object doesn't handle go to the nearest ancestor that does.</summary>
    public bool TakesTouches { get; set { field = value; Invalidate(); } }

    /// <summary>How far outside its rectangle it can still be touched.</summary>
    public Edges TouchMargin { get; set; }

    /// <summary>The key that presses it like a finger would, as long as nothing covers it.</summary>
    public Key? Shortcut { get; set; }

    /// <summary>The position of its centre in the window, in points.</summary>
    public Vector2 WindowCenter => Canvas.Of(Transform) is { } canvas
        ? Vector2.Transform(Rect.Size / 2, LastPaint.Matrix * canvas.Placement) : default;

    /// <summary>
    /// Converts a point of the window to this element's own coordinates: layout units from its upper left corner, with y pointing down.
    /// </summary>
    public Vector2 FromWindow(Vector2 point) =>
        Canvas.Of(Transform) is { } canvas && Matrix3x2.Invert(LastPaint.Matrix * canvas.Placement, out var back)
            ? Vector2.Transform(point, back)
            : default;

    /// <summary>Returns the bounding box in the window, in points, of an area in this element's own coordinates.</summary>
    public SKRect ToWindow(SKRect area) =>
        Canvas.Of(Transform) is { } canvas ? UiGeometry.BoundingBox(area, LastPaint.Matrix * canvas.Placement) : default;

    /// <summary>Whether it paints anything. False for elements that can only be touched, which need no cached picture.</summary>
    public virtual bool IsPainted => true;

    /// <summary>The colour that fills its whole rectangle, or null if it paints anything else.</summary>
    internal virtual Color? Plain => null;

    /// <summary>How far it paints beyond its rectangle, for shadows and outlines.</summary>
    public virtual Edges Overflow => default;

    /// <summary>Paints the element in layout units, from (0, 0) at its upper left corner to its size, with y pointing down.</summary>
    protected internal abstract void Paint(SKCanvas canvas, Vector2 size);

    /// <summary>Returns whether a point, measured from the upper left corner, is on the element.</summary>
    protected internal virtual bool IsHit(Vector2 point, Vector2 size) =>
        point.X >= -TouchMargin.Left && point.X <= size.X + TouchMargin.Right &&
        point.Y >= -TouchMargin.Top && point.Y <= size.Y + TouchMargin.Bottom;

    /// <summary>Must be called whenever the element's look has changed.</summary>
    protected void Repaint()
    {
        LookVersion++;
        Invalidate();
    }

    internal int LookVersion { get; private set; }

    /// <summary>How the element was last painted.</summary>
    internal PaintSnapshot LastPaint;

    internal override void OnIsOnChanged() => Invalidate();

    void Invalidate()
    {
        if (Object != null) Canvas.Of(Transform)?.Invalidate();
    }
}

/// <summary>What a canvas remembers about an element, to detect changes.</summary>
record struct PaintSnapshot(PaintList? List, int Round, int Index, int LookVersion, Matrix3x2 Matrix, SKRect Area, float Opacity);
