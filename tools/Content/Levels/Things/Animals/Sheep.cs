using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Sheep
{
    /// <summary>A sheep that wears a jumper under its wool.</summary>
    [Level(81, "sheep", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        .. Grounds.Lawn(0.9f),
        .. Body,
        Rod(0.15f, new(-0.6f, 0.84f, 0.46f), new(-0.82f, 1.02f, 0.72f)).Paint(Cream),
        .. Head(Faces.Happy(0.21f, 0.1f)).Move(-0.84f, 1.16f, 0.74f),
        Ball(0.17f).At(1.02f, 0.72f, 0).Paint(White),
    ]);

    public static Block[] Body =>
    [
        .. Bodies.Legs(Slate, Coal, new(0.42f, 0.24f), 0.1f, 0.46f),
        .. Fleece,
    ];

    public static Block[] Fleece =>
    [
        Bodies.Seated(new(2, 6, Cream), 0.68f, 0.82f).Squash(1.3f, 1, 1).At(0, 0.46f, 0).Lined(Rose).PrintAround(12, 0.2f, Curl)
            .PrintAround(10, 0.62f, Curl)
            .Flaps(White, 0.46f, Outlines.Egg(0.44f, 0.38f), 30, 150, 210)
            .Hides(Side, 0, 0.46f, Row(3, 0.26f, Pictures.Heart(Tomato, 0.1f))),
        .. Wool(7, 0.36f, 1.24f, 0.19f), .. Wool(1, 0, 1.3f, 0.26f), .. Wool(10, 0.54f, 0.24f, 0.13f),
    ];

    public static Block[] Head(MarkRecipe[] face) =>
    [
        Bodies.Head(Stone, Peach, 0.78f, face),
        .. Wool(5, 0.17f, 0.66f, 0.12f), .. Wool(1, 0, 0.6f, 0.2f),
        .. Pair(side => Trimmings.Blade(Slate, 0.44f, 0.24f, 0.5f).At(side * 0.5f, 0.44f, 0).Turn(0, -side * 108)),
    ];

    public static IEnumerable<Block> Wool(int count, float away, float y, float radius) =>
        Polygon.Round(away, count).Select(place => Ball(radius).At(1.3f * place.X, y, place.Y).Paint(White));

    static MarkRecipe[] Curl => [Bow(Sand, 0, 0.04f, 0.1f, 0.016f)];
}
