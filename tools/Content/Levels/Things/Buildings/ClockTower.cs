using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class ClockTower
{
    [Level(75, "clock tower", Scale = 1.15f, Shells = 3)]
    public static Thing Plain() => new([.. Grounds.Lawn(1.14f), .. Shaft, .. Belfry]);

    public static Block[] Shaft =>
    [
        Cuboid(1, 1.2f, 1).At(0, 0, 0).Paint(Sand).Cover(new(2, 1, Sand), Flanks).Cover(new(1, 1, Sand), Ends).Lined(Peach, Cream)
            .Each(Flanks, (shaft, side) => shaft.Flap(side, Teal, 0, -0.28f, Outlines.Door(0.4f, 0.54f)).Print(side, 0, 0.32f, Windows))
            .Each(Ends, (shaft, side) => shaft.Print(side, 0, 0.32f, Windows).Print(side, 0, -0.3f, Pictures.Bricks(Toffee))
                .Hides(side, 0, 0, Finds.Cog(Honey, 0.26f))),
    ];

    public static Block[] Belfry =>
    [
        Cuboid(1.44f, 0.08f, 1.44f).At(0, 1.21f, 0).Paint(Cream),
        Cuboid(1.24f, 1.16f, 1.24f).At(0, 1.3f, 0).Paint(Sand).Cover(new(1, 1, Sand), Walls).Lined(Mint, Cream)
            .Each(Walls, (room, side) => room.Face(side, 0, 0, [Dot(Teal, 0, 0, 0.46f), Dot(White, 0, 0, 0.42f), .. Dial])),
        Upright(0.9f, Outlines.Box(1.56f, 1.56f)).Taper(0.06f).At(0, 2.48f, 0).Paint(Teal).Cover(new(1, 1, Teal), 0, 1, 2, 3).Thin(),
        Ball(0.1f).At(0, 3.36f, 0).Paint(Butter), .. Trimmings.Flag(Tomato, 0, 3.52f, 0),
    ];

    static MarkRecipe[] Windows => Row(2, 0.3f, Shape(Navy, Outlines.Door(0.16f, 0.3f)));

    static MarkRecipe[] Dial =>
    [
        .. Polygon.Round(1, 12).Select(way => Stroke(Teal, 0.016f, 0.31f * way, 0.37f * way)),
        Stroke(Ink, 0.024f, new(-0.15f, 0.1f), new(0, 0), new(0.14f, 0.23f)),
    ];
}
