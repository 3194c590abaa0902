using SkiaSharp;

namespace Velkora.Engine.Drawing.OpenGl;

/// <summary>A rectangle in the camera's view, which runs from (-1, -1) in the lower left corner to (1, 1).</summary>
readonly record struct ViewArea(Vector2 Min, Vector2 Max)
{
    static readonly ViewArea All = new(-Vector2.One, Vector2.One), Nothing = new(Vector2.One, -Vector2.One);

    public bool IsSeen => Min.X < 1 && Min.Y < 1 && Max.X > -1 && Max.Y > -1;

    /// <summary>
    /// Returns the largest area that a sphere may cover. Its centre is in camera space, where the camera looks along -z.
    /// </summary>
    public static ViewArea Of(Vector3 center, float radius, in Matrix4x4 projection)
    {
        bool shrinksWithDistance = projection.M34 != 0;
        if (shrinksWithDistance && radius >= -center.Z) return radius > center.Z ? All : Nothing;
        var scale = new Vector2(projection.M11, projection.M22);
        var middle = new Vector2(center.X, center.Y) * scale / (shrinksWithDistance ? -center.Z : 1);
        var reach = radius * scale / (shrinksWithDistance ? -center.Z - radius : 1);
        return new(middle - reach, middle + reach);
    }

    public bool Overlaps(ViewArea other) => Min.X < other.Max.X && Min.Y < other.Max.Y && Max.X > other.Min.X && Max.Y > other.Min.Y;

    public ViewArea Union(ViewArea other) => new(Vector2.Min(Min, other.Min), Vector2.Max(Max, other.Max));

    /// <summary>Returns the pixels that the area touches in a frame of this size, counted from the lower left corner.</summary>
    public SKRectI ToPixels(int width, int height)
    {
        var size = new Vector2(width, height) / 2;
        var (from, to) = (Vector2.Max(Vector2.Zero, (Min + Vector2.One) * size), Vector2.Min(size * 2, (Max + Vector2.One) * size));
        return new((int)from.X, (int)from.Y, (int)MathF.Ceiling(to.X), (int)MathF.Ceiling(to.Y));
    }
}
