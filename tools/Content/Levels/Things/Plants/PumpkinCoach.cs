using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class PumpkinCoach
{
    /// <summary>A coach on four golden wheels, until midnight.</summary>
    [Level(144, "pumpkin coach", Scale = 1.1f, Colors = 6)]
    public static Thing Variant() => new(
    [
        Smooth(new(0.62f, 0), new(0.9f, 0.32f), new(0.94f, 0.7f), new(0.8f, 1.06f), new(0.5f, 1.24f)).At(0, 0.7f, 0).Paint(Honey)
            .Cover(new(2, 6, Honey) { IsPillared = true, Heights = [3, 1] }).Lined(Lilac, Rose)
            .PrintAround(12, 0.64f, [Bar(Coral, 0, 0, 0.02f, 1.3f)], 15)
            .Each([0, 180], (coach, side) => coach.Plate(Side, Plum, 0, 0.58f, Outlines.Door(0.56f, 0.76f), side)
                .Showing([Shape(Sky, Outlines.Door(0.36f, 0.3f))])
                .Hides(Side, 0, 0.6f, Pictures.Crown(0.24f), side))
            .Flaps(Sky, 0.7f, Outlines.Egg(0.36f, 0.36f), 60, 300),
        .. Hats.Coronet(0.28f).Move(0, 1.94f, 0),
        Cuboid(2.3f, 0.1f, 0.9f).At(0.1f, 0.59f, 0).Paint(Pine),
        .. Axle(-0.98f), .. Axle(1.12f),
        .. Pair(end => Bent(0.06f, 0.035f, new(end * 1.1f, 0.66f, 0), new(end * 1.6f, 0.9f, 0), new(end * 1.66f, 1.4f, 0),
            new(end * 1.38f, 1.5f, 0), new(end * 1.36f, 1.26f, 0)).Paint(Pine)),
        Trimmings.Blade(Leaf, 0.6f, 0.38f).At(-0.36f, 1.96f, 0).Turn(0, 56),
    ]);

    static Block[] Axle(float x) =>
    [
        Rod(0.05f, new(x, 0.56f, -0.8f), new(x, 0.56f, 0.8f)).Paint(Cocoa),
        .. Pair(side => Puck(0.5f, 0.1f).Along(Axis.Front).At(x, 0.5f, side * 0.82f - 0.05f).Paint(Butter)
            .Disc(side > 0 ? Cap : Foot, White, 0, 0, 0.4f)
            .Showing(Polygon.Round(0.4f, 10).Select(end => Stroke(Honey, 0.018f, Vector2.Zero, end)))),
    ];
}
