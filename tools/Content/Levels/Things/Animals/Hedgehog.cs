using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Hedgehog
{
    /// <summary>It has found a toadstool.</summary>
    [Level(91, "hedgehog", Scale = 1.1f, Shells = 3)]
    public static Thing Plain() => new(
    [
        .. Body,
        Rod(0.11f, new(-0.4f, 0.5f, 0.5f), new(-0.72f, 0.34f, 0.8f), new(-0.94f, 0.36f, 0.86f)).Paint(Peach),
        Tube(0.13f, 0.6f, 0.1f).At(-1.02f, 0, 0.86f).Paint(Cream),
        Dome(0.46f, 0.4f).At(-1.02f, 0.56f, 0.86f).Paint(Tomato).Cover(new(1, 3, Tomato)).Tip(Tomato, 0.26f).Thin()
            .PrintAround(5, 0.14f, [Dot(White, 0, 0, 0.08f)]),
    ]);

    /// <summary>Bands of plates take turns with ruffs of quills, so that none cuts a plate.</summary>
    public static Block[] Body =>
    [
        .. Four((x, z) => Bent(0.13f, 0.17f, new(x * 0.36f, 0.3f, z * 0.4f - 0.1f), new(x * 0.42f, 0.12f, z * 0.44f - 0.1f)).Paint(Peach)),
        .. Rear.Move(0, 0, -0.63f),
        .. Prickles.Ruff(Cocoa, Toffee, 0.58f, 0.46f, 8, 23).Move(0, 0.92f, -1.06f),
        Tube(0.64f, 0.46f, 0.74f).Along(Axis.Front).At(0, 0.92f, -0.89f).Paint(Cocoa).Cover(new(1, 6, Cocoa)).Lined(Toffee, Peach)
            .PrintAround(18, 0.2f, Quill(Toffee)),
        .. Chest,
    ];

    /// <summary>The front half, which begins with a ruff.</summary>
    public static Block[] Chest =>
    [
        .. Prickles.Ruff(Toffee, Cocoa, 0.74f, 0.5f, 13, 20).Move(0, 0.92f, -0.43f),
        Tube(0.76f, 0.46f).Along(Axis.Front).At(0, 0.92f, -0.26f).Paint(Cocoa).Cover(new(1, 6, Toffee)).Lined(Sand, Peach)
            .PrintAround(18, 0.2f, Quill(Cocoa))
            .Flaps(Sand, 0.21f, Outlines.Egg(0.36f, 0.24f), 90, 270).Hides(Side, 0, 0.21f, Finds.Foliage(Tomato, 0.16f), 120),
        .. Prickles.Ruff(Cocoa, Toffee, 0.74f, 0.46f, 14, 20).Move(0, 0.92f, 0.2f),
        .. Pair(side => Bodies.Pad(Cream, Rose, 0.16f).At(side * 0.6f, 1.52f, 0.3f)),
        Smooth(new(0.72f, 0), new(0.63f, 0.18f), new(0.45f, 0.32f), new(0.2f, 0.46f), new(0, 0.52f)).Along(Axis.Front).At(0, 0.92f, 0.37f)
            .Paint(Cream).Tip(Cream, 0.88f)
            .Face(Cap, 0, 0.1f, [.. Faces.Eyes(0.28f, 0.1f), .. Faces.Cheeks(0.32f, 0.11f), Bow(Ink, 0, -0.2f, 0.12f)]),
        Ball(0.1f).At(0, 0.82f, 0.89f).Paint(Ink),
    ];

    /// <summary>Round, with a tail. It closes a body right behind the chest.</summary>
    public static Block[] Rear =>
    [
        Dome(0.6f, 0.34f).Along(Axis.Front).Turn(0, 0, 180).At(0, 0.92f, -0.42f).Paint(Toffee).Tip(Toffee, 0.62f).Lined(Sand, Peach)
            .Print(Cap, 0, 0, [.. Polygon.Round(1, 10).Select(way => Shape(Cocoa, 0.26f * way, Beside(way, -0.07f), Beside(way, 0.07f)))]),
        Ball(0.12f).At(0, 0.8f, -0.83f).Paint(Peach),
    ];

    static Vector2 Beside(Vector2 way, float aside) => 0.5f * way + aside * new Vector2(-way.Y, way.X);

    static MarkRecipe[] Quill(Tint tint) => [Shape(tint, new(-0.08f, 0.14f), new(0, -0.14f), new(0.08f, 0.14f))];
}
