namespace Velkora.Engine.Ui;

/// <summary>Lets its rectangle cover the whole window, wherever it hangs; for grounds that nothing shall show beside.</summary>
public sealed class WindowCover : Component
{
    /// <summary>It only reaches from side to side, and keeps its height and place.</summary>
    public bool IsWidthOnly { get; init; }

    protected override void OnEnable()
    {
        Runtime.Screen.Resized.Add(Fit);
        Fit();
    }

    protected override void OnDisable() => Runtime.Screen.Resized.Remove(Fit);

    /// <summary>It follows the window by itself. Whoever moves what it hangs on calls this.</summary>
    public void Fit()
    {
        var rect = (RectTransform)Transform;
        var screen = Runtime.Screen;
        float width = Math.Max(Screen.UnitsWide, screen.Width / screen.PointsPerUnit);
        rect.Size = new(width, IsWidthOnly ? rect.Size.Y : screen.UnitsHigh);
        if (IsWidthOnly) return;

        var canvas = rect;
        while (canvas.Parent is RectTransform above) canvas = above;
        rect.Position = canvas.WorldCenter;
    }
}
