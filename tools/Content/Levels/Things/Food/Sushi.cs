using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Sushi
{
    /// <summary>Salmon on rice, and three rolls on a lacquer box behind it.</summary>
    [Level(63, "sushi", Scale = 1.1f, Shells = 3)]
    public static Thing Plain() => new(
    [
        Cuboid(2.3f, 0.1f, 1.7f).At(0, -0.1f, -0.02f).Paint(Sand),
        Cuboid(2.1f, 0.62f, 0.7f).At(0, 0, -0.5f).Paint(Tomato).Cover(new(1, 1, Tomato), Walls)
            .Each(Walls, (box, side) => box.Print(side, 0, -0.12f, Pictures.Scales(Butter, side < 0 ? 8 : 3, 0.11f))),
        .. Pair(side => Roll(side < 0 ? Salmon : Butter).At(side * 0.58f, 1.12f, -0.86f)), Roll(Leaf).At(0, 2.12f, -0.86f),
        Tube(0.24f, 0.56f).Along(Axis.Front).At(0, 1.45f, -0.84f).Paint(Rose)
            .Each([Cap, Foot], (ginger, side) => ginger.Print(side, 0, 0, Finds.Spiral(White, 0.17f, 0.02f))),
        .. Nigiri,
        .. Pair(side => Bent(0.035f, 0.055f, new(0.94f + 0.05f * side, 0.05f, 0.8f), new(1 + 0.09f * side, 0.08f, -0.02f)).Paint(Navy)),
    ]);

    public static Block[] Nigiri =>
    [
        Slab(0.66f, new(-0.64f, 0), new(0.64f, 0), new(0.74f, 0.26f), new(0.66f, 0.54f), new(-0.66f, 0.54f), new(-0.74f, 0.26f))
            .At(0, 0, 0.46f).Paint(White).Cover(new(1, 1, White), Flanks).Lined(Cream)
            .Face(Front, 0, 0.26f, Faces.Happy(0.16f, 0.072f)).Hides(Back, 0, 0.26f, Pictures.Minnow(Azure, 0.24f)),
        Smooth(new(0.42f, 0), new(0.5f, 0.1f), new(0.46f, 0.24f), new(0.28f, 0.38f), new(0, 0.42f)).Squash(1.8f, 1, 0.96f)
            .At(0, 0.54f, 0.46f).Paint(Coral).Tip(Coral, 0.56f).Thin()
            .Print(Cap, 0, 0, Row(3, 0.24f, Stroke(White, 0.02f, new(-0.03f, -0.4f), new(0.03f, 0), new(-0.03f, 0.4f)))),
    ];

    public static Block Roll(Tint filling) =>
        Tube(0.5f, 0.6f).Along(Axis.Front).Paint(White).Cover(new(1, 4, Coal)).Lined(Cream)
            .Disc(Cap, White, 0, 0, 0.46f).Disc(Cap, filling, 0, 0, 0.25f).OnTop()
            .Disc(Foot, White, 0, 0, 0.46f).Flap(Foot, filling, 0, 0, Outlines.Egg(0.46f, 0.4f)).OnTop();
}
