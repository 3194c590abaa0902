namespace Velkora.Game.Home;

/// <summary>Pages side by side on a strip. Each is as large as this object's rectangle, which shows one of them.</summary>
public sealed class PageGroup : Component, IResized
{
    public required RectTransform content;
    public int pageCount = 1;

    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>Raised when the strip has moved, with its new position.</summary>
    public Event<float> Moved { get; } = new();

    /// <summary>The index of the page in view, or a fraction between two while the strip slides.</summary>
    public float Position
    {
        get;
        set
        {
            field = value;
            content.AnchoredPosition = new(-value * Rect.Size.X, 0);
            Moved.Invoke(value);
        }
    }

    public static PageGroup Build(RectTransform parent, int pageCount)
    {
        var window = parent.Add(Place.Fill(), "Pages");
        var strip = window.Add(Place.On(Spot.Left, 0, 0) with { Pivot = new(0, 0.5f) }, "Strip");
        strip.Object.Add<Canvas>();
        return window.Object.Add(new PageGroup { content = strip, pageCount = pageCount });
    }

    /// <summary>Adds a page. It has its own canvas, so that nothing is repainted while it slides.</summary>
    public RectTransform AddPage(int index)
    {
        var share = Place.Fill() with { AnchorMin = new((float)index / pageCount, 0), AnchorMax = new((index + 1f) / pageCount, 1) };
        return content.Add(share, $"Page {index}").Object.Add<Canvas>().Rect;
    }

    public Tween SlideTo(int page, float seconds)
    {
        Runtime.Tweens.Kill(this);
        return Runtime.Tweens.Value(Position, page, seconds, position => Position = position, this).Ease(Motions.Out);
    }

    public void Setup()
    {
        content.Size = Rect.Size * new Vector2(pageCount, 1);
        Position = Position;
    }

    public void OnResized() => Setup();

    protected override void OnCreate() => Setup();
}
