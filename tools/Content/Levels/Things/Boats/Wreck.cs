using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Wreck
{
    /// <summary>A wreck that has broken in two on the sea bed. A torn sail still hangs there, and its treasure lies in front.</summary>
    [Level(135, "wreck", Scale = 1.2f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        .. Pair(side => Grounds.Mat(Sand, 0.86f).Move(side * 0.62f, 0, 0.06f)),
        .. Stern.Lean(8).Move(-0.64f, 0.06f, -0.16f),
        .. Bow.Lean(42).Move(0.7f, 0.2f, -0.16f),
        Props.Box(Tomato, 0.7f, 0.4f, 0.46f).At(0.86f, 0, 0.58f)
            .Print(Front, 0, 0, [.. Mirrored(Bar(Butter, 0.2f, 0, 0.07f, 0.5f)), Dot(Butter, 0, 0.08f, 0.08f)]),
        .. new[] { -0.19f, 0, 0.19f }.Select(x => Ball(x == 0 ? 0.17f : 0.14f, 0.8f).At(0.86f + x, 0.33f, 0.58f).Paint(Butter)),
        .. new[] { -12, 8, 26 }.Select((lean, i) => Trimmings.Blade(i == 1 ? Leaf : Pine, 0.9f - 0.16f * i, 0.2f).At(-1.16f, -0.02f, 0.5f)
            .Turn(0, lean)),
        Ball(0.13f).At(-0.4f, -0.04f, 0.66f).Paint(Coral), Ball(0.09f).At(-0.62f, -0.03f, 0.74f).Paint(Rose),
    ]);

    /// <summary>The stern, with its cabin and the mast.</summary>
    static Block[] Stern =>
    [
        Upright(0.6f, new(-0.6f, -0.46f), new(0.44f, -0.46f), new(0.44f, 0.46f), new(-0.6f, 0.46f)).Taper(1.14f).At(0, 0, 0).Paint(Cocoa)
            .Cover(new(1, 2, Slate), 0, 2).Cover(new(1, 1, Slate), 3).Lined(Teal, Mint)
            .Each([0, 2, 3], (hull, side) => hull.Print(side, 0, 0, [Bar(Mint, 0, 0.22f, 1.6f, 0.06f)]))
            .Print(1, 0, 0, [Patch(Ink, 0, 0, 0.78f, 0.46f), .. Galleon.Gold.At(0, -0.08f)])
            .Each([0, 2], (hull, side) => hull.Flap(side, Pine, 0, -0.02f, Outlines.Box(0.34f, 0.26f))
                .Hides(side, 0, -0.04f, Pictures.Minnow(Honey, 0.22f))),
        Cuboid(0.56f, 0.44f, 0.96f).At(-0.4f, 0.61f, 0).Paint(Toffee).Cover(new(1, 1, Toffee), Front, Back, Left)
            .Cover(new(1, 1, Slate), Top).Lined(Mint, Cream)
            .Each([Front, Back, Left], (cabin, side) => cabin.Print(side, 0, 0, Row(2, 0.24f, Shape(Butter, Outlines.Door(0.14f, 0.2f))))),
        Rod(0.05f, new(0.2f, 0.5f, 0), new(0.2f, 2, 0)).Paint(Cocoa), Rod(0.04f, new(-0.48f, 1.8f, 0.04f), new(0.88f, 1.8f, 0.04f))
            .Paint(Cocoa),
        .. new[] { 0.62f, 0.96f, 0.5f }.Select((length, i) => Tails.Fin(Cream, new(-0.2f, 0), new(-0.2f, 0.26f - length),
            new(0.06f, -length), new(0.2f, 0.3f - length), new(0.2f, 0))
            .At(0.2f + 0.42f * (i - 1), 1.77f, 0.14f)),
    ];

    static Block[] Bow =>
    [
        Upright(0.6f, new(-0.4f, -0.46f), new(0.14f, -0.46f), new(0.74f, 0), new(0.14f, 0.46f), new(-0.4f, 0.46f)).Taper(1.14f).At(0, 0, 0)
            .Paint(Cocoa).Cover(new(1, 1, Slate), 0, 1, 2, 3).Cover(new(1, 1, Toffee), Cap).Lined(Teal, Mint)
            .Each([0, 1, 2, 3], (hull, side) => hull.Print(side, 0, 0, [Bar(Mint, 0, 0.22f, 1.6f, 0.06f)])),
        Bent(0.06f, 0.03f, new(0.7f, 0.5f, 0), new(1.16f, 0.72f, 0)).Paint(Cocoa),
        .. new[] { 0.12f, 0.26f, 0.16f }.Select((length, i) => Cuboid(length + 0.2f, 0.09f, 0.2f)
            .At(-0.3f - length / 2, 0.2f + 0.12f * i, 0.26f * (i - 1)).Paint(Toffee)),
    ];
}
