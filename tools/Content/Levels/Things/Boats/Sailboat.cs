using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Sailboat
{
    /// <summary>A sailboat passing a buoy.</summary>
    [Level(73, "sailboat", Scale = 1.15f)]
    public static Thing Plain() => new(
    [
        Grounds.Sea(1.3f).Squash(1.1f, 1, 0.82f),
        .. Hull,
        .. Rig,
        Tube(0.17f, 0.36f, 0.06f).At(0.86f, 0, 0.74f).Paint(Tomato).PrintAround(3, 0.16f, [Bar(White, 0, 0, 0.3f, 0.09f)]), Ball(0.07f)
            .At(0.86f, 0.34f, 0.74f).Paint(Butter),
    ]);

    public static Block[] Hull =>
    [
        Upright(0.52f, new(-0.9f, -0.4f), new(0.36f, -0.4f), new(1, 0), new(0.36f, 0.4f), new(-0.9f, 0.4f)).Taper(1.2f).At(0, 0, 0)
            .Paint(Sand)
            .Cover(new(1, 2, Navy), 0, 3).Cover(new(1, 1, Navy), 1, 2, 4).Lined(Coral)
            .Each([0, 1, 2, 3, 4], (hull, side) => hull.Print(side, 0, 0.2f, [Bar(White, 0, 0, 1.7f, 0.09f)]))
            .Each([0, 3], (hull, side) => hull.Flap(side, Butter, 0, -0.02f, Outlines.Egg(0.42f, 0.24f))
                .Hides(side, 0, 0, Pictures.Chick(White, 0.16f))),
    ];

    public static Block[] Rig =>
    [
        Rod(0.045f, new(0.1f, 0.5f, 0), new(0.1f, 2.5f, 0)).Paint(Cocoa), .. Trimmings.Flag(Tomato, 0.1f, 2.36f, 0),
        Slab(0.1f, new(-1.14f, 0.76f), new(0.04f, 0.76f), new(0.04f, 2.42f), new(-0.16f, 2.36f), new(-0.8f, 1.56f)).Paint(White)
            .Cover(new(3, 1, White, Sky), Flanks).Thin()
            .Each(Flanks, (sail, side) => sail.Pile(side, side == Front ? -0.4f : 0.4f, 1.3f, 0.36f, Tomato, White, Navy)),
        Slab(0.1f, new(0.17f, 0.72f), new(1.14f, 0.72f), new(0.17f, 2.2f)).Paint(Coral).Cover(new(2, 1, Coral, Butter), Flanks).Thin(),
    ];
}
