namespace Velkora.Engine.Ui.Pointing;

// Many people click everything twice and mean it once. Their second click must not press what the first has opened or uncovered.
partial class Pointers
{
    /// <summary>A second click comes within so many seconds, and no more than so many units beside the first.</summary>
    const float DoubleClick = 0.3f, SamePlace = 40;

    /// <summary>Who clicks away popups that lie on each other takes at least so many seconds for each.</summary>
    const float QuickClick = 0.22f;

    Vector2 clickPlace;
    bool wasSecondClick;

    /// <summary>Seconds since the last click. A long frame adds little: the player sees only after it what the click has done.</summary>
    float sinceClick = float.PositiveInfinity;

    SceneObject? clicked;

    /// <summary>On which the last click was, and what was to be seen beneath. Null stands for the page below all overlays.</summary>
    SceneObject? clickedOverlay, beneath;

    /// <summary>Whether the click that is being told of is the second one of a double click.</summary>
    public bool IsSecondClick { get; private set; }

    void Click(Pointer pointer, SceneObject target)
    {
        if (pointer.Id != Keyboard) Note(pointer.Position, target);
        Send<IPointerClick>(target, static (each, pointer) => each.OnPointerClick(pointer), pointer);
        IsSecondClick = false;
    }

    void Note(Vector2 point, SceneObject target)
    {
        IsSecondClick = !wasSecondClick && target == clicked && IsSoonAfterClick(point);
        (clickPlace, sinceClick, wasSecondClick) = (point, 0, IsSecondClick);
        (clicked, clickedOverlay) = (target, Nearest<IOverlay>(target));
        beneath = OverlayBeneath(point);
    }

    SceneObject? OverlayBeneath(Vector2 point)
    {
        foreach (var hit in At(point))
            if (Nearest<IOverlay>(hit.Object) is { } overlay && overlay != clickedOverlay) return overlay;
        return null;
    }

    /// <summary>Whether a press here would be a second one, on something that nobody can have seen yet.</summary>
    bool IsMistaken(Vector2 point, SceneObject? hit)
    {
        if (!IsSoonAfterClick(point)) return false;
        var overlay = Nearest<IOverlay>(hit);
        if (overlay == clickedOverlay) return Nearest<IPointerClick>(hit) is { } target && target != clicked;
        bool isNext = overlay != null && overlay == beneath && sinceClick >= QuickClick;
        return !isNext;
    }

    /// <summary>Nobody knows when in this frame the press came. On a slow computer that makes a great difference.</summary>
    bool IsSoonAfterClick(Vector2 point) =>
        sinceClick - runtime.Clock.RealDelta < DoubleClick
        && Vector2.Distance(point, clickPlace) < SamePlace * runtime.Screen.PointsPerUnit;
}
