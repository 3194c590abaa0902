using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TwinTreehouse
{
    /// <summary>Two huts in two trees, with a bridge between them.</summary>
    [Level(130, "tree village", Scale = 1.2f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1).Squash(2, 1, 0.9f),
        .. Treehouse.Trunk.Concat(Treehouse.Hut).ToArray()
        .Varied(Pictures.Cub(Toffee, 0.2f), (Butter, Sky), (Honey, Azure), (Coral, Navy), (Sky, Butter)).Move(-1, 0, 0),
        Tube(0.26f, 1.2f, 0.2f).At(1.3f, 0, 0).Paint(Cocoa), Puck(0.66f, 0.09f).At(1.3f, 1.2f, 0).Paint(Toffee),
        Props.Tub(Rose, 0.44f, 0.66f, 0.44f, 4).At(1.3f, 1.3f, 0).Flap(Side, Teal, 0, 0.3f, Outlines.Door(0.34f, 0.44f)),
        Treehouse.Crown(0.72f, 0.9f, 4).Dye((Leaf, Pine), (Pine, Leaf)).At(1.3f, 1.98f, 0)
            .PrintAround(6, 0.56f, Finds.Foliage(Butter, 0.09f)),
        Treehouse.Crown(0.7f, 0.9f, 4).Thin().At(-1.3f, 2.1f, -0.74f),
        Bent(0.12f, 0.1f, new(-1.6f, 0.8f, -0.6f), new(-1.66f, 1.5f, -0.9f), new(-1.3f, 2.06f, -0.86f)).Paint(Cocoa),
        .. Enumerable.Range(0, 5).Select(i => Cuboid(0.19f, 0.11f, 0.44f).At(-0.12f + 0.18f * i, 0.74f + 0.022f * i * i + 0.02f * i, 0.1f)
            .Turn(0, 9 * i).Paint(i % 2 == 0 ? Butter : Tomato)),
        Rod(0.022f, new(-0.26f, 0.78f, 0.36f), new(-0.2f, 1.16f, 0.36f), new(0.3f, 1.2f, 0.36f), new(0.72f, 1.56f, 0.36f),
            new(0.8f, 1.26f, 0.36f)).Paint(Cream),
    ]);
}
