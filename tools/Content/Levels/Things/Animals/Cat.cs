using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Cat
{
    [Level(6, "cat")]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Lilac, 0.76f),
        .. Body,
        .. Head.Thin(),
        .. Pair(side => Ball(0.14f, 0.7f).At(side * 0.24f, 0, 0.62f).Paint(White)),
        .. Tails.Raised(Honey, White, new(0.32f, 0.08f, -0.34f)),
    ]);

    public static Block[] Body =>
    [
        Smooth(new(0.48f, 0), new(0.55f, 0.22f), new(0.5f, 0.5f), new(0.38f, 0.74f)).At(0, 0, 0).Paint(Peach)
            .Cover(new(1, 4, Peach) { Inside = [Cream] })
            .Print(Side, 0, 0.3f, [Oval(White, 0, 0, 0.24f, 0.26f)])
            .Each([130, 180, 230], (body, side) => body.Print(Side, 0, 0.46f, Stripes, side))
            .Each([68, 292], (body, side) => body.Flap(Side, Honey, 0, 0.3f, Outlines.Egg(0.38f, 0.36f), side))
            .Hides(Side, 0, 0.36f, Pictures.Minnow(Azure, 0.22f)),
    ];

    public static Block[] Head =>
    [
        Smooth(new(0.44f, 0), new(0.6f, 0.18f), new(0.62f, 0.42f), new(0.52f, 0.7f), new(0.28f, 0.86f), new(0, 0.9f))
            .Squash(1.12f, 1, 0.94f).At(0, 0.76f, 0.02f).Paint(Peach).Cover(new(1, 3, Peach) { Inside = [White] }).Tip(Peach, 0.3f)
            .Face(Side, 0, 0.4f, Face).PrintAround(3, 0.68f, Stripes),
        .. Pair(Ear),
    ];

    static MarkRecipe[] Face =>
    [
        .. Faces.Eyes(0.22f, 0.09f), .. Faces.Muzzle(White, Coral).At(0, -0.12f),
        .. Mirrored(Stroke(Cocoa, 0.008f, new(0.26f, -0.14f), new(0.37f, -0.12f)),
            Stroke(Cocoa, 0.008f, new(0.26f, -0.17f), new(0.36f, -0.2f))),
    ];

    static MarkRecipe[] Stripes => Row(3, 0.11f, Stroke(Toffee, 0.024f, new(0, -0.07f), new(0, 0.09f)));

    static Block Ear(int side) => Slab(0.13f, new(-0.2f, -0.06f), new(0.2f, -0.06f), new(side * 0.04f, 0.38f))
        .At(side * 0.46f, 1.53f, -0.14f).Turn(0, -side * 28).Paint(Peach)
        .Print(Front, 0, 0, [Shape(Coral, new(-0.1f, 0.06f), new(0.1f, 0.06f), new(side * 0.03f, 0.27f))]);
}
