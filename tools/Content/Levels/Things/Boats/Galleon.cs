using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Galleon
{
    /// <summary>A galleon with a high stern, under full sail.</summary>
    [Level(35, "galleon", Scale = 1.2f)]
    public static Thing Plain() => new(
    [
        Grounds.Sea(0.92f).Squash(1.36f, 1, 0.8f),
        .. Hull,
        .. Mast(0.04f, 1), .. Mast(0.7f, 0.72f),
        Tube(0.13f, 0.17f, 0.2f).At(0.04f, 2.14f, 0).Paint(Toffee), .. Trimmings.Flag(Tomato, 0.04f, 2.24f, 0),
        Bent(0.06f, 0.03f, new(1.02f, 0.56f, 0), new(1.5f, 0.84f, 0)).Paint(Cocoa),
        Rod(0.03f, new(-1.02f, 1.3f, 0), new(-1.2f, 1.42f, 0)).Paint(Cocoa), Ball(0.11f, 1.3f).At(-1.2f, 1.36f, 0).Paint(Butter),
    ]);

    static Block[] Hull =>
    [
        Upright(0.6f, new(-0.86f, -0.44f), new(0.4f, -0.44f), new(0.98f, 0), new(0.4f, 0.44f), new(-0.86f, 0.44f)).Taper(1.18f)
            .At(0, 0, 0).Paint(Sand)
            .Cover(new(1, 3, Cocoa), 0, 3).Cover(new(1, 1, Cocoa), 1, 2, 4).Lined(Toffee, Coral)
            .Each([0, 1, 2, 3, 4], (hull, side) => hull.Print(side, 0, 0,
                [Bar(Butter, 0, 0.23f, 1.6f, 0.06f), Bar(Toffee, 0, -0.16f, 1.6f, 0.02f)]))
            .Each([0, 3], (hull, side) => hull
                .Each([-0.36f, 0.36f], (_, x) => hull.Flap(side, Tomato, x, 0.02f, Outlines.Box(0.3f, 0.22f)))
                .Hides(side, 0, -0.04f, Gold)),
        Castle(0.62f, 0.4f, 1).At(-0.74f, 0.61f, 0).Print(Right, 0, -0.04f, [Shape(Cocoa, Outlines.Door(0.24f, 0.3f)),
            Dot(Butter, 0.07f, -0.03f, 0.02f)]),
        Castle(0.4f, 0.34f, 1.08f).At(-0.88f, 1.02f, 0).Cover(new(1, 1, Cocoa), Top),
    ];

    /// <summary>One storey of the stern.</summary>
    static Block Castle(float width, float height, float length) => Cuboid(width, height, length).Paint(Sand)
        .Cover(new(1, 1, Tomato), Front, Back, Left).Lined(Butter, Cream)
        .Each([Front, Back, Left], (cabin, side) => cabin.Print(side, 0, 0, Row(side == Left ? 3 : 2, 0.22f,
            Shape(Butter, Outlines.Door(0.13f, 0.19f)))));

    /// <summary>A mast with two sails, braced round so that the player sees them.</summary>
    static Block[] Mast(float x, float size) =>
    [
        Rod(0.04f, new(x, 0.5f, 0), new(x, 0.72f + 1.48f * size, 0)).Paint(Cocoa),
        Sail(1.1f * size, 0.68f * size).At(x, 0.84f, 0).Each(Flanks, (sail, side) =>
            sail.Print(side, 0, 0.34f * size, Pictures.Star(Tomato, 0.2f * size))),
        Sail(0.84f * size, 0.5f * size).At(x, 0.87f + 0.7f * size, 0),
    ];

    static Block Sail(float width, float height) =>
        Slab(0.1f, new(-width / 2, 0), new(width / 2, 0), new(0.4f * width, height), new(-0.4f * width, height))
            .Turn(0, 0, 42).Paint(Cream).Cover(new(1, 1, Cream), Flanks).Thin();

    public static MarkRecipe[] Gold => [.. Coins(4).At(0, -0.08f), .. Coins(3).At(0, 0.03f), .. Coins(2).At(0, 0.14f)];

    static MarkRecipe[] Coins(int count) => Row(count, 0.17f, Dot(Honey, 0, 0, 0.08f), Dot(Butter, 0, 0, 0.055f));
}
