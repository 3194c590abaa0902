namespace Velkora.Game.Ui;

/// <summary>Pages side by side, one of which is shown. They follow the finger, and snap into place when it lets go.</summary>
public sealed class Pager : TouchArea, IDrag, IResized
{
    const float Seconds = 0.26f, Gap = 40;

    /// <summary>
    /// The fraction of a page that a drag must cover to turn it, and the fraction of a drag that shows beyond the first and last page.
    /// </summary>
    const float TurnThreshold = 0.15f, Overscroll = 0.3f;

    readonly List<RectTransform> pages = [];
    readonly List<Shape> dots = [];
    Tween? snap;
    float grabbedAt;

    /// <summary>Holds a dot for each page.</summary>
    public required RectTransform Dots { get; init; }

    /// <summary>Raised when another page has been chosen, with its index.</summary>
    public Event<int> Changed { get; } = new();

    public int Page { get; private set; }

    /// <summary>The current position, in pages. It is between two of them while the pager moves.</summary>
    public float Position { get; private set; }

    /// <summary>The number of pages in use, starting with the first. The others can't be reached, and a single page has no dot.</summary>
    public int Count
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, pages.Count);
            for (int i = 0; i < pages.Count; i++) pages[i].Object.Active = i < field;
            for (int i = 0; i < dots.Count; i++) dots[i].Object.Active = i < field && field > 1;
            TurnTo(Page, atOnce: true);
        }
    }

    /// <summary>Whether a finger is down on the pager.</summary>
    public bool IsHeld { get; private set; }

    float Stride => Rect.Size.X + Gap;

    /// <summary>Adds an empty page after the others, as large as the pager.</summary>
    public RectTransform AddPage()
    {
        pages.Add(Rect.Add(Place.Fill(), "Page"));
        pages[^1].Object.Add<Canvas>();
        dots.Add(Dots.AddShape(Plates.Step, Place.Middle(24, 24)));
        Count = pages.Count;
        return pages[^1];
    }

    public void TurnTo(int page, bool atOnce = false)
    {
        int before = Page;
        Page = Math.Clamp(page, 0, Math.Max(0, Count - 1));
        snap?.Kill();
        if (atOnce) MoveTo(Page);
        else snap = Runtime.Tweens.Value(Position, Page, Seconds, MoveTo, this).Ease(Motions.Out).InRealTime();
        ShowDots();
        if (Page != before) Changed.Invoke(Page);
    }

    public bool Follows(bool isSideways) => isSideways;

    public bool OnPress(Pointer pointer)
    {
        IsHeld = true;
        return false;
    }

    public void OnDragStart(Pointer pointer)
    {
        snap?.Kill();
        grabbedAt = Position;
    }

    public void OnDrag(Pointer pointer)
    {
        float wanted = grabbedAt + (FromWindow(pointer.PressPosition).X - FromWindow(pointer.Position).X) / Stride;
        MoveTo(float.Lerp(Math.Clamp(wanted, 0, Math.Max(0, Count - 1)), wanted, Overscroll));
    }

    public void OnRelease(Pointer pointer)
    {
        IsHeld = false;
        if (!pointer.IsDragging) return;
        float moved = Position - grabbedAt;
        TurnTo(moved > TurnThreshold ? (int)MathF.Ceiling(Position) : moved < -TurnThreshold ? (int)MathF.Floor(Position) : Page);
    }

    public void OnResized() => MoveTo(Position);

    protected override void OnDisable()
    {
        IsHeld = false;
        TurnTo(Page, atOnce: true);
    }

    void MoveTo(float at)
    {
        Position = at;
        for (int i = 0; i < pages.Count; i++) pages[i].Shift = new((i - at) * Stride, 0);
    }

    void ShowDots()
    {
        for (int i = 0; i < dots.Count; i++) dots[i].Look = i == Page ? Plates.StepReached : Plates.Step;
    }
}

public static class Pagers
{
    /// <param name="height">The height of the pages. The dots go below them.</param>
    public static Pager AddPager(this RectTransform parent, float height, Place? place = null)
    {
        const float DotsHeight = 64;
        var root = (RectTransform)parent.Put(place, new Sizing { Height = height + DotsHeight, GrowX = 1 }).Transform;
        var pager = root.Add(Place.Top(height), new Pager { Dots = root.AddRow(26, place: Place.Bottom(36)) });
        pager.Object.Add(new ClipArea { Margin = new(20, 40) });
        return pager;
    }
}
