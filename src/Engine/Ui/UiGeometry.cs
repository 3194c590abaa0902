using SkiaSharp;

namespace Velkora.Engine.Ui;

/// <summary>The transform tree as the flat pictures of the interface see it.</summary>
static class UiGeometry
{
    /// <summary>From a place to its parent.</summary>
    public static Matrix3x2 ToParent(Transform place)
    {
        var (position, turn, scale) = (place.LocalPosition, place.LocalRotation, place.LocalScale);
        if (turn.IsIdentity) return new(scale.X, 0, 0, scale.Y, position.X, position.Y);
        var (x, y) = (Vector3.Transform(new(scale.X, 0, 0), turn), Vector3.Transform(new(0, scale.Y, 0), turn));
        return new(x.X, x.Y, y.X, y.Y, position.X, position.Y);
    }

    /// <summary>
    /// From a rectangle's upper left corner, downwards, to its pivot, upwards: painters count the first way, the tree the other.
    /// </summary>
    public static Matrix3x2 FromCorner(RectTransform place) => new(1, 0, 0, -1, place.Min.X, place.Max.Y);

    /// <summary>The smallest upright rectangle around a placed one.</summary>
    public static SKRect BoundingBox(SKRect area, in Matrix3x2 place)
    {
        Vector2 a = Vector2.Transform(new(area.Left, area.Top), place), b = Vector2.Transform(new(area.Right, area.Top), place),
            c = Vector2.Transform(new(area.Left, area.Bottom), place), d = Vector2.Transform(new(area.Right, area.Bottom), place);
        Vector2 min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return new(min.X, min.Y, max.X, max.Y);
    }

    /// <summary>What two areas share; null stands for everything.</summary>
    public static SKRect Intersect(SKRect? area, SKRect by) => area is { } known ? SKRect.Intersect(known, by) : by;

    /// <summary>The area around both; an empty one adds nothing.</summary>
    public static SKRect Join(SKRect one, SKRect other) => one.IsEmpty ? other : other.IsEmpty ? one : SKRect.Union(one, other);

    public static SKMatrix ToSkia(this in Matrix3x2 matrix) =>
        new(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1);
}
