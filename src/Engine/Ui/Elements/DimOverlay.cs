using SkiaSharp;

namespace Velkora.Engine.Ui.Elements;

/// <summary>Covers everything behind it with its tint and blocks touches. Holes in it can point things out.</summary>
public sealed class DimOverlay : Element, ILateUpdate
{
    readonly List<(SKRect Area, float Radius)> shown = [], wanted = [];

    public DimOverlay() => TakesTouches = true;

    /// <summary>The rectangles that stay clear while their objects are live, each with its corner radius. They may move.</summary>
    public List<(RectTransform Rect, float Radius)> Holes { get; } = [];

    /// <summary>Whether touches pass through the holes.</summary>
    public bool HolesLetTouchesThrough { get; set; }

    public void LateUpdate()
    {
        wanted.Clear();
        foreach (var (rect, radius) in Holes)
            if (rect.Object.IsLive) wanted.Add((AreaOf(rect), radius));
        if (wanted.SequenceEqual(shown)) return;
        shown.Clear();
        shown.AddRange(wanted);
        Repaint();
    }

    internal override Color? Plain => shown.Count == 0 ? Tint : null;

    protected internal override bool IsHit(Vector2 point, Vector2 size) =>
        base.IsHit(point, size) && !(HolesLetTouchesThrough && shown.Exists(hole => hole.Area.Contains(point.X, point.Y)));

    protected internal override void Paint(SKCanvas canvas, Vector2 size)
    {
        foreach (var (area, radius) in shown) canvas.ClipRoundRect(new(area, radius), SKClipOperation.Difference, antialias: true);
        using var paint = new SKPaint { ColorF = Tint.ToSkia() };
        canvas.DrawRect(0, 0, size.X, size.Y, paint);
    }

    SKRect AreaOf(RectTransform rect)
    {
        Vector3 lower = Rect.ToLocal(rect.ToWorld(new(rect.Min, 0))), upper = Rect.ToLocal(rect.ToWorld(new(rect.Max, 0)));
        return new(lower.X - Rect.Min.X, Rect.Max.Y - upper.Y, upper.X - Rect.Min.X, Rect.Max.Y - lower.Y);
    }
}
