using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Fox
{
    /// <summary>A fox with a brush as large as itself.</summary>
    [Level(66, "fox", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Pine, 1).Squash(1.3f, 1, 0.9f).Move(0.3f, 0, 0),
        .. Body,
        .. Head,
        .. Pair(side => Ball(0.14f, 0.7f).At(side * 0.24f, 0, 0.62f).Paint(Cocoa)),
        .. Brush,
    ]);

    public static Block[] Body =>
    [
        Bodies.Seated(new(1, 4, Honey), 0.54f, 0.78f).Lined(White).Print(Side, 0, 0.46f, Pictures.Heart(White, 0.28f))
            .Flaps(Cocoa, 0.3f, Outlines.Egg(0.34f, 0.3f), 180, 285).Hides(Side, 0, 0.38f, Finds.Foliage(Tomato, 0.2f)),
    ];

    public static Block[] Head =>
    [
        Bodies.Head(Honey, Cream, 1.05f, Face).At(0, 0.8f, 0),
        .. Pair(side => Slab(0.14f, new(-0.24f, -0.06f), new(0.24f, -0.06f), new(0, 0.58f)).At(side * 0.46f, 1.64f, -0.12f)
            .Turn(0, -side * 24).Paint(Honey)
            .Print(Front, 0, 0, [Shape(Cocoa, new(-0.13f, 0.06f), new(0.13f, 0.06f), new(0, 0.44f))])),
    ];

    public static Block[] Brush =>
    [
        Rod(0.1f, new(0.36f, 0.1f, -0.36f), new(0.94f, 0.12f, -0.2f)).Paint(Honey),
        Smooth(new(0.14f, 0), new(0.38f, 0.4f), new(0.4f, 0.8f), new(0.22f, 1.24f), new(0, 1.46f)).At(0.98f, 0.16f, -0.2f).Turn(0, -18)
            .Paint(Honey)
            .Cover(new(3, 4, Honey, Honey, White)).Tip(White, 0.26f).Lined(Cream),
    ];

    public static MarkRecipe[] Face =>
    [
        .. Mirrored(Shape(White, new(0, -0.26f), new(0.24f, -0.24f), new(0.4f, -0.1f), new(0.38f, 0), new(0.2f, -0.02f), new(0, -0.14f))),
        .. Faces.Eyes(0.21f, 0.08f).At(0, 0.03f), Oval(Ink, 0, -0.13f, 0.052f, 0.04f), Bow(Ink, 0, -0.16f, 0.06f, 0.01f),
    ];
}
