using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class BusStop
{
    /// <summary>A short bus waits at its shelter.</summary>
    [Level(294, "bus stop", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Cuboid(3, 0.1f, 2.2f).At(0, -0.105f, 0).Paint(Slate).Print(Top, 0, -0.98f, Row(5, 0.56f, Bar(White, 0, 0, 0.3f, 0.05f))),
        .. Coach.Move(0.44f, 0, 0.3f),
        .. Shelter.Move(-0.7f, 0, -0.76f),
        Rod(0.04f, new(-1.2f, 0, 0.6f), new(-1.2f, 1.5f, 0.6f)).Paint(Stone),
        Puck(0.34f, 0.08f).Along(Axis.Front).At(-1.2f, 1.8f, 0.56f).Paint(Leaf).Disc(Cap, Butter, 0, 0, 0.28f)
            .Disc(Foot, Butter, 0, 0, 0.28f),
    ]);

    static Block[] Coach =>
    [
        .. Wheels.Axle(-0.56f, 0.52f, 0.24f, White), .. Wheels.Axle(0.56f, 0.52f, 0.24f, White),
        Cuboid(1.8f, 1, 0.88f).At(0, 0.26f, 0).Paint(Azure).Lid(Azure, 2, 3, Flanks).Cover(new(1, 1, Azure), Ends).Lined(Butter, Cream)
            .Each(Flanks, (bus, side) => bus.Print(side, 0, 0.2f,
                    Row(4, 0.4f, [Patch(Glass, 0, 0, 0.32f, 0.36f), .. Pictures.Cub(Toffee, 0.11f).At(0, -0.06f)]))
                .Flap(side, White, 0, -0.24f, Outlines.Box(0.44f, 0.22f)).Hides(side, 0, 0, Row(3, 0.5f, Pictures.Chick(Butter, 0.18f))))
            .Face(Right, 0, 0.06f, [Patch(Glass, 0, 0.08f, 0.6f, 0.34f), .. Faces.Eyes(0.14f, 0.075f)
                .At(0, 0.08f), Bow(Ink, 0, -0.1f, 0.12f)]),
        Upright(0.14f, Outlines.Rounded(1.94f, 1.02f, 0.14f)).Taper(0.9f).At(0, 1.27f, 0).Paint(White),
    ];

    static Block[] Shelter =>
    [
        .. Pair(side => Rod(0.04f, new(side * 0.62f, 0, -0.2f), new(side * 0.62f, 1.74f, -0.2f)).Paint(Cocoa)),
        Props.Board(Glass, 1.16f, 1.1f).At(0, 0.5f, -0.2f).Print(Front, 0, 0.2f, Pictures.Gleam(0.24f)),
        Cuboid(1.1f, 0.08f, 0.34f).At(0, 0.36f, -0.04f).Paint(Toffee),
        Props.Gable(Tomato, Cream, 1.6f, 0.5f, 0.7f).At(0, 1.74f, 0),
    ];
}
