using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TowerDragon
{
    /// <summary>A dragon guarding a tower, with its tail hanging down the wall.</summary>
    [Level(140, "tower dragon", Scale = 1.25f, Shells = 3, Colors = 6)]
    public static Thing Variant() => new(
    [
        Props.Tub(Stone, 0.9f, 0.76f, 0.84f, 7).At(0, -1.56f, 0).Cover(new(2, 7, Stone)).Thin()
            .PrintAround(7, 0.2f, Pictures.Bricks(Slate), 51)
            .Flap(Side, Cocoa, 0, 0.32f, Outlines.Door(0.42f, 0.56f), 10),
        Props.Tub(Stone, 0.78f, 0.59f, 0.76f, 6).At(0, -0.79f, 0).Lined(Sky, Sand).PrintAround(6, 0.3f, Pictures.Bricks(White))
            .Flaps(Butter, 0.28f, Outlines.Door(0.34f, 0.36f), 60, 180, 300).Hides(Side, 0, 0.3f, Pictures.Crown(0.2f)),
        Tube(0.84f, 0.2f, 1.08f).At(0, -0.19f, 0).Paint(Stone),
        .. Ring(8, angle => Cuboid(0.36f, 0.16f, 0.14f).Around(angle + 22, 1.02f, 0).Paint(Stone)),
        .. Dragon.Body.Concat(Dragon.Head).Concat(Dragon.Wings).ToArray()
            .Varied(Finds.Coin(0.2f), (Plum, Leaf), (Lilac, Mint), (Mint, Coral), (Teal, Tomato)).Swivel(14),
        Bent(0.15f, 0.07f, new(0.2f, 0.16f, -0.5f), new(0.8f, 0.42f, -0.6f), new(1.3f, 0.1f, -0.4f), new(1.3f, -0.7f, -0.2f)).Paint(Leaf),
        Trimmings.Blade(Coral, 0.42f, 0.34f).At(1.3f, -0.66f, -0.2f).Turn(0, 190),
    ]);
}
