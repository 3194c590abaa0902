using SkiaSharp;

namespace Velkora.Engine.Drawing;

/// <summary>
/// A flat picture. It is cached, and repainted only where it has changed, while its placement and opacity can change in
/// every frame at almost no cost. All lengths are in window points. The window's origin is its upper left corner.
/// </summary>
public interface ILayer
{
    /// <summary>
    /// The z-order among meshes and other layers. Higher ones are drawn on top; among layers of the same order, so are later ones.
    /// </summary>
    int Order { get; }

    /// <summary>Increases whenever the content of the picture changes.</summary>
    int Version { get; }

    /// <summary>Whether the layer is gone for good and will never be shown again.</summary>
    bool IsDestroyed => false;

    /// <summary>
    /// The area that the picture covers before <see cref="Placement"/> is applied. Nothing is painted outside it. If it's
    /// empty, there is nothing to show.
    /// </summary>
    SKRect Bounds { get; }

    /// <summary>Moves, rotates and scales the cached picture.</summary>
    Matrix3x2 Placement { get; }

    float Opacity { get; }

    /// <summary>
    /// Whether the picture fills the window without a gap, so that nothing beneath it needs to be drawn while it's at full opacity.
    /// </summary>
    bool IsOpaque => false;

    /// <summary>
    /// The colour of a layer that covers the whole window with a single colour and shows nothing else, otherwise null. Such
    /// a layer needs no cached picture.
    /// </summary>
    Color? Plain => null;

    /// <summary>The part of the window that the placed picture is clipped to, or null for all of it.</summary>
    SKRect? Clip { get; }

    /// <summary>
    /// Returns the area that has changed since this version. Only there does a cached picture have to be cleared and repainted.
    /// </summary>
    SKRect ChangedSince(int version);

    /// <summary>
    /// Paints the picture, or the part of it within the canvas's clip. The canvas is already scaled to the screen's density.
    /// </summary>
    void Paint(SKCanvas canvas);
}
