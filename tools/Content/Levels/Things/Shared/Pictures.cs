using Velkora.Game.Board;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

/// <summary>
/// Pictures and patterns that several things show or hide, drawn around their centre. The size is about half the width.
/// </summary>
static class Pictures
{
    public static MarkRecipe[] Star(Tint tint, float size) =>
    [
        .. Enumerable.Range(0, 5).Select(i => MathF.PI / 2 + i * MathF.Tau / 5).Select(tip => Shape(tint,
            Vector2.Zero,
            0.48f * size * Polygon.Direction(tip - 0.628f),
            size * Polygon.Direction(tip),
            0.48f * size * Polygon.Direction(tip + 0.628f))),
    ];

    public static MarkRecipe[] Heart(Tint tint, float size) =>
        Sized(size, [.. Mirrored(Dot(tint, 0.45f, 0.3f, 0.55f)),
            Shape(tint, new(-0.86f, -0.07f), new(0, -1), new(0.86f, -0.07f), new(0, 0.3f))]);

    public static MarkRecipe[] Flower(Tint petals, Tint heart, float size) => Sized(size,
        [.. Polygon.Round(0.6f, 5, turn: MathF.PI / 2).Select(place => Dot(petals, place.X, place.Y, 0.4f)), Dot(heart, 0, 0, 0.34f)]);

    public static MarkRecipe[] Drop(Tint tint, float size) =>
        Sized(size, Dot(tint, 0, -0.35f, 0.65f), Shape(tint, new(-0.57f, -0.04f), new(0.57f, -0.04f), new(0, 1)));

    public static MarkRecipe[] Flame(float size) => [.. Drop(Tomato, size), .. Drop(Butter, 0.55f * size).At(0, -0.35f * size)];

    public static MarkRecipe[] Moon(Tint tint, float size) => Sized(size,
    [
        .. Enumerable.Range(0, 8).Select(i => (From: MathF.PI * (0.5f + i / 8f), To: MathF.PI * (0.5f + (i + 1) / 8f)))
        .Select(arc => Shape(tint,
            Polygon.Direction(arc.From), Polygon.Direction(arc.To),
            Polygon.Direction(arc.To) * new Vector2(0.3f, 0.98f), Polygon.Direction(arc.From) * new Vector2(0.3f, 0.98f))),
    ]).At(0.4f * size, 0);

    public static MarkRecipe[] Sun(float size) => Sized(size,
    [
        .. Polygon.Round(1, 8).Select(ray => Stroke(Honey, 0.08f, 0.75f * ray, ray)),
        Dot(Butter, 0, 0, 0.6f), .. Mirrored(Dot(Ink, 0.22f, 0.08f, 0.07f)), Bow(Ink, 0, 0, 0.26f, 0.04f),
    ]);

    public static MarkRecipe[] Notes(Tint tint, float size) => Sized(size,
        Oval(tint, -0.6f, -0.65f, 0.36f, 0.28f), Oval(tint, 0.4f, -0.45f, 0.36f, 0.28f),
        Stroke(tint, 0.1f, new(-0.33f, -0.6f), new(-0.33f, 0.65f), new(0.67f, 0.85f), new(0.67f, -0.4f)));

    public static MarkRecipe[] Minnow(Tint tint, float size) => Sized(size,
        Oval(tint, 0.25f, 0, 0.72f, 0.48f), Shape(tint, new(-0.25f, 0), new(-1, 0.5f), new(-1, -0.5f)), Dot(Ink, 0.6f, 0.1f, 0.09f));

    public static MarkRecipe[] Crown(float size) => Sized(size,
    [
        .. Row(3, 0.6f, Shape(Butter, new(-0.3f, -0.1f), new(0.3f, -0.1f), new(0, 0.6f)), Dot(Butter, 0, 0.6f, 0.13f)),
        Bar(Butter, 0, -0.35f, 1.8f, 0.52f), .. Row(3, 0.55f, Dot(Tomato, 0, -0.35f, 0.13f)),
    ]);

