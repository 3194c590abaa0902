using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Tram
{
    [Level(65, "tram", Scale = 1.15f, Shells = 3)]
    public static Thing Plain() => new([.. Grounds.Rails(2.6f, 0.4f), .. Chassis, .. Car, .. Deck, .. Roof]);

    public static Block[] Chassis =>
    [
        .. Wheels.Axle(-0.56f, 0.3f, 0.2f, Stone), .. Wheels.Axle(0.56f, 0.3f, 0.2f, Stone),
        Cuboid(1.7f, 0.2f, 0.5f).At(0, 0.2f, 0).Paint(Slate),
    ];

    public static Block[] Car =>
    [
        Cuboid(2.1f, 0.56f, 0.96f).At(0, 0.41f, 0).Paint(Tomato).Cover(new(1, 2, Tomato), Flanks).Cover(new(1, 1, Tomato), Ends)
            .Lined(Cream, Sky)
            .Each(Flanks, (car, side) => car.Flap(side, White, 0, 0, Outlines.Egg(0.5f, 0.28f)))
            .Each(Ends, (car, side) => car.Disc(side, Butter, 0, 0, 0.19f)),
    ];

    public static Block[] Deck =>
    [
        Cuboid(2.1f, 0.68f, 0.96f).At(0, 0.99f, 0).Paint(Butter).Lid(Butter, 1, 3, Flanks).Cover(new(1, 1, Butter), Ends).Lined(White, Mint)
            .Each(Flanks, (car, side) => car.Print(side, 0, 0,
                Row(4, 0.48f, [Patch(Sky, 0, 0, 0.38f, 0.46f), .. Pictures.Cub(Toffee, 0.13f).At(0, -0.08f)]))
                .Hides(side, 0, 0, Row(3, 0.46f, Pictures.Cub(Cocoa, 0.18f))))
            .Each(Ends, (car, side) => car.Print(side, 0, 0, Pictures.Pane(0.68f, 0.46f))),
    ];

    public static Block[] Roof =>
    [
        Upright(0.2f, Outlines.Rounded(2.4f, 1.2f, 0.2f)).Taper(0.8f).At(0, 1.69f, 0).Paint(Cream),
        .. Pair(side => Rod(0.03f, new(0, 1.88f, 0), new(side * 0.34f, 2.16f, 0)).Paint(Slate)),
        .. Pair(side => Rod(0.03f, new(side * 0.34f, 2.16f, 0), new(0, 2.44f, 0)).Paint(Slate)),
        Rod(0.04f, new(0, 2.44f, -0.4f), new(0, 2.44f, 0.4f)).Paint(Tomato),
        Puck(0.17f, 0.08f).Along(Axis.Right).At(0.82f, 2.02f, 0).Paint(Navy).Print(Cap, 0, 0, Pictures.Star(Butter, 0.11f)),
    ];
}
