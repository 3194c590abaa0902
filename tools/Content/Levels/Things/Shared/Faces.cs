using Velkora.Game.Board;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

/// <summary>Faces in several moods, drawn around the point between the eyes. Each takes the distance from there to its eyes.</summary>
static class Faces
{
    /// <summary>A dark eye that is larger than a screw, with two highlights in the same places as in every other eye.</summary>
    public static MarkRecipe[] Eye(float x, float y, float size) =>
    [
        Oval(Ink, x, y, size, 1.15f * size),
        Dot(White, x - 0.3f * size, y + 0.42f * size, 0.36f * size), Dot(White, x + 0.36f * size, y - 0.42f * size, 0.17f * size),
    ];

    public static MarkRecipe[] Eyes(float apart, float size) => [.. Eye(-apart, 0, size), .. Eye(apart, 0, size)];

    public static MarkRecipe[] Cheeks(float apart, float size, Tint tint = Rose) =>
        Mirrored(Oval(tint, apart + 0.7f * size, -1.7f * size, 0.8f * size, 0.52f * size));

    public static MarkRecipe[] Happy(float apart, float size, Tint cheeks = Rose) =>
        [.. Eyes(apart, size), Bow(Ink, 0, -0.45f * size, 0.9f * size), .. Cheeks(apart, size, cheeks)];

    public static MarkRecipe[] Laughing(float apart, float size, Tint cheeks = Rose) =>
        [.. Eyes(apart, size), .. OpenMouth(size), .. Cheeks(apart, size, cheeks)];

    public static MarkRecipe[] Winking(float apart, float size, Tint cheeks = Rose) =>
        [.. Eye(-apart, 0, size), Bow(Ink, apart, -0.6f * size, -size, 0.017f), .. OpenMouth(size), .. Cheeks(apart, size, cheeks)];

    public static MarkRecipe[] Amazed(float apart, float size, Tint cheeks = Rose) =>
        [.. Eyes(apart, size), Oval(Ink, 0, -1.2f * size, 0.4f * size, 0.5f * size), .. Cheeks(apart, size, cheeks)];

    public static MarkRecipe[] Asleep(float apart, float size, Tint cheeks = Rose) =>
        [.. Mirrored(Bow(Ink, apart, 0.4f * size, size, 0.016f)), Bow(Ink, 0, -0.7f * size, 0.6f * size), .. Cheeks(apart, size, cheeks)];

    /// <summary>A pale muzzle with a nose and two lips, drawn around its own centre.</summary>
    public static MarkRecipe[] Muzzle(Tint fur, Tint nose) =>
        [Oval(fur, 0, 0, 0.15f, 0.1f), .. Mirrored(Bow(Ink, 0.045f, 0.025f, 0.05f, 0.011f)), Oval(nose, 0, 0.05f, 0.042f, 0.03f)];

    public static MarkRecipe[] Beak(Tint tint, float size) =>
        [Shape(tint, new(-size, 0), new(0, -1.6f * size), new(size, 0), new(0, 0.6f * size))];

    static MarkRecipe[] OpenMouth(float size) =>
    [
        Shape(Ink, Enumerable.Range(0, 9).Select(i => size * (new Vector2(0, -0.6f) + 0.95f * Polygon.Direction(-i * MathF.PI / 8)))),
        Oval(Coral, 0, -1.27f * size, 0.48f * size, 0.24f * size),
    ];
}
