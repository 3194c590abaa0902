using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Windmill
{
    [Level(10, "windmill")]
    public static Thing Plain() => new([.. Grounds.Lawn(1.04f), .. Tower, .. Hood, .. Sails]);

    public static Block[] Tower =>
    [
        Tube(0.66f, 1.26f, 0.46f).At(0, 0, 0).Paint(Cream).Cover(new(2, 5, Cream) { Inside = [Peach] })
            .Plate(Side, Cocoa, 0, 0.26f, Outlines.Door(0.32f, 0.46f)).PrintAround(5, 0.2f, Pictures.Bricks(Sand), 72)
            .Each([80, 180, 280], (tower, side) => tower.Flap(Side, Sky, 0, 0.72f, Outlines.Box(0.32f, 0.28f), side)
                .Showing(Pictures.Bars(White, 0.16f)))
            .Hides(Side, 0, 0.4f, Pictures.Cub(Stone, 0.2f)),
    ];

    public static Block[] Hood =>
    [
        Dome(0.56f, 0.56f).At(0, 1.27f, 0).Paint(Azure).Cover(new(1, 4, Azure) { Inside = [Butter] }).Tip(Azure, 0.26f),
    ];

    public static Block[] Sails =>
    [
        .. new[] { 45, 135, 225, 315 }.Select(Sail),
        Tube(0.09f, 0.44f).Along(Axis.Front).At(0, 1.4f, 0.4f).Paint(Cocoa),
        Puck(0.17f, 0.12f).Along(Axis.Front).At(0, 1.4f, 0.74f).Paint(Cocoa).Disc(Cap, Tomato, 0, 0, 0.12f),
    ];

    static Block Sail(int angle) => Slab(0.05f, new(-0.09f, 0.16f), new(0.13f, 0.16f), new(0.28f, 1.02f), new(-0.14f, 1.02f))
        .Turn(0, -angle).At(0, 1.4f, 0.78f).Paint(Cocoa).Cover(new(1, 1, White), Front).Thin()
        .Print(Front, 0, 0, [Bar(Azure, -0.03f, 0.6f, 0.03f, 0.9f),
            .. new[] { 0.4f, 0.6f, 0.8f }.Select(y => Bar(Azure, 0, y, 0.6f, 0.03f))]);
}
