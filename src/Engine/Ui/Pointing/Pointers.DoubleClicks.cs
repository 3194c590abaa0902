namespace Velkora.Engine.Ui.Pointing;

// Many people click everything twice and mean it once. Their second click must not press what the first has opened or uncovered.
partial class Pointers
{
    /// <summary>A second click comes within so many seconds, and no more than so many units beside the first.</summary>
    const float DoubleClick = 0.3f, SamePlace = 40;

    /// <summary>Who clicks away popups that lie on each other takes at least so many seconds for each.</summary>
    const float QuickClick = 0.22f;

    (Vector2 Place, double Time, bool IsSecond) lastClick = (default, double.NegativeInfinity, false);

    /// <summary>What was clicked last, and what was to be seen beneath. Null stands for the page below all overlays.</summary>
    SceneObject? clicked, beneath;

    /// <summary>Whether the click that is being told of is the second one of a double click.</summary>
    public bool IsSecondClick { get; private set; }

    double SinceClick => runtime.Clock.RealTime - lastClick.Time;

    void Click(Pointer pointer, SceneObject target)
    {
        if (pointer.Id != Keyboard) Note(pointer.Position, target);
        Send<IPointerClick>(target, static (each, pointer) => each.OnPointerClick(pointer), pointer);
        IsSecondClick = false;
    }

    void Note(Vector2 point, SceneObject target)
    {
        IsSecondClick = !lastClick.IsSecond && IsSoonAfterClick(point);
        lastClick = (point, runtime.Clock.RealTime, IsSecondClick);
        clicked = Nearest<IOverlay>(target);
        beneath = OverlayBeneath(point);
    }

    SceneObject? OverlayBeneath(Vector2 point)
    {
        foreach (var hit in At(point))
            if (Nearest<IOverlay>(hit.Object) is { } overlay && overlay != clicked) return overlay;
        return null;
    }

    /// <summary>Whether a press here would be a second one, on something that nobody can have seen yet.</summary>
    bool IsMistaken(Vector2 point, SceneObject? hit)
    {
        if (!IsSoonAfterClick(point)) return false;
        var overlay = Nearest<IOverlay>(hit);
        bool isNext = overlay != null && overlay == beneath && SinceClick >= QuickClick;
        return overlay != clicked && !isNext;
    }

    bool IsSoonAfterClick(Vector2 point) =>
        SinceClick < DoubleClick && Vector2.Distance(point, lastClick.Place) < SamePlace * runtime.Screen.PointsPerUnit;
}
