namespace Velkora.Game.Ui;

public static class LayoutUtils
{
    /// <summary>Lets a layout work at once, for those who need its result in this very frame.</summary>
    /// <param name="recursive">Also the layouts below it that don't hang together with it.</param>
    public static void RefreshLayout(RectTransform transform, bool recursive = false)
    {
        transform.Rebuild();
        if (!recursive) return;
        foreach (var layout in transform.Object.AllBelow<LayoutGroup>()) ((RectTransform)layout.Transform).Rebuild();
    }

    /// <summary>Whether it begins in the upper half of the screen.</summary>
    public static bool IsInUpscreen(RectTransform rect) => ScreenOf(rect).ToLocal(rect.ToWorld(new(rect.Min.X, rect.Max.Y, 0))).Y > 0;

    /// <summary>The outermost rectangle around it, whose middle is that of the screen.</summary>
    public static RectTransform ScreenOf(RectTransform rect)
    {
        while (rect.Parent is RectTransform above) rect = above;
        return rect;
    }
}
