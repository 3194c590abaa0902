using SkiaSharp;

namespace Velkora.Engine.Drawing;

/// <summary>
/// A flat picture. It is kept and painted anew only where it changed; where it lies and how clearly it shows may change
/// in every frame at next to no cost. All lengths are the window's points, from its upper left corner.
/// </summary>
public interface ILayer
{
    /// <summary>Its place among meshes and other layers: a higher order covers it, and so does a later layer of the same.</summary>
    int Order { get; }

    /// <summary>Grows with every change of what the picture shows.</summary>
    int Version { get; }

    /// <summary>It will never show again.</summary>
    bool IsDestroyed => false;

    /// <summary>What the picture covers before it is placed. Nothing is painted outside; when empty, there is nothing to see.</summary>
    SKRect Bounds { get; }

    /// <summary>Moves, turns and scales the kept picture.</summary>
    Matrix3x2 Placement { get; }

    float Opacity { get; }

    /// <summary>Its picture fills the window without a gap, so at full opacity nothing beneath it need be drawn.</summary>
    bool IsOpaque => false;

    /// <summary>The one colour that it lays over the whole window, if it shows nothing else: then no picture is kept.</summary>
    Color? Plain => null;

    /// <summary>The part of the window in which the placed picture shows, or null for all of it.</summary>
    SKRect? Clip { get; }

    /// <summary>What looks different than it did in that version: only there need a kept picture be cleared and painted anew.</summary>
    SKRect ChangedSince(int version);

    /// <summary>Paints the picture, or what the canvas's clip leaves of it. The canvas is scaled for the screen's density.</summary>
    void Paint(SKCanvas canvas);
}
