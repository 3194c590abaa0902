namespace Velkora.Game.Ui;

/// <summary>A rectangle's edges one by one, each counted from its anchor to the right or upwards.</summary>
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

    /// <summary>Hangs it on that point of its parent. Pivot and distance stay as they are.</summary>
    public static void SetAnchor(this RectTransform rect, Spot spot) =>
        rect.Place = rect.Place with { AnchorMin = spot.ToFraction(), AnchorMax = spot.ToFraction() };
}
