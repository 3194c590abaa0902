using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

/// <summary>A look that can be painted at any size. Looks that paint the same should be equal, to avoid needless repaints.</summary>
public interface ILook
{
    /// <summary>How far it paints beyond the rectangle.</summary>
    Edges Overflow => default;

    /// <summary>Paints the look in layout units, from (0, 0) at the upper left corner to the size, with y pointing down.</summary>
    void Paint(SKCanvas canvas, Vector2 size);
}
