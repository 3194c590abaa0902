using System.Drawing;

namespace Velkora.Game.Ui;

/// <summary>Devices with a notch or rounded corners that can be simulated, to see how the game looks on them.</summary>
public enum SimDevice { None, iPhoneX, iPhoneXsMax, Pixel3XL_LSL, Pixel3XL_LSR }

/// <summary>Keeps its rectangle within the safe area: the part of the screen without notches, rounded corners or system bars.</summary>
public sealed class MySafeArea : Component
{
    // The safe area of each device in portrait and in landscape, as fractions of the screen from its lower left corner.
    static readonly RectangleF[][] safeAreas =
    [
        [new(0, 0.041872f, 1, 0.903941f), new(0.054187f, 0.056f, 0.891626f, 0.944f)],
        [new(0, 0.037946f, 1, 0.912946f), new(0.049107f, 0.050725f, 0.901786f, 0.949275f)],
        [new(0, 0, 1, 0.94223f), new(0, 0, 0.94223f, 1)],
        [new(0, 0, 1, 0.94223f), new(0.05777f, 0, 0.94223f, 1)],
    ];

    /// <summary>The device that is being simulated. A change takes effect with the next <see cref="Refresh"/>.</summary>
    public static SimDevice Sim
    {
        get => Runtime.Current.Get<Simulated>().Device;
        set => Runtime.Current.Get<Simulated>().Device = value;
    }

    /// <summary>The rectangle that is fitted to the safe area, which is the component's own.</summary>
    public RectTransform Panel => (RectTransform)Transform;

    /// <summary>Whether the safe area applies horizontally, and vertically.</summary>
    public bool ConformX = true, ConformY = true;

    /// <summary>Whether the top and the bottom follow the safe area. An edge that doesn't stays at the edge of the screen.</summary>
    public bool StretchTop = true, StretchBot = true;

    public bool Logging;

    public RectangleF LastSafeArea { get; private set; }
    public (int Width, int Height) LastScreenSize { get; private set; }

    (int Width, int Height) ScreenSize => (Runtime.Screen.PixelWidth, Runtime.Screen.PixelHeight);

    /// <summary>Fits the rectangle if the safe area or the size of the screen has changed.</summary>
    public void Refresh()
    {
        var area = GetSafeArea();
        if (area == LastSafeArea && ScreenSize == LastScreenSize) return;
        LastScreenSize = ScreenSize;
        ApplySafeArea(area);
    }

    /// <summary>Returns the safe area in pixels, from the lower left corner. It is the whole window unless a device is simulated.</summary>
    public RectangleF GetSafeArea()
    {
        var (width, height) = ScreenSize;
        if (Sim == SimDevice.None) return new(0, 0, width, height);
        var free = safeAreas[(int)Sim - 1][width < height ? 0 : 1];
        return new(free.X * width, free.Y * height, free.Width * width, free.Height * height);
    }

    public void ResetArea() => ApplySafeArea(new(PointF.Empty, new(ScreenSize.Width, ScreenSize.Height)));

    public void ApplySafeArea(RectangleF r)
    {
        var (width, height) = ScreenSize;
        LastSafeArea = r;
        if (!ConformX) (r.X, r.Width) = (0, width);
        if (!ConformY) (r.Y, r.Height) = (0, height);
        var min = new Vector2(r.X / width, StretchBot ? r.Y / height : 0);
        var max = new Vector2(r.Right / width, StretchTop ? r.Bottom / height : 1);
        if (min.X >= 0 && min.Y >= 0 && max.X >= 0 && max.Y >= 0) (Panel.AnchorMin, Panel.AnchorMax) = (min, max);
        if (!Logging) return;
        string area = $"x={r.X}, y={r.Y}, w={r.Width}, h={r.Height}";
        Runtime.Log.Info($"New safe area applied to {Name}: {area} on full extents w={width}, h={height}");
    }

    protected override void OnCreate()
    {
        if (Transform is not RectTransform)
        {
            Runtime.Log.Error($"Cannot apply safe area - no RectTransform found on {Name}");
            Object.Destroy();
            return;
        }
        Listen(Runtime.Screen.Resized, Refresh);
        Refresh();
    }

    sealed class Simulated { public SimDevice Device; }
}
