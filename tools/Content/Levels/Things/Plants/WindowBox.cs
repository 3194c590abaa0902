using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class WindowBox
{
    /// <summary>Three sunflowers looking out of a window box, in front of the panes.</summary>
    [Level(291, "window box", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Cuboid(1.7f, 2.3f, 0.14f).At(0, 0, -0.44f).Paint(White).Cover(new(3, 2, Peach), Back).Thin()
            .Each([-0.77f, 0, 0.77f], (wall, y) => wall.Print(Back, 0, y, Row(2, 0.84f, Pictures.Bricks(Coral).At(0, 0, 1.8f))))
            .Print(Front, 0, 0.34f, [.. Pictures.Pane(1.44f, 1.4f), Bar(White, 0, 0, 0.07f, 1.4f), Bar(White, 0, 0.2f, 1.44f, 0.07f)]),
        .. Pair(side => Props.Board(Azure, 0.56f, 1.5f).At(side * 1.14f, 0.76f, -0.44f)
            .Flap(Front, Sky, 0, 0.24f, Outlines.Box(0.42f, 0.56f)).Showing(Pictures.Heart(White, 0.085f))),
        Props.Gable(Coral, Coral, 2.1f, 0.56f, 0.36f).At(0, 2.31f, -0.36f),
        Cuboid(2.1f, 0.68f, 0.72f).At(0, 0, 0).Paint(Cocoa).Lid(Coral, 2, 4, Front).Cover(new(1, 1, Coral), Ends)
            .Cover(new(1, 3, Coral), Bottom)
            .Lined(Cream, Mint).Print(Front, 0, 0, Row(4, 0.44f, Pictures.Heart(White, 0.1f))).Hides(Front, 0, 0, Finds.Worm(0.26f)),
        .. Flower(-0.7f, 1.2f, 0.2f), .. Flower(0, 1.82f, 0.04f), .. Flower(0.7f, 1.2f, 0.2f),
    ]);

    static Block[] Flower(float x, float y, float z) =>
    [
        Rod(0.04f, new(0.8f * x, 0.66f, z - 0.06f), new(x, y, z - 0.04f)).Paint(Pine),
        Trimmings.Blade(Leaf, 0.4f, 0.22f).At(0.8f * x, 0.68f, z).Turn(0, x < 0 ? 65 : -65),
        Puck(0.24f, 0.12f).Along(Axis.Front).At(x, y, z).Paint(Toffee).Print(Cap, 0, 0.02f, Faces.Happy(0.09f, 0.045f)),
        .. Enumerable.Range(0, 10).Select(i => Trimmings.Blade(i % 2 == 0 ? Butter : Honey, 0.32f, 0.19f).At(0, 0.16f, 0).Lean(36 * i))
            .Move(x, y, z + 0.04f),
    ];
}
