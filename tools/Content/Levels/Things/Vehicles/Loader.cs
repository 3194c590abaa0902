using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Loader
{
    /// <summary>The tractor lifts a bale in its shovel.</summary>
    [Level(237, "front loader", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Tractor.Machine.Varied(Pictures.Cub(Stone, 0.2f), (Leaf, Azure), (Pine, Navy), (Butter, White)).Lined(Butter, Rose),
        .. Pair(side => Rod(0.065f, new(0.14f, 1.14f, side * 0.26f), new(0.8f, 1.4f, side * 0.3f), new(1.44f, 1.44f, side * 0.3f))
            .Paint(Tomato)),
        Pulled(1.1f, new(0.16f, 0), new(0.8f, 0), new(1.1f, 0.44f), new(0, 0.44f)).At(1.42f, 1.12f, 0).Paint(Slate)
            .Cover(new(1, 1, Tomato), Front, Back, 0, 1).Lined(Cream, Sky),
        Props.Box(Butter, 0.74f, 0.56f, 0.84f).At(1.96f, 1.57f, 0)
            .Each(Walls, (bale, side) => bale.Print(side, 0, 0, Row(2, 0.3f, Bar(Toffee, 0, 0, 0.03f, 0.6f)))),
    ]);
}
