using SkiaSharp;

namespace Velkora.Engine.Ui;

/// <summary>Two-dimensional geometry of the UI, derived from the transform tree.</summary>
static class UiGeometry
{
    /// <summary>Returns the matrix from an object's local space to its parent's.</summary>
    public static Matrix3x2 ToParent(Transform transform)
    {
        var (position, turn, scale) = (transform.LocalPosition, transform.LocalRotation, transform.LocalScale);
        if (turn.IsIdentity) return new(scale.X, 0, 0, scale.Y, position.X, position.Y);
        var (x, y) = (Vector3.Transform(new(scale.X, 0, 0), turn), Vector3.Transform(new(0, scale.Y, 0), turn));
        return new(x.X, x.Y, y.X, y.Y, position.X, position.Y);
    }

    /// <summary>
    /// Returns the matrix from painting coordinates (from the upper left
    /// corner, y down) to those of the transform tree (from the pivot, y up).
    /// </summary>
    public static Matrix3x2 FromCorner(RectTransform rect) => new(1, 0, 0, -1, rect.Min.X, rect.Max.Y);

    /// <summary>Returns the axis-aligned bounding box of a transformed area.</summary>
    public static SKRect BoundingBox(SKRect area, in Matrix3x2 matrix)
    {
        Vector2 a = Vector2.Transform(new(area.Left, area.Top), matrix), b = Vector2.Transform(new(area.Right, area.Top), matrix),
            c = Vector2.Transform(new(area.Left, area.Bottom), matrix), d = Vector2.Transform(new(area.Right, area.Bottom), matrix);
        Vector2 min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return new(min.X, min.Y, max.X, max.Y);
    }

    /// <summary>Returns the intersection of two areas. Null stands for an unlimited one.</summary>
    public static SKRect Intersect(SKRect? area, SKRect by) => area is { } known ? SKRect.Intersect(known, by) : by;

    /// <summary>Returns the bounding box of two areas. An empty area is ignored.</summary>
    public static SKRect Join(SKRect one, SKRect other) => one.IsEmpty ? other : other.IsEmpty ? one : SKRect.Union(one, other);

    public static SKMatrix ToSkia(this in Matrix3x2 matrix) =>
        new(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1);
}
