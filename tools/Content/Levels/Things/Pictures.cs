using Velkora.Game.Board;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

/// <summary>What is printed on things, drawn around its middle.</summary>
static class Pictures
{
    public static MarkRecipe Oval(Tint tint, float x, float y, float width, float height, int layer = 0) =>
        new() { tint = tint, points = [Neat(new(x, y))], size = Neat(new(width, height)), layer = layer };

    public static MarkRecipe Dot(Tint tint, float x, float y, float radius, int layer = 0) => Oval(tint, x, y, radius, radius, layer);

    public static MarkRecipe Stroke(Tint tint, float radius, int layer, params IEnumerable<Vector2> points) =>
        new() { tint = tint, points = [.. points.Select(Neat)], size = Neat(new(radius)), layer = layer };

    public static MarkRecipe Shape(Tint tint, int layer, params IEnumerable<Vector2> corners) =>
        new() { tint = tint, points = [.. corners.Select(Neat)], layer = layer };

    /// <summary>The lower part of a circle; with a radius below 0, the upper.</summary>
    public static MarkRecipe Bow(Tint tint, float x, float y, float radius, float pen = 0.013f, int layer = 1) =>
        Stroke(tint, pen, layer,
            Enumerable.Range(0, 6).Select(i => new Vector2(x, y) + radius * Polygon.Direction(-0.4f - i * (MathF.PI - 0.8f) / 5)));

    /// <summary>Dark and larger than a screw, with two lights that lie the same way in every eye.</summary>
    public static MarkRecipe[] Eye(float x, float y, float size) =>
    [
        Oval(Ink, x, y, size, 1.15f * size, 2),
        Dot(White, x - 0.3f * size, y + 0.42f * size, 0.36f * size, 3), Dot(White, x + 0.36f * size, y - 0.42f * size, 0.17f * size, 3),
    ];

    public static MarkRecipe[] Cheeks(float apart, float y, float size, Tint tint = Rose) =>
        [Oval(tint, -apart, y, size, 0.66f * size, 1), Oval(tint, apart, y, size, 0.66f * size, 1)];

    /// <param name="apart">From the middle to each eye.</param>
    public static MarkRecipe[] Happy(float apart, float size, Tint cheeks = Rose) =>
    [
        .. Eye(-apart, 0, size), .. Eye(apart, 0, size),
        Bow(Ink, 0, -0.45f * size, 0.9f * size),
        .. Cheeks(apart + 0.9f * size, -1.7f * size, 0.85f * size, cheeks),
    ];

    public static MarkRecipe[] Asleep(float apart, float size, Tint cheeks = Rose) =>
    [
        Bow(Ink, -apart, 0.6f * size, size, 0.016f), Bow(Ink, apart, 0.6f * size, size, 0.016f),
        Bow(Ink, 0, -0.6f * size, 0.6f * size),
        .. Cheeks(apart + 0.6f * size, -1.4f * size, 0.8f * size, cheeks),
    ];

    public static IEnumerable<MarkRecipe> Star(Tint tint, float radius, int layer = 0) => Enumerable.Range(0, 5)
        .Select(i => MathF.PI / 2 + i * MathF.Tau / 5)
        .Select(tip => Shape(tint, layer,
            Vector2.Zero,
            0.48f * radius * Polygon.Direction(tip - 0.628f),
            radius * Polygon.Direction(tip),
            0.48f * radius * Polygon.Direction(tip + 0.628f)));

    public static MarkRecipe[] Heart(Tint tint, float size) =>
    [
        Dot(tint, -0.45f * size, 0.3f * size, 0.55f * size), Dot(tint, 0.45f * size, 0.3f * size, 0.55f * size),
        Shape(tint, 0, new(-0.86f * size, -0.07f * size), new(0, -size), new(0.86f * size, -0.07f * size), new(0, 0.3f * size)),
    ];

    public static MarkRecipe[] Flower(Tint petals, Tint heart, float radius) =>
    [
        .. Polygon.Round(0.6f * radius, 5, turn: MathF.PI / 2).Select(place => Dot(petals, place.X, place.Y, 0.4f * radius)),
        Dot(heart, 0, 0, 0.34f * radius, 1),
    ];

    /// <summary>Two streaks of light, which make a plate a pane.</summary>
    public static MarkRecipe[] Gleam(float size) =>
    [
        Stroke(White, 0.14f * size, 2, new(-0.7f * size, 0), new(0, 0.7f * size)),
        Stroke(White, 0.07f * size, 2, new(-0.5f * size, -0.35f * size), new(0.35f * size, 0.5f * size)),
    ];

    static Vector2 Neat(Vector2 point) => new(MathF.Round(point.X, 3) + 0f, MathF.Round(point.Y, 3) + 0f);
}
