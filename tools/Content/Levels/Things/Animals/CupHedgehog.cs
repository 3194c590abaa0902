using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CupHedgehog
{
    /// <summary>It fits a teacup exactly.</summary>
    [Level(293, "hedgehog in a cup", Scale = 1.1f, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Dish(White, 1.2f),
        Smooth(new(0.52f, 0), new(0.8f, 0.34f), new(0.9f, 0.9f)).Paint(Rose).Cover(new(2, 10, Rose) { IsPillared = true })
            .Lined(Cream, Mint)
            .PrintAround(10, 0.66f, [Dot(White, 0, 0, 0.11f)]).Flaps(Butter, 0.56f, Outlines.Box(0.34f, 0.3f), 0, 180)
            .Hides(Side, 0, 0.5f, Finds.Foliage(Leaf, 0.22f)),
        Hoop(0.9f, 0.06f).At(0, 0.94f, 0).Paint(White),
        Rod(0.08f, new(0.94f, 0.88f, 0), new(1.36f, 0.84f, 0), new(1.34f, 0.4f, 0), new(0.8f, 0.2f, 0)).Paint(White),
        .. Hedgehog.Head.Varied([], (Cocoa, Toffee)).Move(0, 0.76f, -0.2f),
        .. Pair(side => Bodies.Pad(Cream, Rose, 0.15f).At(side * 0.62f, 2.3f, 0.14f)),
        .. Spines(0.74f, -0.1f, Cocoa, 11), .. Spines(0.68f, -0.25f, Toffee, 0), .. Spines(0.54f, -0.4f, Cocoa, 11),
        Puck(0.44f, 0.14f).Along(Axis.Front).At(0, 1.68f, -0.54f).Paint(Cocoa).Pile(Foot, 0, 0, 0.4f, Cocoa, Toffee),
        Puck(0.86f, 0.05f).At(0, 0.9f, 0).Paint(Toffee),
        .. Pair(side => Ball(0.13f, 0.8f).At(side * 0.46f, 0.94f, 0.74f).Paint(Peach)),
    ]);

    /// <summary>A slice of its back, with spines all over the top.</summary>
    static Block[] Spines(float radius, float z, Tint tint, int first) =>
        Prickles.Collar(tint, radius, 0.5f, Enumerable.Range(-4, 9).Select(i => 22 * i + first - 5)).Move(0, 1.68f, z);
}
