using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Well
{
    /// <summary>A well with wishes lying at the bottom.</summary>
    [Level(93, "well", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        .. Grounds.Lawn(1.24f),
        .. Basin,
        .. Pair(side => Cuboid(0.13f, 1.02f, 0.15f).At(side * 0.72f, 0.9f, 0).Paint(Cocoa)),
        Rod(0.07f, new(-0.76f, 1.62f, 0), new(0.9f, 1.62f, 0))
            .Paint(Toffee), Rod(0.04f, new(0.94f, 1.62f, 0), new(0.98f, 1.38f, 0.06f), new(1.18f, 1.34f, 0.08f)).Paint(Slate),
        Rod(0.022f, new(0, 1.6f, 0.06f), new(0, 1.28f, 0.06f)).Paint(Cream),
        Tube(0.16f, 0.3f, 0.22f).At(0, 1, 0.06f).Paint(Honey).PrintAround(3, 0.15f, [Bar(Cocoa, 0, 0, 0.42f, 0.04f)]),
        Slab(1.7f, new(-0.74f, 0), new(0.74f, 0), new(0, 0.72f)).Turn(0, 0, 90).At(0, 1.92f, 0).Paint(Toffee)
            .Cover(new(1, 1, Cream), Flanks).Cover(new(1, 2, Coral), 1, 2).Lined(Butter)
            .Each([1, 2], (roof, side) => roof.Print(side, 0, 0, [.. Tiles.At(0, -0.28f), .. Tiles, .. Tiles.At(0, 0.28f)])),
    ]);

    public static Block[] Basin =>
    [
        Tube(0.76f, 0.76f).Paint(Slate).Cover(new(2, 5, Stone, White)).Lined(Sky).PrintAround(6, 0.2f, Pictures.Bricks(Slate))
            .Flaps(Leaf, 0.42f, Outlines.Egg(0.36f, 0.26f), 60, 200, 320).Hides(Side, 0, 0.38f, Row(2, 0.36f, Finds.Coin(0.15f))),
        Hoop(0.72f, 0.11f).At(0, 0.86f, 0).Paint(Stone), Puck(0.66f, 0.08f).At(0, 0.76f, 0).Paint(Azure),
    ];

    public static MarkRecipe[] Tiles => Pictures.Scales(Peach, 9, 0.095f);
}
