using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Apple
{
    /// <summary>An apple that somebody lives in.</summary>
    [Level(59, "apple", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        Grounds.Dish(Rose, 0.85f),
        .. Fruit,
        Rod(0.09f, new(0.76f, 0.94f, -0.247f), new(1.1f, 0.98f, -0.3f), new(1.24f, 1.24f, -0.24f)).Paint(Rose),
        Ball(0.17f).At(1.25f, 1.22f, -0.22f).Paint(Rose).Print(Side, 0, 0.18f, Faces.Happy(0.06f, 0.03f, Coral), 20),
    ]);

    public static Block[] Fruit =>
    [
        Smooth(new(0.46f, 0), new(0.78f, 0.34f), new(0.92f, 0.86f), new(0.8f, 1.3f), new(0.46f, 1.5f)).Paint(Cream)
            .Cover(new(3, 5, Leaf) { Heights = [1, 1.4f, 1] }).Lined(Cream).Face(Side, 0, 0.82f, Faces.Happy(0.21f, 0.088f, Coral))
            .Print(Side, 0, 1.24f, Pictures.Gleam(0.14f), -25).Disc(Side, Cream, 0, 0.82f, 0.3f, 144)
            .Disc(Side, Vanilla, 0, 0.82f, 0.18f, 144).OnTop()
            .Flaps(Butter, 0.84f, Outlines.Egg(0.36f, 0.28f), 216, 288)
            .Hides(Side, 0, 0.8f, Mirrored(Pictures.Drop(Cocoa, 0.13f).At(0.13f, 0)), 180),
        Puck(0.48f, 0.05f).At(0, 1.5f, 0).Paint(Leaf),
        Bent(0.05f, 0.075f, new(0, 1.52f, 0), new(-0.02f, 1.8f, 0), new(-0.14f, 2, 0)).Paint(Cocoa),
        Trimmings.Blade(Pine, 0.76f, 0.44f).At(0, 1.68f, 0).Turn(0, -58),
    ];
}
