using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class MelonBoat
{
    /// <summary>A slice of melon that has hoisted a sail.</summary>
    [Level(172, "melon boat", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.1f).Squash(1.45f, 1, 0.8f),
        .. Melon.Wedge.Varied(Pictures.Minnow(Azure, 0.3f), (Tomato, Butter), (Salmon, Honey)).Lined(Rose, Cream).Move(0, 0, -0.42f),
        Rod(0.045f, new(0, 1.2f, 0), new(0, 3.1f, 0)).Paint(Cocoa), .. Trimmings.Flag(Pine, 0, 2.96f, 0),
        Slab(0.1f, new(0.06f, 1.4f), new(1.24f, 1.4f), new(0.8f, 2.3f), new(0.06f, 2.96f)).Paint(Rose)
            .Cover(new(3, 1, Tomato, White), Flanks).Thin()
            .Each([1, -1], (sail, way) => sail.Flap(way > 0 ? Front : Back, Leaf, way * 0.5f, 1.76f, Outlines.Egg(0.4f, 0.3f))),
        Slab(0.1f, new(-1.04f, 1.4f), new(-0.06f, 1.4f), new(-0.06f, 2.7f)).Paint(Mint).Cover(new(2, 1, Mint, Leaf), Flanks).Thin(),
    ]);
}
