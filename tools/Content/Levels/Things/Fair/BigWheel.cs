using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class BigWheel
{
    /// <summary>Six cabins, each in a tint of its own, and a booth at its foot.</summary>
    [Level(60, "big wheel", Scale = 1.25f, Shells = 3, Colors = 7)]
    public static Thing Plain() => new(
    [
        Cuboid(2, 0.44f, 1).At(0, 0, -0.1f).Paint(Cream).Cover(new(1, 3, Coral), Flanks).Cover(new(1, 1, Coral), Ends).Lined(Butter, Sky)
            .Each(Flanks, (booth, side) => booth.Flap(side, White, 0, 0, Outlines.Box(0.44f, 0.24f))
                .Hides(side, 0, 0, Row(4, 0.4f, Pictures.Star(Plum, 0.13f)))),
        .. Wheel,
        .. Polygon.Round(Reach, 6).Zip([Rose, Butter, Mint, Lilac, Peach, Sky])
        .SelectMany(each => Cabin(each.Second).Move(each.First.X, Hub + each.First.Y, 0)),
    ]);

    public static Block[] Wheel =>
    [
        .. Pair(side => Rod(0.07f, new(side * 0.7f, 0.46f, -0.5f), new(0, Hub, -0.5f)).Paint(Azure)),
        Hoop(Reach, 0.075f).Turn(90, 0).At(0, Hub, -0.34f).Paint(Coral), Hoop(0.6f, 0.035f).Turn(90, 0).At(0, Hub, -0.34f).Paint(Sky),
        .. Polygon.Round(Reach, 12).Select(end => Rod(0.03f, new(0, Hub, -0.34f), new(end.X, Hub + end.Y, -0.34f)).Paint(White)),
        Puck(0.38f, 0.34f).Along(Axis.Front).At(0, Hub, -0.56f).Paint(Azure).Pile(Cap, 0, 0, 0.33f, Coral, Butter),
    ];

    public const float Hub = 2.3f, Reach = 1.26f;

    /// <summary>It hangs from the height 0.</summary>
    static Block[] Cabin(Tint tint) =>
    [
        Rod(0.035f, new(0, 0, -0.34f), new(0, 0, 0.06f)).Paint(Slate),
        Upright(0.16f, Outlines.Box(0.68f, 0.66f)).Taper(0.3f).At(0, -0.12f, 0.08f).Paint(Coral),
        Cuboid(0.52f, 0.44f, 0.5f).At(0, -0.57f, 0.08f).Paint(tint).Cover(new(1, 1, tint), Front).Lined(White)
            .Print(Front, 0, 0.06f, [Patch(Navy, 0, 0, 0.34f, 0.18f)]).Each(Ends, (cabin, side) => cabin.Disc(side, White, 0, 0, 0.15f)),
    ];
}
