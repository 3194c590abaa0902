namespace Velkora.Game.Ui;

public static class LayoutUtils
{
    /// <summary>Runs a layout pass now, for code that needs the result in this same frame.</summary>
    /// <param name="recursive">Whether to include layouts further down that aren't directly connected to this one.</param>
    public static void RefreshLayout(RectTransform transform, bool recursive = false)
    {
        transform.Rebuild();
        if (!recursive) return;
        foreach (var layout in transform.Object.AllBelow<LayoutGroup>()) ((RectTransform)layout.Transform).Rebuild();
    }

    /// <summary>Returns whether the top of the rectangle is in the upper half of the screen.</summary>
    public static bool IsInUpscreen(RectTransform rect) => ScreenOf(rect).ToLocal(rect.ToWorld(new(rect.Min.X, rect.Max.Y, 0))).Y > 0;

    /// <summary>Returns the outermost rectangle around this one. Its centre is the centre of the screen.</summary>
    public static RectTransform ScreenOf(RectTransform rect)
    {
        while (rect.Parent is RectTransform above) rect = above;
        return rect;
    }
}