    /// <summary>The head of a small creature with round ears: a mouse, a teddy, a cub.</summary>
    public static MarkRecipe[] Cub(Tint fur, float size) => Sized(size,
    [
        .. Mirrored(Dot(fur, 0.62f, 0.58f, 0.38f), Dot(Rose, 0.66f, 0.64f, 0.2f)), Oval(fur, 0, -0.12f, 0.78f, 0.68f),
        Oval(Cream, 0, -0.38f, 0.3f, 0.24f), Dot(Ink, 0, -0.3f, 0.09f), .. Mirrored(Dot(Ink, 0.36f, -0.04f, 0.1f)),
    ]);

    public static MarkRecipe[] Chick(Tint down, float size) => Sized(size,
    [
        Oval(down, -0.1f, -0.35f, 0.75f, 0.58f), Dot(down, 0.3f, 0.4f, 0.46f), Dot(Ink, 0.42f, 0.48f, 0.08f),
        Shape(Coral, new(0.72f, 0.5f), new(0.72f, 0.22f), new(1, 0.34f)), Bow(Honey, -0.15f, -0.15f, 0.36f, 0.05f),
    ]);

    /// <summary>A round window that somebody may look out of.</summary>
    public static MarkRecipe[] Porthole(Tint frame, float size) =>
        [Dot(frame, 0, 0, size), Dot(Glass, 0, 0, 0.74f * size), .. Gleam(size / 2)];

    public static MarkRecipe[] Pane(float width, float height) =>
        [Patch(Sky, 0, 0, width, height), .. Gleam(0.36f * Math.Min(width, height))];

    /// <summary>The crossbars of a window.</summary>
    public static MarkRecipe[] Bars(Tint tint, float size) => [Bar(tint, 0, 0, 2 * size, 0.026f), Bar(tint, 0, 0, 0.026f, 2 * size)];

    /// <summary>Two streaks of light, which make a plate look like glass.</summary>
    public static MarkRecipe[] Gleam(float size) =>
        Sized(size, Stroke(White, 0.14f, new(-0.7f, 0), new(0, 0.7f)), Stroke(White, 0.07f, new(-0.5f, -0.35f), new(0.35f, 0.5f)));

    /// <summary>Icing that drips from above. It is 0.3 wide, to be repeated side by side.</summary>
    public static MarkRecipe[] Drips(Tint tint) =>
    [
        Bar(tint, 0, 0.06f, 0.32f, 0.14f),
        Stroke(tint, 0.06f, new(-0.075f, 0), new(-0.075f, -0.05f)), Dot(tint, 0.075f, 0, 0.06f),
    ];

    /// <summary>Three bricks of a wall.</summary>
    public static MarkRecipe[] Bricks(Tint tint) =>
        [Bar(tint, -0.065f, -0.035f, 0.11f, 0.05f), Bar(tint, 0.065f, -0.035f, 0.11f, 0.05f), Bar(tint, 0, 0.035f, 0.11f, 0.05f)];

    /// <summary>A row of tiles, scales or feathers.</summary>
    public static MarkRecipe[] Scales(Tint tint, int count, float size) => Row(count, 1.9f * size, Bow(tint, 0, size / 2, size));

    /// <summary>Seeds or sprinkles, spread evenly over a circle.</summary>
    public static MarkRecipe[] Strewn(int count, float size, params Tint[] tints) =>
    [
        .. from i in Enumerable.Range(1, count)
           let place = Polygon.Direction(2.4f * i) * size * MathF.Sqrt((float)i / count)
           let lie = 0.02f * Polygon.Direction(i)
           select Stroke(tints[i % tints.Length], 0.017f, place - lie, place + lie),
    ];

    /// <summary>Scales a picture that was drawn from -1 to 1.</summary>
    public static MarkRecipe[] Sized(float size, params MarkRecipe[] marks) => marks.At(0, 0, size);
}
