using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

/// <summary>A look that code paints, at any size. Equal looks are equal, so that nothing is painted anew without need.</summary>
public interface ILook
{
    /// <summary>How far it paints beyond the rectangle.</summary>
    Edges Overflow => default;

    /// <summary>Paints from (0, 0), the upper left corner, to the size; y runs down, in units of the layout.</summary>
    void Paint(SKCanvas canvas, Vector2 size);
}
