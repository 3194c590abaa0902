using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

/// <summary>
/// Something flat that is painted into the rectangle of its object. It says when it looks different; where it lies,
/// and what must be painted anew because it moved, is found out by its canvas.
/// </summary>
public abstract class Element : Component, ITinted
{
    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>Multiplies its colours; white changes nothing.</summary>
    public Color Tint { get; set { if (field != value) { field = value; Repaint(); } } } = Color.White;

    /// <summary>Whether it can be pointed at. What it doesn't handle goes to the objects above it.</summary>
    public bool TakesTouches { get; set { field = value; Invalidate(); } }

    /// <summary>How far around its rectangle it can still be touched.</summary>
    public Edges TouchMargin { get; set; }

    /// <summary>The key that presses it like a finger would, while nothing covers it.</summary>
    public Key? Shortcut { get; set; }

    /// <summary>Where its middle shows, in the window's points.</summary>
    public Vector2 WindowCenter => Canvas.Of(Transform) is { } canvas
        ? Vector2.Transform(Rect.Size / 2, LastPaint.Place * canvas.Placement) : default;

    /// <summary>A point of the window as this element sees it: from its upper left corner, y down, in units of the layout.</summary>
    public Vector2 FromWindow(Vector2 point) =>
        Canvas.Of(Transform) is { } canvas && Matrix3x2.Invert(LastPaint.Place * canvas.Placement, out var back)
            ? Vector2.Transform(point, back)
            : default;

    /// <summary>Where an area of this element shows in the window.</summary>
    public SKRect ToWindow(SKRect area) => Canvas.Of(Transform) is { } canvas ? UiGeometry.BoundingBox(area, LastPaint.Place * canvas.Placement) : default;

    /// <summary>False for what can only be touched: no picture has to be kept for it.</summary>
    public virtual bool IsPainted => true;

    /// <summary>The colour that it gives to all of its rectangle, if it paints nothing else.</summary>
    internal virtual Color? Plain => null;

    /// <summary>How far it paints beyond its rectangle, for shadows and outlines.</summary>
    public virtual Edges Overflow => default;

    /// <summary>Paints from (0, 0), its upper left corner, to its size; y runs down, in units of the layout.</summary>
    protected internal abstract void Paint(SKCanvas canvas, Vector2 size);

    /// <summary>Whether this point, counted from the upper left corner, lies on it.</summary>
    protected internal virtual bool IsHit(Vector2 point, Vector2 size) =>
        point.X >= -TouchMargin.Left && point.X <= size.X + TouchMargin.Right &&
        point.Y >= -TouchMargin.Top && point.Y <= size.Y + TouchMargin.Bottom;

    /// <summary>To be called whenever it looks different than before.</summary>
    protected void Repaint()
    {
        LookVersion++;
        Invalidate();
    }

    internal int LookVersion { get; private set; }

    /// <summary>How it was painted last.</summary>
    internal PaintSnapshot LastPaint;

    internal override void Switched() => Invalidate();

    void Invalidate()
    {
        if (Object != null) Canvas.Of(Transform)?.Invalidate();
    }
}

/// <summary>What a canvas remembers of an element, to see what changed.</summary>
record struct PaintSnapshot(PaintList? List, int Round, int Index, int LookVersion, Matrix3x2 Place, SKRect Area, float Opacity);
