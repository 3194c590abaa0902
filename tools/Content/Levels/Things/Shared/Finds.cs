using Velkora.Game.Board;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

/// <summary>
/// Pictures of small things that lie on toys or hide in them, drawn around their centre. The size is about half the width.
/// </summary>
static class Finds
{
    public static MarkRecipe[] Bone(float size) => Pictures.Sized(size,
        [Bar(White, 0, 0, 1.4f, 0.36f), .. Mirrored(Dot(White, 0.72f, 0.2f, 0.26f), Dot(White, 0.72f, -0.2f, 0.26f))]);

    public static MarkRecipe[] Foliage(Tint tint, float size) => Pictures.Sized(size,
        [.. Pictures.Drop(tint, 1), Stroke(Cream, 0.05f, new(0, -1.1f), new(0, 0.4f)),
            Stroke(Cream, 0.04f, new(-0.3f, -0.1f), new(0, -0.45f), new(0.3f, -0.1f))]);

    public static MarkRecipe[] Gem(Tint tint, float size) => Pictures.Sized(size,
        Shape(tint, new(0, -0.9f), new(1, 0.25f), new(0.55f, 0.75f), new(-0.55f, 0.75f), new(-1, 0.25f)),
        Shape(White, new(-0.35f, 0.25f), new(0.35f, 0.25f), new(0, 0.68f)));

    public static MarkRecipe[] Coin(float size) =>
        [Dot(Honey, 0, 0, size), Dot(Butter, 0, 0, 0.78f * size), .. Pictures.Star(Honey, size / 2)];

    public static MarkRecipe[] Cog(Tint tint, float size) => Pictures.Sized(size,
        [.. Polygon.Round(0.85f, 8).Select(tooth => Dot(tint, tooth.X, tooth.Y, 0.2f)), Dot(tint, 0, 0, 0.8f), Dot(Cream, 0, 0, 0.28f)]);

    public static MarkRecipe[] Bell(float size) => Pictures.Sized(size,
        Dot(Honey, 0, -0.7f, 0.24f), Dot(Butter, 0, 0.3f, 0.55f),
        Shape(Butter, new(-0.85f, -0.6f), new(0.85f, -0.6f), new(0.54f, 0.3f), new(-0.54f, 0.3f)));

    public static MarkRecipe[] Cloud(float size) => Pictures.Sized(size,
        [Dot(White, 0, 0.15f, 0.52f), .. Mirrored(Dot(White, 0.6f, -0.1f, 0.36f)), Bar(White, 0, -0.26f, 1.2f, 0.4f)]);

    public static MarkRecipe[] Spiral(Tint tint, float size, float pen) =>
        [Stroke(tint, pen, Enumerable.Range(2, 24).Select(i => size * i / 25 * Polygon.Direction(0.55f * i)))];

    public static MarkRecipe[] Worm(float size) => Pictures.Sized(size,
        Stroke(Mint, 0.2f, new(-0.9f, -0.4f), new(-0.5f, 0), new(0, -0.4f), new(0.5f, 0.1f)), Dot(Mint, 0.6f, 0.35f, 0.36f),
        Dot(Ink, 0.7f, 0.42f, 0.08f));

    public static MarkRecipe[] Buzzer(float size) => Pictures.Sized(size,
        [.. Mirrored(Dot(Glass, 0.3f, 0.65f, 0.34f)), Oval(Butter, 0, 0, 0.9f, 0.56f), .. Mirrored(Bar(Coal, 0.22f, 0, 0.2f, 1.04f)),
            Dot(Ink, 0.62f, 0.1f, 0.09f)]);
}
