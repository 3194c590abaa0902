using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class IceCream
{
    [Level(23, "ice cream", Scale = 1.2f)]
    public static Thing Plain() => new(
    [
        Tube(0.08f, 0.36f, 0.26f).At(0, 0, 0).Paint(Sand),
        Tube(0.27f, 0.62f, 0.54f).At(0, 0.36f, 0).Paint(Sand).Cover(new(1, 4, Sand) { Inside = [Cocoa] })
            .PrintAround(8, 0.32f, Waffle),
        .. Scoops,
    ]);

    public static Block[] Scoops =>
    [
        .. Ring(10, angle => Ball(0.16f, 0.7f).Around(angle, 0.5f, 1).Paint(Mint)),
        Tube(0.5f, 0.22f).At(0, 0.98f, 0).Paint(Mint),
        Smooth(new(0.6f, 0), new(0.66f, 0.22f), new(0.58f, 0.48f), new(0.42f, 0.62f)).At(0, 1.23f, 0).Paint(Cream)
            .Cover(new(1, 4, Mint) { Inside = [Vanilla] }).Face(Side, 0, 0.33f, Faces.Happy(0.18f, 0.075f))
            .Each([90, 180, 270], (scoop, side) => scoop.Print(Side, 0, 0.3f, Pictures.Strewn(7, 0.24f, Cocoa), side))
            .Each([110, 250], (scoop, side) => scoop.Flap(Side, Cocoa, 0, 0.28f, Outlines.Box(0.32f, 0.2f), side))
            .Hides(Side, 0, 0.3f, Row(3, 0.17f, Oval(Toffee, 0, 0, 0.06f, 0.085f)), 180),
        Smooth(new(0.48f, 0), new(0.52f, 0.18f), new(0.42f, 0.44f), new(0.14f, 0.6f)).At(0, 1.87f, 0).Paint(Rose)
            .Cover(new(1, 4, Rose) { Inside = [White] }).PrintAround(4, 0.3f, Pictures.Strewn(8, 0.2f, White, Azure, Butter)),
        .. Trimmings.Berry(Tomato, 0.15f).Move(0, 2.46f, 0),
    ];

    public static MarkRecipe[] Waffle =>
        Mirrored(Stroke(Toffee, 0.011f, new(-0.16f, -0.28f), new(0.16f, 0)), Stroke(Toffee, 0.011f, new(-0.16f, 0), new(0.16f, 0.28f)));
}
