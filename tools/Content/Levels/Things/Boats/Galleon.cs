using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Galleon
{
    [Level(35, "galleon", Scale = 1.25f)]
    public static Thing Plain() => new(
    [
        Grounds.Sea(1.26f).Squash(1.08f, 1, 0.72f),
        .. Hull,
        .. Mast(-0.12f, 1), .. Mast(0.66f, 0.72f),
        Tube(0.14f, 0.16f, 0.19f).At(-0.12f, 2.1f, 0).Paint(Toffee), .. Trimmings.Flag(Tomato, -0.12f, 2.2f, 0),
        Bent(0.05f, 0.025f, new(1.04f, 0.62f, 0), new(1.5f, 0.86f, 0)).Paint(Cocoa),
        Ball(0.1f, 1.3f).At(-0.98f, 1.04f, 0).Paint(Butter),
    ]);

    public static Block[] Hull =>
    [
        Upright(0.62f, new(-0.9f, -0.44f), new(0.4f, -0.44f), new(0.98f, 0), new(0.4f, 0.44f), new(-0.9f, 0.44f)).Taper(1.2f).At(0, 0, 0)
            .Paint(Sand)
            .Cover(new(1, 3, Cocoa) { Inside = [Toffee, Coral] }, 0, 3).Cover(new(1, 1, Cocoa) { Inside = [Toffee, Coral] }, 1, 2, 4)
            .Each([0, 1, 2, 3, 4], (hull, side) => hull.Print(side, 0, 0,
                [Bar(Butter, 0, 0.24f, 1.6f, 0.06f), Bar(Toffee, 0, -0.16f, 1.6f, 0.02f)]))
            .Each([0, 3], (hull, side) => hull
                .Each([-0.36f, 0.36f], (_, x) => hull.Flap(side, Tomato, x, 0.04f, Outlines.Box(0.3f, 0.22f)))
                .Hides(side, 0, -0.04f, Gold)),
        Cuboid(0.62f, 0.42f, 0.96f).At(-0.78f, 0.63f, 0).Paint(Sand)
            .Cover(new(1, 1, Tomato) { Inside = [Butter, Cream] }, Front, Back, Left)
            .Each([Front, Back, Left], (cabin, side) => cabin.Print(side, 0, 0, Row(2, 0.24f, Shape(Butter, Outlines.Door(0.14f, 0.2f))))),
    ];

    /// <summary>With two sails, braced round so that the player sees them.</summary>
    static Block[] Mast(float x, float size) =>
    [
        Rod(0.04f, new(x, 0.6f, 0), new(x, 0.7f + 1.44f * size, 0)).Paint(Cocoa),
        Sail(0.98f * size, 0.66f * size).At(x + 0.04f, 0.86f, 0.05f).Print(Front, 0, 0.33f * size, Pictures.Star(Tomato, 0.18f * size)),
        Sail(0.72f * size, 0.46f * size).At(x + 0.04f, 0.9f + 0.68f * size, 0.05f),
    ];

    static Block Sail(float width, float height) =>
        Pulled(0.06f, new(-width / 2, 0), new(width / 2, 0), new(0.4f * width, height), new(-0.4f * width, height))
            .Turn(0, 0, 42).Paint(Cream).Cover(new(1, 1, Cream), Front).Thin();

    static MarkRecipe[] Gold => [.. Coins(4).At(0, -0.08f), .. Coins(3).At(0, 0.03f), .. Coins(2).At(0, 0.14f)];

    static MarkRecipe[] Coins(int count) => Row(count, 0.17f, Dot(Honey, 0, 0, 0.08f), Dot(Butter, 0, 0, 0.055f));
}
