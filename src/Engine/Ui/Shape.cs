using SkiaSharp;

namespace Velkora.Engine.Ui;

/// <summary>A look that code paints, at any size. Equal looks are equal, so that nothing is painted anew without need.</summary>
public interface ILook
{
    /// <summary>How far it paints beyond the rectangle.</summary>
    Edges Overflow => default;

    /// <summary>Paints from (0, 0), the upper left corner, to the size; y runs down, in units of the layout.</summary>
    void Paint(SKCanvas canvas, Vector2 size);
}

/// <summary>Shows a look that code paints.</summary>
public sealed class Shape : Element
{
    public required ILook Look { get; set { if (!Equals(field, value)) { field = value; Repaint(); } } }

    public override Edges Overflow => Look.Overflow;

    protected internal override void Paint(SKCanvas canvas, Vector2 size) => Look.Paint(canvas, size);
}

/// <summary>An area that can be touched where nothing is painted.</summary>
public class TouchArea : Element
{
    public TouchArea() => TakesTouches = true;

    protected internal override void Paint(SKCanvas canvas, Vector2 size) { }
}
