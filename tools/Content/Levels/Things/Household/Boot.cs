using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Boot
{
    /// <summary>A boot whose toe points to the right, with a sock looking out.</summary>
    [Level(57, "boot", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        .. Shoe,
        Tube(0.34f, 0.42f).At(-0.46f, 1.82f, 0).Paint(Tomato).Cover(new(1, 4, White))
            .PrintAround(4, 0.21f, [Bar(Tomato, 0, 0, 0.56f, 0.13f)]).Lined(Rose),
    ]);

    public static Block[] Shoe =>
    [
        Upright(0.14f, Outlines.Rounded(2.16f, 1.04f, 0.4f)).At(0.1f, 0.1f, 0).Paint(Cream),
        Cuboid(0.66f, 0.12f, 0.86f).At(-0.54f, -0.01f, 0).Paint(Cocoa), Cuboid(0.8f, 0.12f, 0.86f).At(0.58f, -0.01f, 0).Paint(Cocoa),
        Cuboid(0.86f, 1.4f, 0.8f).At(-0.44f, 0.25f, 0).Paint(Toffee).Cover(new(2, 1, Toffee), Flanks).Lid(Toffee, 4, 1, Left).Lined(Sky)
            .Each(Flanks, (shaft, side) => shaft.Pile(side, 0, 0.24f, 0.32f, Cream, Coral).Hides(side, 0, 0, Pictures.Star(Tomato, 0.24f)))
            .Flap(Left, Cocoa, 0, 0.3f, Outlines.Box(0.36f, 0.3f)),
        Slab(0.8f, new(0, 0), new(1.04f, 0), new(1.04f, 0.3f), new(0.8f, 0.56f), new(0.4f, 0.62f), new(0, 1)).At(0.01f, 0.25f, 0)
            .Paint(Toffee).Cover(new(1, 2, Toffee), Flanks).Thin()
            .Plate(2, Cream, 0, 0, Outlines.Box(0.7f, 0.3f)).Plate(1, Cream, 0, 0, Outlines.Box(0.7f, 0.24f))
            .Each(Flanks, (toe, side) => toe.Flap(side, Cocoa, side == Front ? 0.5f : -0.5f, 0.26f, Outlines.Egg(0.4f, 0.22f))),
        .. from place in new Vector2[] { new(0.32f, 0.98f), new(0.14f, 1.16f), new(0.03f, 1.38f) }
           from side in new[] { -1, 1 }
           select Rod(0.035f, new(place.X + 0.04f, place.Y - 0.07f, side * 0.3f), new(place.X - 0.03f, place.Y + 0.08f, -side * 0.3f))
               .Paint(White),
        .. Pair(side => Rod(0.035f, new(0.02f, 1.56f, 0), new(0.24f, 1.72f, side * 0.3f), new(0.3f, 1.5f, side * 0.42f),
            new(0.04f, 1.54f, 0)).Paint(White)),
        Upright(0.16f, Outlines.Rounded(1.06f, 1, 0.2f)).At(-0.44f, 1.66f, 0).Paint(Cream),
    ];
}
