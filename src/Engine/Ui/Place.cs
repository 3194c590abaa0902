namespace Velkora.Engine.Ui;

/// <summary>
/// Where a rectangle goes inside its parent, as a single value. Its methods
/// take all distances inwards from the parent's edges, in layout units.
/// </summary>
public readonly record struct Place(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 Position, Vector2 Size)
{
    /// <summary>A position and size measured from the parent's upper left corner.</summary>
    public static Place At(float left, float top, float width, float height) => On(Spot.TopLeft, width, height, left, top);

    /// <summary>Anchored to one of the parent's corners or edges or to its centre, and moved inwards by x and y.</summary>
    public static Place On(Spot spot, float width, float height, float x = 0, float y = 0)
    {
        Vector2 share = spot.ToFraction(), middle = new(0.5f), size = new(width, height);
        return new(share, share, middle, (middle - share) * size + new Vector2(share.X == 1 ? -x : x, share.Y == 0 ? y : -y), size);
    }

    /// <summary>In the parent's centre, moved to the right by x and down by y.</summary>
    public static Place Middle(float width = 0, float height = 0, float x = 0, float y = 0) => On(Spot.Middle, width, height, x, y);

    /// <summary>As large as the parent, minus this inset on every side.</summary>
    public static Place Fill(float inset = 0) => Fill(inset, inset, inset, inset);

    public static Place Fill(float left, float top, float right, float bottom) =>
        Span(Vector2.Zero, Vector2.One, left, top, right, bottom);

    /// <summary>The view, 1080 units wide, in the middle of a canvas that fills the window.</summary>
    public static Place View => new(new(0.5f, 0), new(0.5f, 1), new(0.5f), Vector2.Zero, new(Screen.UnitsWide, 0));

    /// <summary>A strip along the upper edge.</summary>
    public static Place Top(float height, float left = 0, float top = 0, float right = 0) =>
        Span(Vector2.UnitY, Vector2.One, left, top, right, -top - height);

    /// <summary>A strip along the lower edge.</summary>
    public static Place Bottom(float height, float left = 0, float bottom = 0, float right = 0) =>
        Span(Vector2.Zero, Vector2.UnitX, left, -bottom - height, right, bottom);

    /// <summary>A strip along the left edge.</summary>
    public static Place Left(float width, float left = 0, float top = 0, float bottom = 0) =>
        Span(Vector2.Zero, Vector2.UnitY, left, top, -left - width, bottom);

    /// <summary>A strip along the right edge.</summary>
    public static Place Right(float width, float top = 0, float right = 0, float bottom = 0) =>
        Span(Vector2.UnitX, Vector2.One, -right - width, top, right, bottom);

    static Place Span(Vector2 min, Vector2 max, float left, float top, float right, float bottom) =>
        new(min, max, new(0.5f), new((left - right) / 2, (bottom - top) / 2), new(-left - right, -top - bottom));
}
