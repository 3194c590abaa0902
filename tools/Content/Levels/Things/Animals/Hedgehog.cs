using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Hedgehog
{
    /// <summary>A hedgehog that has found a toadstool.</summary>
    [Level(91, "hedgehog", Scale = 1.2f, Shells = 3)]
    public static Thing Plain() => new(
    [
        .. Body,
        Rod(0.11f, new(-0.44f, 0.5f, 0.46f), new(-0.74f, 0.3f, 0.7f), new(-0.9f, 0.32f, 0.74f)).Paint(Peach),
        Tube(0.15f, 0.64f, 0.12f).At(-1.02f, 0, 0.76f).Paint(Cream),
        Dome(0.52f, 0.46f).At(-1.02f, 0.58f, 0.76f).Paint(Tomato).Cover(new(1, 3, Tomato)).Tip(Tomato, 0.3f).Lined(White).Shallow()
            .PrintAround(5, 0.16f, [Dot(White, 0, 0, 0.09f)]),
    ]);

    /// <summary>The body. Plates alternate with ruffs of quills, so that no quill cuts into a plate.</summary>
    public static Block[] Body =>
    [
        .. Four((x, z) => Bent(0.13f, 0.17f, new(x * 0.36f, 0.3f, z * 0.34f - 0.08f), new(x * 0.42f, 0.12f, z * 0.4f - 0.08f))
            .Paint(Peach)),
        .. Trunk(0.72f),
    ];

    /// <summary>The trunk from tail to nose, with this much space between the two ruffs.</summary>
    public static Block[] Trunk(float length) =>
    [
        Dome(0.6f, 0.34f).Along(Axis.Front).Turn(0, 0, 180).At(0, 0.92f, 0.04f - length).Paint(Toffee).Tip(Toffee, 0.62f).Lined(Sand, Peach)
            .Print(Cap, 0, 0, [.. Polygon.Round(1, 10).Select(way => Shape(Cocoa, 0.26f * way, Beside(way, -0.07f), Beside(way, 0.07f)))]),
        Ball(0.12f).At(0, 0.8f, -0.37f - length).Paint(Peach),
        .. Prickles.Ruff(Toffee, Cocoa, 0.74f, 0.5f, 13, 20).Move(0, 0.92f, 0.03f - length),
        Tube(0.76f, length).Along(Axis.Front).At(0, 0.92f, 0.2f - length).Paint(Cocoa).Cover(new(1, 6, Toffee)).Lined(Sand, Peach)
            .PrintAround(15, 0.28f * length, Quill(Cocoa)).PrintAround(15, 0.72f * length, Quill(Cocoa), 12)
            .Flaps(Sand, length / 2, Outlines.Egg(0.36f, 0.24f), 90, 270)
            .Hides(Side, 0, length / 2, Finds.Foliage(Tomato, 0.16f), 120),
        .. Prickles.Ruff(Cocoa, Toffee, 0.74f, 0.46f, 14, 20).Move(0, 0.92f, 0.2f),
        .. Pair(side => Bodies.Pad(Cream, Rose, 0.16f).At(side * 0.6f, 1.52f, 0.3f)),
        Smooth(new(0.72f, 0), new(0.63f, 0.18f), new(0.45f, 0.32f), new(0.2f, 0.46f), new(0, 0.52f)).Along(Axis.Front).At(0, 0.92f, 0.37f)
            .Paint(Cream).Tip(Cream, 0.88f)
            .Face(Cap, 0, 0.1f, [.. Faces.Eyes(0.28f, 0.1f), .. Faces.Cheeks(0.32f, 0.11f), Bow(Ink, 0, -0.2f, 0.12f)]),
        Ball(0.1f).At(0, 0.82f, 0.89f).Paint(Ink),
    ];

    static Vector2 Beside(Vector2 way, float aside) => 0.5f * way + aside * new Vector2(-way.Y, way.X);

    static MarkRecipe[] Quill(Tint tint) => [Shape(tint, new(-0.08f, 0.14f), new(0, -0.14f), new(0.08f, 0.14f))];
}
