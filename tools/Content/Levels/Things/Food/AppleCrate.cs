using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class AppleCrate
{
    /// <summary>A crate of apples: two red ones and a yellow one.</summary>
    [Level(258, "apple crate")]
    public static Thing Variant() => new(
    [
        Props.Box(Sand, 2.5f, 0.8f, 1.4f, 2).Cover(new(2, 2, Sand, Toffee), Flanks).Lined(Cream, Mint)
            .Each(Flanks, (crate, side) => crate.Flap(side, White, 0, 0, Outlines.Egg(0.7f, 0.44f)).Showing(Pictures.Heart(Tomato, 0.12f))
                .Hides(side, 0, 0, Finds.Worm(0.3f)))
            .Each(Ends, (crate, side) => crate.Print(side, 0, 0.16f, [Patch(Cocoa, 0, 0, 0.44f, 0.14f)])),
        .. Fruit(Tomato, Faces.Happy(0.16f, 0.075f)).Move(-0.72f, 0.81f, 0.1f), .. Fruit(Coral, Faces.Asleep(0.16f, 0.075f))
        .Move(0.72f, 0.81f, 0.1f),
        Cuboid(0.46f, 0.96f, 0.34f).At(0, 0.81f, -0.52f).Paint(Toffee).Cover(new(1, 1, Sand), Back).Thin(),
        .. Fruit(Butter, Faces.Winking(0.16f, 0.075f)).Move(0, 1.78f, -0.34f),
    ]);

    static Block[] Fruit(Tint peel, MarkRecipe[] face) =>
    [
        Smooth(new(0.32f, 0), new(0.54f, 0.28f), new(0.58f, 0.62f), new(0.36f, 0.92f)).Paint(peel).Cover(new(1, 4, peel))
            .Lined(Cream, White).Face(Side, 0, 0.5f, face),
        Trimmings.Crown(peel, 0.36f).At(0, 0.925f, 0),
        Rod(0.04f, new(0, 1.04f, 0), new(-0.06f, 1.28f, 0.04f)).Paint(Cocoa),
        Trimmings.Blade(Leaf, 0.36f, 0.22f).At(0, 1.12f, 0.02f).Turn(20, -60),
    ];
}
