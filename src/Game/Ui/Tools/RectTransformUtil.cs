namespace Velkora.Game.Ui;

/// <summary>Reads and sets the edges of a rectangle one by one. Each is an offset from its anchor, to the right or upwards.</summary>
public static class RectTransformUtil
{
    public static float GetLeft(this RectTransform rect) => rect.OffsetMin.X;
    public static float GetBottom(this RectTransform rect) => rect.OffsetMin.Y;
    public static float GetRight(this RectTransform rect) => rect.OffsetMax.X;
    public static float GetTop(this RectTransform rect) => rect.OffsetMax.Y;

    public static void SetLeft(this RectTransform rect, float left) => rect.OffsetMin = rect.OffsetMin with { X = left };
    public static void SetBottom(this RectTransform rect, float bottom) => rect.OffsetMin = rect.OffsetMin with { Y = bottom };
    public static void SetRight(this RectTransform rect, float right) => rect.OffsetMax = rect.OffsetMax with { X = right };
    public static void SetTop(this RectTransform rect, float top) => rect.OffsetMax = rect.OffsetMax with { Y = top };

    /// <summary>Anchors the rectangle to a point of its parent. Its pivot and offset stay the same.</summary>
    public static void SetAnchor(this RectTransform rect, Spot spot) =>
        rect.Place = rect.Place with { AnchorMin = spot.ToFraction(), AnchorMax = spot.ToFraction() };
}
