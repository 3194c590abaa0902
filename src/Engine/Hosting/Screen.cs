namespace Velkora.Engine.Hosting;

/// <summary>
/// The size of the view. The game is laid out for a portrait view of 1080 x 1920 units: a wider window shows it in the
/// middle, and a taller one adds room above and below.
/// </summary>
public sealed class Screen
{
    public const float UnitsWide = 1080, ReferenceHeight = 1920;

    /// <summary>The window's size in points, the unit of pointer positions, which doesn't depend on the density.</summary>
    public int Width { get; private set; } = 540;
    public int Height { get; private set; } = 960;

    /// <summary>Pixels per point.</summary>
    public float Density { get; private set; } = 1;

    public int PixelWidth => (int)MathF.Round(Width * Density);
    public int PixelHeight => (int)MathF.Round(Height * Density);

    public float Aspect => (float)Width / Height;

    /// <summary>The height of the view relative to a 9:16 one of the same width; never below 1.</summary>
    public float Stretch => Math.Max(1, UnitsWide / ReferenceHeight / Aspect);

    /// <summary>The height of the view in units.</summary>
    public float UnitsHigh => ReferenceHeight * Stretch;

    /// <summary>Points per unit.</summary>
    public float PointsPerUnit => Height / UnitsHigh;

    public Event Resized { get; } = new();

    internal void Resize(int width, int height, float density)
    {
        if ((width, height, density) == (Width, Height, Density) || width <= 0 || height <= 0) return;
        (Width, Height, Density) = (width, height, density);
        Resized.Invoke();
    }
}
