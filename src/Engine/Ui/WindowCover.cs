namespace Velkora.Engine.Ui;

/// <summary>Lets its rectangle cover the whole window, wherever it hangs; for grounds that nothing shall show beside.</summary>
public sealed class WindowCover : Component
{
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
        var canvas = rect;
        while (canvas.Parent is RectTransform above) canvas = above;
        var screen = Runtime.Screen;
        rect.Size = new(Math.Max(Screen.UnitsWide, screen.Width / screen.PointsPerUnit), screen.UnitsHigh);
        rect.Position = canvas.WorldCenter;
    }
}
