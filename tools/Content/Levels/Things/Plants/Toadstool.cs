using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Toadstool
{
    /// <summary>A toadstool that somebody lives in.</summary>
    [Level(19, "toadstool")]
    public static Thing Plain() => new(
    [
        .. Grounds.Lawn(1),
        .. Stem,
        .. Hat,
        Tube(0.04f, 0.16f).At(0.84f, -0.02f, 0.16f).Paint(Cream), Dome(0.13f, 0.12f).At(0.84f, 0.13f, 0.16f).Paint(Tomato),
    ]);

    public static Block[] Stem =>
    [
        Smooth(new(0.52f, 0), new(0.58f, 0.3f), new(0.46f, 0.96f)).At(0, 0, 0).Paint(Cream).Cover(new(1, 5, Cream) { Inside = [Peach] })
            .Plate(Side, Teal, 0, 0.28f, Outlines.Door(0.34f, 0.5f)).Showing(Row(3, 0.1f, Bar(Pine, 0, -0.02f, 0.014f, 0.3f)))
            .Each([68, 180, 292], (stem, side) => stem.Flap(Side, Sky, 0, 0.44f, Outlines.Egg(0.33f, 0.33f), side)
                .Showing(Pictures.Bars(White, 0.17f)))
            .Hides(Side, 0, 0.44f, [.. Pictures.Cub(Stone, 0.17f), Patch(Azure, 0, -0.2f, 0.44f, 0.2f)]),
    ];

    public static Block[] Hat =>
    [
        Revolved(new(0.4f, 0), new(0.86f, 0.02f), new(0.92f, 0.1f)).At(0, 0.96f, 0).Paint(Cream),
        Smooth(new(0.9f, 0), new(0.84f, 0.28f), new(0.6f, 0.58f), new(0.28f, 0.73f), new(0, 0.76f)).At(0, 1.065f, 0)
            .Paint(Tomato).Cover(new(1, 6, Tomato) { Inside = [Butter] }).Tip(Tomato, 0.56f)
            .PrintAround(3, 0.22f, [Dot(White, 0, 0, 0.17f)]).PrintAround(3, 0.34f, [Dot(White, 0, 0, 0.12f)], 60)
            .Print(Cap, 0, 0, Polygon.Round(0.34f, 4, turn: 0.5f).Select(place => Dot(White, place.X, place.Y, 0.11f))),
    ];
}
