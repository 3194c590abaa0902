using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Loader
{
    /// <summary>A tractor lifting a heap of earth in its shovel, mole and all.</summary>
    [Level(237, "front loader", Scale = 1.1f, Colors = 6)]
    public static Thing Variant() => new(
    [
        .. Tractor.Machine.Varied(Pictures.Cub(Stone, 0.2f), (Leaf, Azure), (Pine, Navy), (Butter, White)).Lined(Butter, Rose),
        .. Pair(side => Rod(0.08f, new(0.14f, 1.14f, side * 0.26f), new(0.5f, 1.9f, side * 0.3f), new(0.9f, 2.1f, side * 0.3f))
            .Paint(Slate)),
        .. Shovel.Move(0.76f, 1.86f, 0),
    ]);

    static Block[] Shovel =>
    [
        Slab(1.2f, new(0.2f, 0), new(0.9f, 0), new(1.26f, 0.56f), new(0, 0.56f)).Paint(Honey)
            .Cover(new(1, 1, Honey), Front, Back, 0, 1).Lined(Cream, Sky),
        .. Enumerable.Range(-2, 5).Select(i => Tube(0.09f, 0.26f, 0.02f).At(1.2f, 0.6f, 0.25f * i).Turn(0, -55).Paint(Stone)),
        Smooth(new(0.5f, 0), new(0.42f, 0.26f), new(0.24f, 0.42f)).At(0.6f, 0.57f, 0).Paint(Cocoa).Cover(new(1, 3, Cocoa)).Thin(),
        Props.Tot(Stone, 0.24f, 28).At(0.6f, 0.97f, 0),
    ];
}
