using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Castle
{
    [Level(12, "castle", Scale = 1.1f, Shells = 3, Colors = 6)]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Leaf, 1.5f).Squash(1, 1, 0.75f),
        .. Gatehouse,
        .. Keep,
        .. Towers,
        .. Pair(side => Trimmings.Blade(Pine, 0.6f, 0.36f, 1).At(side * 0.86f, -0.02f, -0.58f)),
    ]);

    public static Block[] Gatehouse =>
    [
        Cuboid(1.06f, 0.76f, 1).At(0, 0, 0).Paint(Stone).Cover(new(1, 1, Stone) { Inside = [Lilac, Peach] }, Front, Back)
            .Flap(Front, Cocoa, 0, -0.06f, Outlines.Door(0.42f, 0.52f)).Showing(Row(3, 0.12f, Bar(Toffee, 0, 0, 0.016f, 0.52f)))
            .Flap(Back, Coral, 0, 0, Outlines.Box(0.36f, 0.4f)).Showing(Pictures.Star(Butter, 0.07f))
            .Each([Front, Back], (wall, side) => wall.Hides(side, 0, 0, Pictures.Crown(0.26f))),
        .. from z in new[] { -0.47f, 0.47f }
           from x in new[] { -0.42f, -0.14f, 0.14f, 0.42f }
           select Cuboid(0.17f, 0.15f, 0.1f).At(x, 0.76f, z).Paint(Stone),
    ];

    public static Block[] Keep =>
    [
        Cuboid(0.72f, 0.96f, 0.62f).At(0, 0.76f, 0).Paint(White).Cover(new(1, 1, White) { Inside = [Butter, Sky] }, Front, Back)
            .Each([Front, Back], (keep, side) => keep.Hang(side, Cocoa, 0, 0.32f, Hangings.Flag(Pictures.Crown(0.1f)))),
        Upright(0.62f, Outlines.Box(1, 0.9f)).Taper(0.06f).At(0, 1.74f, 0).Paint(Coral).Cover(new(1, 1, Coral), 0, 1, 2, 3).Thin(),
        .. Trimmings.Flag(Butter, 0, 2.34f, 0),
    ];

    public static Block[] Towers =>
    [
        .. Pair(side => Tube(0.34f, 1.16f).At(side * 1.02f, 0, 0.1f).Paint(Stone).Cover(new(1, 4, Stone) { Inside = [White, Lilac] })
            .PrintAround(4, 0.88f, [Shape(Navy, Outlines.Door(0.13f, 0.24f))]).PrintAround(4, 0.3f, Pictures.Bricks(White))),
        .. Pair(side => Hats.Spire(Coral, 0.46f, 0.62f).At(side * 1.02f, 1.17f, 0.1f)),
    ];
}
