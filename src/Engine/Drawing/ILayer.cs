using SkiaSharp;

namespace Velkora.Engine.Drawing;

/// <summary>
/// A flat picture over the whole window. It is kept and painted anew only when its version changes; where it lies and
/// how clearly it shows may change in every frame at next to no cost.
/// </summary>
public interface ILayer
{
    /// <summary>Its place among meshes and other layers: what has a higher order covers it.</summary>
    int Order { get; }

    int Version { get; }

    /// <summary>Moves, turns and scales the kept picture, in the window's points.</summary>
    Matrix3x2 Placement { get; }

    float Opacity { get; }

    /// <summary>Paints in the window's points, from its upper left corner; the canvas is scaled for the screen's density.</summary>
    void Paint(SKCanvas canvas);
}
