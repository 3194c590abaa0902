using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Snowman
{
    [Level(33, "snowman", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Glass, 0.98f),
        .. Body,
        .. Hats.Topper(Slate, Coral, 0.33f).Move(0, 1.93f, 0),
        .. Arms,
    ]);

    public static Block[] Body =>
    [
        Smooth(new(0.52f, 0), new(0.72f, 0.3f), new(0.7f, 0.66f), new(0.46f, 0.98f)).At(0, 0.02f, 0).Paint(Sky)
            .Cover(new(2, 4, White) { IsPillared = true, Inside = [Lilac] })
            .Each([0.32f, 0.68f], (body, y) => body.Print(Side, 0, y, [Dot(Coal, 0, 0, 0.075f)]))
            .Each([75, 200], (body, side) => body.Flap(Side, Sky, 0, 0.4f, Outlines.Box(0.32f, 0.24f), side))
            .Hides(Side, 0, 0.5f, Polygon.Round(0.26f, 6)
                .SelectMany(tip => new[] { Stroke(White, 0.022f, Vector2.Zero, tip), Dot(White, tip.X, tip.Y, 0.045f) })),
        Puck(0.56f, 0.16f).At(0, 1.01f, 0).Paint(Coral),
        Bent(0.08f, 0.1f, new(0, 1.1f, -0.5f), new(0.1f, 1.18f, -0.8f), new(0.3f, 1.1f, -1)).Paint(Coral),
        Smooth(new(0.42f, 0), new(0.55f, 0.24f), new(0.53f, 0.52f), new(0.38f, 0.74f)).At(0, 1.18f, 0).Paint(Sky)
            .Cover(new(1, 3, White) { Inside = [Glass] }).Face(Side, 0, 0.44f, Face),
    ];

    public static Block[] Arms =>
    [
        .. Pair(side => Rod(0.035f, new(side * 0.4f, 1.08f, 0.1f), new(side * 0.9f, 1.16f, 0.12f), new(side * 1.12f, 1.44f, 0.14f))
            .Paint(Cocoa)),
        .. Pair(side => Ball(0.12f, 1.2f).At(side * 1.14f, 1.38f, 0.14f).Paint(Coral)),
    ];

    static MarkRecipe[] Face =>
    [
        .. Faces.Eyes(0.19f, 0.07f), .. Faces.Cheeks(0.22f, 0.08f), Bow(Ink, 0, -0.13f, 0.11f),
        Dot(Honey, -0.02f, -0.08f, 0.055f), Shape(Honey, new(-0.01f, -0.026f), new(-0.02f, -0.135f), new(0.2f, -0.11f)),
    ];
}
