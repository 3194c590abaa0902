using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TownHall
{
    /// <summary>A town hall with pillars and two wings, and with the clock on top.</summary>
    [Level(175, "town hall", Scale = 1.1f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Cuboid(3.3f, 0.12f, 1.9f).At(0, -0.125f, 0.2f).Paint(Stone),
        Props.Box(Salmon, 2.9f, 1.2f, 1.1f, 3).Cover(new(1, 3, Salmon), Flanks).Lined(Cream, Butter)
            .Each(Flanks, (hall, side) => hall.Print(side, 0, 0.3f, Row(7, 0.4f, Shape(Navy, Outlines.Door(0.18f, 0.3f))))
                .Flap(side, Cocoa, 0, -0.28f, Outlines.Door(0.42f, 0.54f))
                .Each([-1f, 1f], (_, x) => hall.Hang(side, Cocoa, x, 0.06f, Hangings.Flag(Pictures.Star(Butter, 0.1f))))
                .Hides(side, 0, 0, Pictures.Crown(0.3f))),
        .. Pair(side => Tube(0.08f, 0.74f).At(side * 0.46f, 0, 0.98f).Paint(White)),
        Slab(0.3f, new(-0.64f, 0), new(0.64f, 0), new(0, 0.34f)).At(0, 0.74f, 1).Paint(White),
        Cuboid(3.1f, 0.08f, 1.3f).At(0, 1.21f, 0).Paint(White),
        .. Pair(side => Upright(0.44f, Outlines.Box(0.8f, 1.24f)).Taper(0.5f).At(side * 1.16f, 1.3f, 0).Paint(Slate)
            .Cover(new(1, 1, Slate), 0, 2, 2 - side).Thin()),
        .. ClockTower.Belfry.Varied([], (Sand, Cream), (Teal, Navy), (Cream, Rose)),
    ]);
}
