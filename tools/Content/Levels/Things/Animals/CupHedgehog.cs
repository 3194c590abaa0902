using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CupHedgehog
{
    /// <summary>It fits a teacup exactly.</summary>
    [Level(293, "hedgehog in a cup", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Dish(White, 1.2f),
        Smooth(new(0.52f, 0), new(0.8f, 0.34f), new(0.9f, 0.9f)).Paint(Rose).Cover(new(2, 6, Rose) { IsPillared = true }).Lined(Cream, Mint)
            .PrintAround(6, 0.66f, [Dot(White, 0, 0, 0.11f)]).Flaps(Butter, 0.56f, Outlines.Box(0.34f, 0.3f), 0, 180)
            .Hides(Side, 0, 0.5f, Finds.Foliage(Leaf, 0.22f)),
        Hoop(0.9f, 0.06f).At(0, 0.94f, 0).Paint(White),
        Rod(0.08f, new(0.94f, 0.88f, 0), new(1.36f, 0.84f, 0), new(1.34f, 0.4f, 0), new(0.8f, 0.2f, 0)).Paint(White),
        Turned(new(0.6f, 0), new(0.52f, 0.14f), new(0.36f, 0.27f), new(0.18f, 0.36f), new(0, 0.4f)).Along(Axis.Front).At(0, 1.56f, 0.2f)
            .Paint(Cream).Tip(Cream, 0.7f).Lined(Peach, Cream)
            .Face(Cap, 0, 0.04f, [.. Faces.Asleep(0.22f, 0.085f), Oval(Ink, 0, -0.05f, 0.08f, 0.06f)]),
        .. Spines(0.66f, 0, Toffee, 0), .. Spines(0.64f, -0.2f, Cocoa, 11), .. Spines(0.54f, -0.4f, Toffee, 0),
        Puck(0.44f, 0.14f).Along(Axis.Front).At(0, 1.56f, -0.54f).Paint(Cocoa).Pile(Foot, 0, 0, 0.4f, Cocoa, Toffee),
        Puck(0.86f, 0.05f).At(0, 0.9f, 0).Paint(Toffee),
        .. Pair(side => Ball(0.13f, 0.8f).At(side * 0.46f, 0.94f, 0.74f).Paint(Peach)),
    ]);

    /// <summary>A slice of its back, with spines all over the top.</summary>
    static Block[] Spines(float radius, float z, Tint tint, float first) =>
    [
        Puck(radius, 0.18f).Along(Axis.Front).At(0, 1.56f, z).Paint(tint),
        .. Enumerable.Range(-5, 11).Select(i => Tube(0.14f, 0.42f, 0.02f).At(0, radius - 0.06f, 0.08f).Lean(22 * i + first).Paint(tint))
            .Move(0, 1.56f, z),
    ];
}
