using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Robot
{
    /// <summary>A robot waving at the player.</summary>
    [Level(9, "robot")]
    public static Thing Plain() => new(
    [
        .. Body,
        Rod(0.03f, new(0, 2.04f, 0), new(0, 2.26f, 0)).Paint(Slate), Ball(0.12f).At(0, 2.24f, 0).Paint(Tomato),
        .. Arms,
        .. Legs,
    ]);

    public static Block[] Body =>
    [
        Cuboid(0.92f, 0.72f, 0.7f).At(0, 0.46f, 0).Paint(Slate)
            .Cover(new(1, 2, Sky) { Inside = [Butter] }, Front, Back).Cover(new(1, 1, Sky) { Inside = [Butter] }, Left, Right)
            .Flap(Front, White, 0, 0, Outlines.Box(0.5f, 0.32f))
            .Showing([Dot(Tomato, -0.04f, -0.07f, 0.04f), Dot(Leaf, 0.05f, 0.07f, 0.04f)])
            .Flap(Back, Coral, 0, 0, Outlines.Box(0.44f, 0.32f)).Hides(Front, 0, 0, Pictures.Heart(Coral, 0.24f)),
        Tube(0.2f, 0.1f).At(0, 1.17f, 0).Paint(Coal),
        Cuboid(1.14f, 0.8f, 0.76f).At(0, 1.26f, 0).Paint(Slate).Cover(new(1, 1, White) { Inside = [Mint] }, Front, Back, Left, Right)
            .Face(Front, 0, 0, Screen).Print(Back, 0, 0, Row(4, 0.12f, Stroke(Stone, 0.025f, new(0, -0.14f), new(0, 0.14f))))
            .Disc(Left, Coral, 0, 0, 0.17f).Disc(Right, Coral, 0, 0, 0.17f),
    ];

    public static Block[] Arms =>
    [
        Rod(0.07f, new(0.42f, 1.14f, 0), new(0.76f, 1.1f, 0), new(0.96f, 1.3f, 0.05f)).Paint(Stone), Ball(0.15f).At(1, 1.26f, 0.05f)
            .Paint(Coral),
        Rod(0.07f, new(-0.42f, 1.14f, 0), new(-0.72f, 1.06f, 0), new(-0.82f, 0.76f, 0.05f)).Paint(Stone),
        Ball(0.15f).At(-0.83f, 0.52f, 0.05f).Paint(Coral),
    ];

    public static Block[] Legs =>
    [
        .. Pair(side => Tube(0.1f, 0.24f).At(side * 0.26f, 0.23f, 0).Paint(Stone)),
        .. Pair(side => Cuboid(0.38f, 0.24f, 0.6f).At(side * 0.26f, 0, 0.06f).Paint(Azure).Cover(new(1, 1, Azure), Front, 2 - side).Thin()),
    ];

    static MarkRecipe[] Screen =>
        [Patch(Navy, 0, 0, 0.76f, 0.5f), .. Mirrored(Oval(Mint, 0.17f, 0.04f, 0.065f, 0.095f)), Bow(Mint, 0, -0.05f, 0.09f, 0.018f)];
}
