using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

/// <summary>
/// Lays its tint over everything behind it and catches the touches, but for a hole that points out one thing.
/// </summary>
public sealed class Veil : Element, ILateUpdate
{
    SKRect hole;

    public Veil() => TakesTouches = true;

    /// <summary>The rectangle that stays clear while its object is live. It may move.</summary>
    public RectTransform? Hole { get; set; }

    /// <summary>How round the hole's corners are.</summary>
    public float HoleRadius { get; set { field = value; Repaint(); } } = 70;

    /// <summary>Whether what lies behind the hole can be touched.</summary>
    public bool IsHoleOpen { get; set; }

    public void LateUpdate()
    {
        var now = Hole is { Object.IsLive: true } place ? AreaOf(place) : SKRect.Empty;
        if (now == hole) return;
        hole = now;
        Repaint();
    }

    protected internal override bool IsHit(Vector2 point, Vector2 size) =>
        base.IsHit(point, size) && !(IsHoleOpen && hole.Contains(point.X, point.Y));

    protected internal override void Paint(SKCanvas canvas, Vector2 size)
    {
        if (hole != SKRect.Empty) canvas.ClipRoundRect(new(hole, HoleRadius), SKClipOperation.Difference, antialias: true);
        using var paint = new SKPaint { ColorF = Tint.ToSkia() };
        canvas.DrawRect(0, 0, size.X, size.Y, paint);
    }

    SKRect AreaOf(RectTransform place)
    {
        Vector3 lower = Rect.ToLocal(place.ToWorld(new(place.Min, 0))), upper = Rect.ToLocal(place.ToWorld(new(place.Max, 0)));
        return new(lower.X - Rect.Min.X, Rect.Max.Y - upper.Y, upper.X - Rect.Min.X, Rect.Max.Y - lower.Y);
    }
}
