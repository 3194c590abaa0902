namespace Velkora.Engine.Ui.Pointing;

// Many people double-click everything but mean a single click. The second click mustn't press something that the first has
// opened or uncovered.
partial class Pointers
{
    /// <summary>
    /// The limits within which a second click makes a double click: the time in seconds, and the distance in layout units.
    /// </summary>
    const float DoubleClick = 0.3f, SamePlace = 40;

    /// <summary>
    /// The least time, in seconds, that players take for each popup when they quickly click away several on top of each other.
    /// </summary>
    const float QuickClick = 0.22f;

    Vector2 clickPosition;
    bool wasSecondClick;

    /// <summary>
    /// Seconds since the last click. Long frames count for less, because the player sees the effect of the click only after them.
    /// </summary>
    float sinceClick = float.PositiveInfinity;

    SceneObject? clicked;

    /// <summary>
    /// The overlay that was last clicked, and the one that was visible beneath it. Null stands for the page below all overlays.
    /// </summary>
    SceneObject? clickedOverlay, beneath;

    /// <summary>Whether the click being handled is the second one of a double click.</summary>
    public bool IsSecondClick { get; private set; }

    void Click(Pointer pointer, SceneObject target)
    {
        if (pointer.Id != Keyboard) RememberClick(pointer.Position, target);
        Send<IPointerClick>(target, static (each, pointer) => each.OnPointerClick(pointer), pointer);
        IsSecondClick = false;
    }

    void RememberClick(Vector2 point, SceneObject target)
    {
        IsSecondClick = !wasSecondClick && target == clicked && IsSoonAfterClick(point);
        (clickPosition, sinceClick, wasSecondClick) = (point, 0, IsSecondClick);
        (clicked, clickedOverlay) = (target, Nearest<IOverlay>(target));
        beneath = OverlayBeneath(point);
    }

    SceneObject? OverlayBeneath(Vector2 point)
    {
        foreach (var hit in At(point))
            if (Nearest<IOverlay>(hit.Object) is { } overlay && overlay != clickedOverlay) return overlay;
        return null;
    }

    /// <summary>
    /// Returns whether a press here is probably the second one of a double click, on something that the player can't have seen yet.
    /// </summary>
    bool IsMistaken(Vector2 point, SceneObject? hit)
    {
        if (!IsSoonAfterClick(point)) return false;
        var overlay = Nearest<IOverlay>(hit);
        if (overlay == clickedOverlay) return Nearest<IPointerClick>(hit) is { } target && target != clicked;
        bool isNext = overlay != null && overlay == beneath && sinceClick >= QuickClick;
        return !isNext;
    }

    /// <summary>
    /// Returns whether a press here may belong to a double click. The length of this frame is subtracted, because the press may
    /// have come at any time during it, which matters on slow computers.
    /// </summary>
    bool IsSoonAfterClick(Vector2 point) =>
        sinceClick - runtime.Clock.RealDelta < DoubleClick
        && Vector2.Distance(point, clickPosition) < SamePlace * runtime.Screen.PointsPerUnit;
}
