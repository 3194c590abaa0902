using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class HayCart
{
    /// <summary>A tractor bringing the hay in.</summary>
    [Level(129, "hay cart", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        .. Tractor.Machine.Varied(Pictures.Cub(Rose, 0.22f), (Leaf, Tomato), (Pine, Coral), (Butter, White), (Honey, Cream))
        .Lined(Butter, Sky).Move(0.9f, 0, 0),
        Rod(0.045f, new(0.1f, 0.4f, 0), new(-0.7f, 0.5f, 0)).Paint(Slate),
        Cuboid(1.4f, 0.18f, 1).At(-1.3f, 0.34f, 0).Paint(Cocoa), .. Wheels.Axle(-1.3f, 0.56f, 0.32f, Tomato),
        Bale(1.2f, 1).At(-1.3f, 0.68f, 0), Bale(0.8f, 1).At(-1.3f, 1.26f, 0), Cuboid(1.36f, 0.16f, 0.96f).At(-1.3f, 0.51f, 0).Paint(Toffee),
        Rod(0.028f, new(-1.2f, 1.8f, 0), new(-1.6f, 2.4f, 0)).Paint(Cocoa),
    ]);

    static Block Bale(float width, int plates) => Props.Box(Butter, width, 0.56f, 0.84f, plates).Lined(Honey, Cream)
        .Each(Walls, (bale, side) => bale.Print(side, 0, 0,
            [.. Pictures.Strewn(10, 0.36f, Honey), .. Mirrored(Bar(Toffee, 0.22f, 0, 0.035f, 0.6f))]));
}
