using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

/// <summary>An invisible area that can be touched.</summary>
public class TouchArea : Element
{
    /// <summary>
    /// The minimum width and height of the touchable area, in layout units.
    /// Smaller elements can also be touched just outside their rectangle.
    /// </summary>
    const float MinSize = 100;

    public TouchArea() => TakesTouches = true;

    public override bool IsPainted => false;

    protected internal override void Paint(SKCanvas canvas, Vector2 size) { }

    protected internal override bool IsHit(Vector2 point, Vector2 size)
    {
        var more = Vector2.Max(Vector2.Zero, (new Vector2(MinSize) - size) / 2);
        return base.IsHit(point, size)
            || point.X >= -more.X && point.X <= size.X + more.X && point.Y >= -more.Y && point.Y <= size.Y + more.Y;
    }
}
