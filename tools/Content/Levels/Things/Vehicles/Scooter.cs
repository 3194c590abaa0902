using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Scooter
{
    /// <summary>A scooter delivering a pizza.</summary>
    [Level(64, "scooter", Scale = 1.15f, Shells = 3)]
    public static Thing Plain() => new(
    [
        .. Machine,
        Cuboid(0.72f, 0.64f, 0.72f).At(-0.86f, 1.12f, 0).Paint(Cream).Lid(Coral, 1, 1, Walls).Lid(Coral, 2, 2, Top).Lined(Cream).Shallow()
            .Each(Flanks, (box, side) => box.Print(side, 0, 0, Slice).Hides(side, 0, 0, Slice)),
    ]);

    /// <summary>The scooter itself. There is room for a load behind its saddle, at height 1.12.</summary>
    public static Block[] Machine =>
    [
        .. new[] { -0.62f, 0.92f }.Select(x => Puck(0.32f, 0.24f).Along(Axis.Front).At(x, 0.32f, -0.12f).Paint(Coal)
            .Disc(Cap, Cream, 0, 0, 0.22f).Disc(Foot, Cream, 0, 0, 0.22f)),
        Slab(0.7f, new(-0.97f, 0), new(0, 0), new(-0.04f, 0.56f), new(-1.2f, 0.56f), new(-1.24f, 0.28f)).At(0, 0.54f, 0).Paint(Mint)
            .Lid(Mint, 1, 1, [.. Flanks, 1, 3, 4]).Lined(Butter).Print(3, 0, 0, [Patch(Tomato, 0, 0, 0.26f, 0.12f)])
            .Each(Flanks, (body, side) => body.Flap(side, Cream, side == Front ? -0.6f : 0.6f, 0.28f, Outlines.Egg(0.52f, 0.3f))),
        Rod(0.16f, new(-0.3f, 1.18f, 0), new(-0.1f, 1.18f, 0)).Paint(Cocoa),
        Cuboid(0.86f, 0.1f, 0.62f).At(0.16f, 0.4f, 0).Paint(Teal).Cover(new(1, 1, Teal), Top).Thin(),
        Cuboid(0.3f, 0.1f, 0.5f).At(-0.16f, 0.46f, 0).Paint(Teal),
        Slab(0.72f, new(0.42f, 0.5f), new(0.62f, 0.5f), new(0.8f, 0.82f), new(0.66f, 1.5f), new(0.5f, 1.5f)).Paint(Mint)
            .Cover(new(1, 1, Mint), 2, 4).Thin()
            .Flap(2, Coral, 0, 0, Outlines.Egg(0.36f, 0.24f)),
        Dome(0.3f, 0.22f).Squash(1.2f, 1, 0.7f).At(0.98f, 0.58f, 0).Paint(Teal),
        Rod(0.06f, new(0.58f, 1.46f, 0), new(0.56f, 1.72f, 0)).Paint(Stone),
        Rod(0.055f, new(0.48f, 1.76f, -0.52f), new(0.56f, 1.72f, 0), new(0.48f, 1.76f, 0.52f)).Paint(Cocoa),
        Puck(0.24f, 0.26f).Along(Axis.Right).At(0.54f, 1.78f, 0).Paint(Mint).Disc(Cap, Butter, 0, 0, 0.2f),
    ];

    static MarkRecipe[] Slice =>
    [
        Shape(Butter, new(0, -0.22f), new(0.18f, 0.15f), new(-0.18f, 0.15f)), Stroke(Toffee, 0.04f, new(-0.17f, 0.16f), new(0.17f, 0.16f)),
        Dot(Tomato, -0.04f, 0.05f, 0.035f), Dot(Tomato, 0.02f, -0.06f, 0.03f),
    ];
}
