using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Steamers
{
    /// <summary>A dumpling in the upper of two baskets, in front of the lid.</summary>
    [Level(283, "dumpling", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Basket(Sand), .. Basket(Honey).Swivel(36).Move(0, 0.6f, 0),
        Puck(0.8f, 0.03f).At(0, 1.19f, 0).Paint(Leaf),
        Smooth(new(0.5f, 0), new(0.7f, 0.2f), new(0.68f, 0.52f), new(0.3f, 0.86f)).At(0, 1.23f, 0.08f).Paint(White)
            .Cover(new(1, 3, White)).Lined(Rose, Leaf).Face(Side, 0, 0.38f, Faces.Winking(0.21f, 0.09f)),
        .. Ring(7, angle => Bent(0.09f, 0.05f, new(0, 2.18f, 0.24f), new(0.04f, 2.24f, 0.09f), new(0.08f, 2.38f, 0.08f)).Paint(White)
            .Swivel(angle)).Move(0, 0, 0.08f),
        .. Trimmings.Steam(-0.1f, 2.4f, 0.08f),
        Slab(0.1f, Polygon.Round(0.86f, 20)).At(0.1f, 2.02f, -0.82f).Turn(-10, 0).Paint(Toffee).Cover(new(2, 2, Toffee), Back).Thin()
            .Print(Front, 0, 0, [Dot(Sand, 0, 0, 0.74f), .. Row(5, 0.24f, Bar(Toffee, 0, 0, 0.03f, 1.1f))]),
        .. Pair(side => Bent(0.03f, 0.05f, new(1.16f, 0.02f, side * 0.16f), new(0.88f, 2, side * 0.06f))
            .Paint(Tomato)),
    ]);

    static Block[] Basket(Tint bamboo) =>
    [
        Props.Tub(bamboo, 0.86f, 0.48f, 0.86f, 5).PrintAround(5, 0.24f, [Bar(Toffee, 0, 0, 1.2f, 0.03f)])
            .Flaps(Tomato, 0.24f, Outlines.Box(0.36f, 0.24f), 0).Hides(Side, 0, 0.24f, Pictures.Minnow(Coral, 0.2f)),
        Puck(0.96f, 0.1f).At(0, 0.49f, 0).Paint(Toffee),
    ];
}
