using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Pumpkin
{
    /// <summary>A carved pumpkin with a candle inside.</summary>
    [Level(42, "pumpkin")]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Plum, 1.2f),
        .. Fruit,
        Smooth(new(0.2f, 0), new(0.32f, 0.18f), new(0.3f, 0.36f), new(0.14f, 0.46f)).At(-1.16f, 0, 0.9f).Paint(Peach)
            .Cover(new(1, 4, Peach)).Thin(),
        Rod(0.04f, new(-1.16f, 0.44f, 0.9f), new(-1.2f, 0.6f, 0.9f)).Paint(Pine), Grounds.Mat(Plum, 0.5f).Move(-1.1f, -0.004f, 0.84f),
    ]);

    public static Block[] Fruit =>
    [
        Smooth(new(0.66f, 0), new(0.94f, 0.32f), new(0.98f, 0.7f), new(0.84f, 1.06f), new(0.56f, 1.24f)).Paint(Honey)
            .Cover(new(2, 5, Honey) { Heights = [3.4f, 1] }).Lined(Butter)
            .Face(Side, 0, 0.64f, Carving).PrintAround(10, 0.64f, [Bar(Toffee, 0, 0, 0.02f, 1.3f)], 54)
            .Flaps(Pine, 0.6f, Outlines.Egg(0.4f, 0.3f), 80, 200).Hides(Side, 0, 0.7f, Candle, 180),
        Trimmings.Crown(Honey, 0.56f).At(0, 1.245f, 0),
        Bent(0.15f, 0.08f, new(0, 1.26f, 0), new(0, 1.54f, 0), new(0.16f, 1.78f, 0)).Paint(Cocoa),
        Trimmings.Blade(Leaf, 0.56f, 0.36f).At(-0.04f, 1.5f, 0).Turn(0, 62),
    ];

    static MarkRecipe[] Carving =>
    [
        .. Mirrored(Shape(Ink, new(0.1f, 0.08f), new(0.38f, 0.08f), new(0.24f, 0.32f)), Dot(Butter, 0.24f, 0.15f, 0.035f)),
        Shape(Ink, new(-0.36f, -0.08f), new(-0.24f, -0.26f), new(0, -0.33f), new(0.24f, -0.26f), new(0.36f, -0.08f)),
        .. Mirrored(Bar(Honey, 0.13f, -0.11f, 0.09f, 0.1f)), Bar(Honey, 0, -0.3f, 0.09f, 0.1f),
    ];

    static MarkRecipe[] Candle => [Bar(White, 0, -0.14f, 0.18f, 0.36f), .. Pictures.Flame(0.14f).At(0, 0.2f)];
}
