using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Melon
{
    /// <summary>A slice of melon, in front of a whole one.</summary>
    [Level(72, "melon")]
    public static Thing Plain() => new([Grounds.Dish(Sky, 1.3f), .. Wedge, .. Whole]);

    public static Block[] Wedge =>
    [
        Slab(0.5f, Slice(1.1f)).At(0, 1.2f, 0.42f).Paint(Salmon).Lid(Tomato, 2, 4, Front).Cover(new(1, 3, Tomato), Back).Lined(Rose)
            .Print(Front, 0, 0, [Rim(Pine, 1.08f, 0.1f), Rim(Cream, 0.94f, 0.05f), .. Faces.Laughing(0.22f, 0.09f).At(0, -0.34f), .. Pips])
            .Hides(Front, 0, -0.46f, Pictures.Sun(0.3f)),
        .. Pair(side => Rod(0.11f, [.. Slice(1.16f).Select(point => new Vector3(point.X, 1.2f + point.Y, 0.42f + side * 0.08f))])
            .Paint(side > 0 ? Pine : Leaf)),
    ];

    public static Block[] Whole =>
    [
        Smooth(new(0.36f, 0), new(0.6f, 0.36f), new(0.64f, 0.9f), new(0.5f, 1.5f), new(0.16f, 1.8f)).At(0.36f, 0, -0.76f).Paint(Salmon)
            .Cover(new(2, 5, Leaf) { IsPillared = true }).Lined(Cream).PrintAround(10, 0.9f, [Bar(Pine, 0, 0, 0.13f, 2)])
            .Flaps(Butter, 0.7f, Outlines.Egg(0.36f, 0.26f), 144, 216),
        Bent(0.06f, 0.035f, new(0.36f, 1.8f, -0.76f), new(0.4f, 1.98f, -0.76f), new(0.56f, 2.02f, -0.76f)).Paint(Pine),
    ];

    static Vector2[] Slice(float radius) => [.. Enumerable.Range(0, 9).Select(i => radius * Polygon.Direction(MathF.PI * (1 + i / 8f)))];

    static MarkRecipe Rim(Tint tint, float radius, float pen) => Stroke(tint, pen, Slice(radius));

    static MarkRecipe[] Pips => [.. Slice(0.72f)[1..^1].SelectMany(place => Pictures.Drop(Ink, 0.055f).At(place.X, place.Y))];
}
