using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class FlyingTown
{
    /// <summary>A smiling airship that carries a rock with a small town on it.</summary>
    [Level(300, "flying town", Scale = 1.25f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(Parts.Swivel(-22));

    static Block[] Parts =>
    [
        .. Balloon.Move(0, 2.26f, 0),
        .. Four((x, z) => Rod(0.028f, new(x * 1.08f, -0.04f, z * 0.58f), new(x * 0.5f, 1.84f, z * 0.6f)).Paint(Cocoa)),
        Puck(1, 0.12f).Squash(1.36f, 1, 0.94f).At(0, -0.12f, 0).Paint(Leaf),
        Upright(0.54f, Outlines.Box(1.04f, 0.64f)).Taper(1.9f).At(0, -0.67f, 0).Paint(Toffee).Lid(Toffee, 1, 1, 0, 1, 2, 3)
            .Lined(Plum).Shallow().Each([0, 2], (rock, side) => rock.Hides(side, 0, -0.14f, Finds.Gem(Sky, 0.14f)))
            .Print(Foot, 0, 0, Pictures.Heart(Tomato, 0.16f)),
        .. House(Butter, Azure, 0.48f, Left).Move(-0.74f, 0, 0),
        .. House(Rose, Teal, 0.4f, Right).Move(0.74f, 0, 0),
        .. Tower,
    ];

    /// <summary>The balloon, drawn around its own axis. The ropes hang from the belts between its three pieces.</summary>
    static Block[] Balloon =>
    [
        Smooth(new(0.22f, 0), new(0.54f, 0.4f), new(0.74f, 0.9f)).Along(Axis.Right).At(-1.45f, 0, 0).Paint(Honey)
            .Cover(new(1, 3, Honey)).Thin(),
        Tube(0.74f, 0.9f).Along(Axis.Right).At(-0.45f, 0, 0).Paint(Butter).Cover(new(1, 3, Butter)).Lined(Rose, Sky)
            .Each([-90, 90], (hull, side) => hull.Flap(Side, Navy, 0, 0.45f, Outlines.Egg(0.42f, 0.42f), side)
                .Showing(Pictures.Star(Butter, 0.1f))),
        Dome(0.74f, 0.66f).Along(Axis.Right).At(0.55f, 0, 0).Paint(Honey).Tip(Honey, 0.9f).Thin()
            .Face(Cap, 0, 0, [.. Faces.Eyes(0.2f, 0.088f), Bow(Ink, 0, -0.04f, 0.08f), .. Faces.Cheeks(0.29f, 0.1f)]),
        .. new[] { -0.55f, 0.45f }.Select(x => Tube(0.81f, 0.1f).Along(Axis.Right).At(x, 0, 0).Paint(Navy)),
        .. new[] { 0, 120, 240 }.Select(angle => Slab(0.12f, new(-0.12f, 0.2f), new(0.6f, 0.66f), new(0, 0.82f), new(-0.32f, 0.82f))
            .At(-1.3f, 0, 0).Turn(angle, 0).Paint(Navy)),
    ];

    static Block[] House(Tint wall, Tint tiles, float height, int end) =>
    [
        Cuboid(0.76f, height, 0.8f).At(0, 0.012f, 0).Paint(wall).Cover(new(1, 1, wall), Walls).Lined(Cream, Mint)
            .Each([Front, Back, end], (house, side) => house.Face(side, 0, 0, Window)),
        Slab(0.8f, new(-0.46f, 0), new(0.46f, 0), new(0, 0.26f)).Turn(0, 0, 90).At(0, height + 0.02f, 0).Paint(tiles)
            .Cover(new(1, 1, tiles), 1, 2).Thin(),
    ];

    static Block[] Tower =>
    [
        Cuboid(0.72f, 0.62f, 0.88f).At(0, 0.012f, 0).Paint(Sky).Lid(Sky, 1, 1, Flanks).Lined(Cream).Shallow()
            .Each(Flanks, (tower, side) => tower.Flap(side, Cocoa, 0, -0.04f, Outlines.Door(0.34f, 0.42f))),
        Cuboid(0.72f, 0.54f, 0.72f).At(0, 0.636f, 0).Paint(White).Cover(new(1, 1, White), Walls).Lined(Cream, Mint)
            .Each(Flanks, (tower, side) => tower.Face(side, 0, 0, Dial)),
        Upright(0.32f, Outlines.Box(0.88f, 0.88f)).Taper(0.08f).At(0, 1.19f, 0).Paint(Coral),
    ];

    static MarkRecipe[] Window => [Bar(White, 0, 0, 0.31f, 0.31f), Bar(Navy, 0, 0, 0.26f, 0.26f), .. Pictures.Bars(White, 0.13f)];

    static MarkRecipe[] Dial =>
        [Shape(Butter, Polygon.Round(0.2f, 10)), Bar(Ink, 0, 0.06f, 0.028f, 0.15f), Bar(Ink, 0.04f, 0, 0.1f, 0.028f)];
}
