using Velkora.Game.Board;

namespace Velkora.Content.Levels.Things;

/// <summary>The shapes that pictures are drawn with. Later ones lie on top of earlier ones.</summary>
static class Marks
{
    /// <summary>An oval. Its width and height are radii.</summary>
    public static MarkRecipe Oval(Tint tint, float x, float y, float width, float height) =>
        new() { tint = tint, points = [new(x, y)], size = new(width, height) };

    public static MarkRecipe Dot(Tint tint, float x, float y, float radius) => Oval(tint, x, y, radius, radius);

    public static MarkRecipe Stroke(Tint tint, float pen, params IEnumerable<Vector2> points) =>
        new() { tint = tint, points = [.. points], size = new(pen) };

    /// <summary>A shape with these corners. It must be convex.</summary>
    public static MarkRecipe Shape(Tint tint, params IEnumerable<Vector2> corners) => new() { tint = tint, points = [.. corners] };

    /// <summary>A rectangle around its centre, with its full width and height.</summary>
    public static MarkRecipe Bar(Tint tint, float x, float y, float width, float height) =>
        Shape(tint, Polygon.Rectangle(width, height, new(x, y)));

    /// <summary>A bar with rounded corners.</summary>
    public static MarkRecipe Patch(Tint tint, float x, float y, float width, float height) =>
        Shape(tint, Outlines.Rounded(width, height, 0.28f * Math.Min(width, height)).Select(corner => corner + new Vector2(x, y)));

    /// <summary>The lower part of a circle or, with a negative radius, the upper part.</summary>
    public static MarkRecipe Bow(Tint tint, float x, float y, float radius, float pen = 0.013f) => Stroke(tint, pen,
        Enumerable.Range(0, 6).Select(i => new Vector2(x, y) + radius * Polygon.Direction(-0.4f - i * (MathF.PI - 0.8f) / 5)));

    /// <summary>Moves a picture, and scales it if needed.</summary>
    public static MarkRecipe[] At(this IEnumerable<MarkRecipe> marks, float x, float y, float scale = 1) =>
        marks.Mapped(point => point * scale + new Vector2(x, y), scale);

    /// <summary>Returns a picture together with its mirror image.</summary>
    public static MarkRecipe[] Mirrored(params MarkRecipe[] marks) => [.. marks, .. marks.Mapped(point => point with { X = -point.X }, 1)];

    /// <summary>Returns this many copies of a picture side by side, around the centre.</summary>
    public static MarkRecipe[] Row(int count, float apart, params MarkRecipe[] marks) =>
        [.. Enumerable.Range(0, count).SelectMany(i => marks.At((i - (count - 1) / 2f) * apart, 0))];

    static MarkRecipe[] Mapped(this IEnumerable<MarkRecipe> marks, Func<Vector2, Vector2> map, float scale) =>
        [.. marks.Select(mark => new MarkRecipe { tint = mark.tint, points = [.. mark.points.Select(map)], size = mark.size * scale })];
}
