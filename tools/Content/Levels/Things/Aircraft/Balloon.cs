using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Balloon
{
    [Level(39, "balloon", Scale = 1.15f)]
    public static Thing Plain() => new([.. Bulb, .. Basket]);

    public static Block[] Bulb =>
    [
        Smooth(new(0.32f, 0), new(0.66f, 0.42f), new(0.88f, 0.92f), new(0.74f, 1.42f), new(0.38f, 1.68f), new(0, 1.74f)).At(0, 0.86f, 0)
            .Paint(Sky).Cover(new(2, 6, Sky, Butter) { IsPillared = true, Inside = [Rose] }).Tip(Coral, 0.4f)
            .PrintAround(18, 0.86f, [Shape(Coral, new(-0.14f, 0), new(0, -0.2f), new(0.14f, 0))])
            .Each([0, 180], (bulb, side) => bulb.Hides(Side, 0, 0.92f, Pictures.Sun(0.36f), side)),
        Puck(0.36f, 0.09f).At(0, 0.76f, 0).Paint(Coral),
    ];

    public static Block[] Basket =>
    [
        .. Four((x, z) => Rod(0.018f, new(x * 0.28f, 0.44f, z * 0.28f), new(x * 0.22f, 0.78f, z * 0.22f)).Paint(Cocoa)),
        Cuboid(0.66f, 0.46f, 0.66f).At(0, -0.02f, 0).Paint(Cocoa).Cover(new(1, 1, Toffee) { Inside = [Sand] }, Front, Back, Left, Right)
            .Each([Front, Back], (basket, side) => basket.Print(side, 0, 0, [.. Weave.At(0, 0.1f), .. Weave.At(0, -0.1f)]))
            .Each([Left, Right], (basket, side) => basket.Flap(side, Cream, 0, -0.02f, Outlines.Egg(0.32f, 0.26f))),
        Ball(0.155f).At(0, 0.45f, 0.25f).Paint(White).Print(Side, 0, 0.17f, Faces.Happy(0.062f, 0.034f), 12),
        .. Pair(side => Ball(0.055f).At(side * 0.12f, 0.67f, 0.25f).Paint(White)),
    ];

    public static MarkRecipe[] Weave => Row(4, 0.16f, Stroke(Sand, 0.018f, new(-0.04f, 0), new(0.04f, 0)));
}
