using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Bakery
{
    /// <summary>A bakery with loaves and cakes, under a giant pretzel.</summary>
    [Level(195, "bakery", Scale = 1.2f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        .. MarketStall.Counter.Varied(Pictures.Cub(Stone, 0.24f), (Toffee, Sky), (Cocoa, Azure), (Leaf, Honey)),
        .. MarketStall.Awning.Varied([], (Leaf, Rose)),
        Props.Tub(Cream, 0.36f, 0.4f, 0.36f, 4).At(0.44f, 0.73f, 0.04f).Lined(Cocoa, Rose)
            .PrintAround(8, 0.33f, Pictures.Drips(Rose)), .. Trimmings.Berry(Tomato, 0.1f).Move(0.44f, 1.12f, 0.04f),
        .. new[] { -16, 0, 16 }.Select(lean => Rod(0.085f, new(0, 0.08f, 0), new(0, 0.8f, 0)).At(-0.48f - 0.008f * lean, 0.73f, 0.1f)
            .Turn(0, lean).Paint(lean == 0 ? Honey : Toffee)),
        Rod(0.1f, new(-0.34f, 2.52f, 0.06f), new(0.12f, 3, 0.08f), new(0.46f, 3.26f, 0), new(0.72f, 2.94f, 0), new(0.46f, 2.56f, 0),
            new(0, 2.46f, 0),
            new(-0.46f, 2.56f, 0), new(-0.72f, 2.94f, 0), new(-0.46f, 3.26f, 0), new(-0.12f, 3, -0.04f), new(0.34f, 2.52f, 0.06f))
                .Paint(Toffee),
        Cuboid(3.04f, 0.1f, 1.16f).At(0.54f, -0.105f, 0).Paint(Stone),
        Props.Tub(Coral, 0.44f, 0.9f, 0.44f, 4).At(1.66f, 0, 0)
            .Face(Side, 0, 0.46f, [Shape(Coal, Outlines.Door(0.34f, 0.4f)), .. Pictures.Flame(0.12f)], 20),
        Dome(0.5f, 0.3f).At(1.66f, 0.91f, 0).Paint(Salmon), Tube(0.1f, 0.5f).At(1.66f, 1.16f, 0)
            .Paint(Slate), .. Trimmings.Steam(1.7f, 1.66f, 0),
    ]);
}
