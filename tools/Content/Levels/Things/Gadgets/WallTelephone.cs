using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class WallTelephone
{
    /// <summary>A wall telephone, with two bells on top like ears.</summary>
    [Level(282, "wall telephone", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Slab(0.12f, Outlines.Door(1.6f, 2.7f)).At(0, 1.25f, -0.43f).Paint(Rose).Cover(new(3, 2, Rose), Back).Thin()
            .Each([-0.9f, 0, 0.82f], (board, y) => board.Print(Back, 0, y, Row(2, 0.8f, Pictures.Flower(White, Butter, 0.15f)))),
        Cuboid(1.16f, 1.16f, 0.72f).At(0, 0.76f, 0).Paint(Cocoa).Lid(Teal, 3, 3, Front).Cover(new(2, 1, Teal), Ends).Lined(Cream, Sky)
            .Disc(Front, Cream, 0, 0, 0.46f).Showing([.. Polygon.Round(0.37f, 10).Select(hole => Dot(Slate, hole.X, hole.Y, 0.065f))])
            .Disc(Front, Butter, 0, 0, 0.25f).OnTop().Hides(Front, 0, 0, Pictures.Notes(Navy, 0.3f)),
        Cuboid(1.3f, 0.68f, 0.9f).At(0, 0.04f, 0.09f).Paint(Cocoa).Lid(Teal, 1, 3, Front).Cover(new(1, 1, Teal), Left, Right, Bottom)
            .Lined(Butter, Mint).Print(Front, 0, 0.02f, Faces.Happy(0.2f, 0.085f))
            .Each(Ends, (desk, side) => desk.Flap(side, Cream, 0, 0, Outlines.Egg(0.44f, 0.28f))),
        .. Pair(side => Dome(0.29f, 0.34f).At(side * 0.32f, 1.93f, 0.04f).Paint(Butter)),
        .. Pair(side => Ball(0.06f).At(side * 0.32f, 2.24f, 0.04f).Paint(Honey)),
        .. Receiver,
    ]);

    static Block[] Receiver =>
    [
        Rod(0.045f, new(-0.7f, 1.6f, -0.4f), new(-0.9f, 1.6f, -0.2f), new(-1.4f, 1.6f, 0)).Paint(Butter),
        Rod(0.14f, new(-1.3f, 2.06f, 0), new(-1.46f, 1.76f, 0), new(-1.46f, 1.14f, 0), new(-1.3f, 0.84f, 0)).Paint(Coal),
        .. new[] { 0.8f, 2.1f }.Select(y => Tube(0.16f, 0.3f, 0.28f).Along(Axis.Right).At(-1.3f, y, 0).Paint(Coal)),
        Rod(0.03f, [.. Enumerable.Range(0, 17)
            .Select(i => new Vector3(-1.34f + 0.07f * MathF.Sin(1.57f * i), 0.72f - 0.047f * i, 0.07f * MathF.Cos(1.57f * i)))])
            .Paint(Coal),
        Rod(0.03f, new(-1.34f, -0.03f, 0.07f), new(-1.04f, -0.14f, -0.2f), new(-0.76f, 0, -0.42f)).Paint(Coal),
    ];
}
