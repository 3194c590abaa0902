using Velkora.Game.Board;

namespace Velkora.Content.Levels.Things;

/// <summary>What pictures are drawn with. Later marks lie over earlier ones.</summary>
static class Marks
{
    /// <summary>Its sizes are radii.</summary>
    public static MarkRecipe Oval(Tint tint, float x, float y, float width, float height) =>
        new() { tint = tint, points = [new(x, y)], size = new(width, height) };

    public static MarkRecipe Dot(Tint tint, float x, float y, float radius) => Oval(tint, x, y, radius, radius);

    public static MarkRecipe Stroke(Tint tint, float pen, params IEnumerable<Vector2> points) =>
        new() { tint = tint, points = [.. points], size = new(pen) };

    /// <summary>It must be convex.</summary>
    public static MarkRecipe Shape(Tint tint, params IEnumerable<Vector2> corners) => new() { tint = tint, points = [.. corners] };

    /// <summary>A rectangle around its middle, with its whole width and height.</summary>
    public static MarkRecipe Bar(Tint tint, float x, float y, float width, float height) =>
        Shape(tint, Polygon.Rectangle(width, height, new(x, y)));

    /// <summary>A bar with round corners.</summary>
    public static MarkRecipe Patch(Tint tint, float x, float y, float width, float height) =>
        Shape(tint, Outlines.Rounded(width, height, 0.28f * Math.Min(width, height)).Select(corner => corner + new Vector2(x, y)));

    /// <summary>The lower part of a circle; with a radius below 0, the upper.</summary>
    public static MarkRecipe Bow(Tint tint, float x, float y, float radius, float pen = 0.013f) => Stroke(tint, pen,
        Enumerable.Range(0, 6).Select(i => new Vector2(x, y) + radius * Polygon.Direction(-0.4f - i * (MathF.PI - 0.8f) / 5)));

    /// <summary>The same picture elsewhere, and perhaps in another size.</summary>
    public static MarkRecipe[] At(this IEnumerable<MarkRecipe> marks, float x, float y, float scale = 1) =>
        marks.Mapped(point => point * scale + new Vector2(x, y), scale);

    /// <summary>The picture and its image in a mirror.</summary>
    public static MarkRecipe[] Mirrored(params MarkRecipe[] marks) => [.. marks, .. marks.Mapped(point => point with { X = -point.X }, 1)];

    /// <summary>So many side by side, around the middle.</summary>
    public static MarkRecipe[] Row(int count, float apart, params MarkRecipe[] marks) =>
        [.. Enumerable.Range(0, count).SelectMany(i => marks.At((i - (count - 1) / 2f) * apart, 0))];

    static MarkRecipe[] Mapped(this IEnumerable<MarkRecipe> marks, Func<Vector2, Vector2> map, float scale) =>
        [.. marks.Select(mark => new MarkRecipe { tint = mark.tint, points = [.. mark.points.Select(map)], size = mark.size * scale })];
}
