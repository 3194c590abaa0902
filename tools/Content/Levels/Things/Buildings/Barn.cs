using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Barn
{
    /// <summary>A barn with a cow standing behind its doors.</summary>
    [Level(85, "barn", Scale = 1.15f, Shells = 3)]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Leaf, 1.2f).Squash(1.36f, 1, 0.95f).Move(0.2f, 0, 0),
        .. House,
        Tube(0.36f, 1.56f).At(1.2f, 0, -0.1f).Paint(Stone).Cover(new(2, 3, Stone, White)).Thin(),
        Dome(0.44f, 0.4f).At(1.2f, 1.57f, -0.1f).Paint(Azure),
        Puck(0.2f, 0.3f).Along(Axis.Front).At(0.86f, 0.2f, 0.54f).Paint(Butter).Print(Cap, 0, 0, Finds.Spiral(Honey, 0.14f, 0.012f)),
    ]);

    public static Block[] House =>
    [
        Cuboid(1.44f, 0.9f, 1.2f).At(-0.24f, 0, 0).Paint(Coral).Lid(Coral, 2, 3, Flanks).Cover(new(1, 2, Coral), Left).Lined(Butter, Cream)
            .Each(Flanks, (walls, side) => walls.Each([-0.23f, 0.23f],
                (wall, x) => wall.Flap(side, Tomato, x, -0.04f, Outlines.Box(0.42f, 0.66f)).Showing(Brace))
                .Hides(side, 0, 0, Calf)),
        Slab(1.2f, new(-0.86f, 0), new(0.86f, 0), new(0.6f, 0.56f), new(0, 0.86f), new(-0.6f, 0.56f)).At(-0.24f, 0.92f, 0).Paint(Coral)
            .Cover(new(1, 1, Coral), Flanks).Cover(new(1, 1, Slate), 1, 2, 3, 4).Lined(Sand, Cream)
            .Each(Flanks, (loft, side) => loft.Disc(side, White, 0, 0.36f, 0.2f)
                .Showing([Dot(Butter, 0, 0, 0.15f), .. Pictures.Bars(White, 0.16f)])),
    ];

    public static MarkRecipe[] Calf =>
    [
        .. Mirrored(Stroke(Butter, 0.025f, new(0.1f, 0.16f), new(0.17f, 0.28f)), Oval(Cocoa, 0.25f, 0.1f, 0.09f, 0.05f)),
        Dot(White, 0, 0, 0.21f), Oval(Rose, 0, -0.12f, 0.19f, 0.11f), .. Faces.Eyes(0.09f, 0.03f).At(0, 0.06f),
    ];

    public static MarkRecipe[] Brace =>
        [Stroke(White, 0.025f, new(-0.17f, -0.29f), new(0.17f, 0.29f), new(-0.17f, 0.29f), new(0.17f, -0.29f), new(-0.17f, -0.29f))];
}
