namespace Velkora.Engine.Ui;

/// <summary>
/// Makes its rectangle cover the whole window, wherever its parent is. Used for backgrounds, so that nothing shows beside them.
/// </summary>
public sealed class WindowCover : Component
{
    /// <summary>Whether it only spans the width of the window, and keeps its height and position.</summary>
    public bool IsWidthOnly { get; init; }

    protected override void OnEnable()
    {
        Runtime.Screen.Resized.Add(Fit);
        Fit();
    }

    protected override void OnDisable() => Runtime.Screen.Resized.Remove(Fit);

    /// <summary>
    /// Covers the window again. This happens automatically when the window
    /// is resized, but must be called after moving one of this object's ancestors.
    /// </summary>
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
