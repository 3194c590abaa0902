namespace Velkora.Engine.Ui;

/// <summary>Tweens for rectangles and canvas groups, in addition to those for all transforms.</summary>
public static class RectMotions
{
    /// <summary>
    /// Moves a rectangle relative to its anchors, so that it arrives at the right place even if the window is resized on the way.
    /// </summary>
    public static Tween SlideTo(this RectTransform rect, Vector2 anchoredPosition, float seconds) => rect.Start(seconds, () =>
    {
        var from = rect.AnchoredPosition;
        return share => rect.AnchoredPosition = Vector2.Lerp(from, anchoredPosition, share);
    });

    public static Tween ResizeTo(this RectTransform rect, Vector2 size, float seconds) => rect.Start(seconds, () =>
    {
        var from = rect.Size;
        return share => rect.Size = Vector2.Lerp(from, size, share);
    });

    public static Tween FadeTo(this CanvasGroup group, float alpha, float seconds) => group.Runtime.Tweens.Start(group, seconds, () =>
    {
        float from = group.Alpha;
        return share => group.Alpha = from + (alpha - from) * share;
    });
}
