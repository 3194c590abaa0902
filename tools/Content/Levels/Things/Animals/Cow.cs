using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Cow
{
    /// <summary>A cow with a bell round her neck.</summary>
    [Level(96, "cow", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Leaf, 1.05f).Squash(1.25f, 1, 1),
        .. Body,
        Rod(0.17f, new(-0.56f, 0.86f, 0.4f), new(-0.9f, 1.06f, 0.6f)).Paint(White), Dome(0.13f, 0.24f).At(-0.94f, 0.76f, 0.72f)
            .Paint(Butter),
        .. Head.Move(-0.98f, 1.22f, 0.66f),
        Rod(0.04f, new(0.78f, 0.96f, 0), new(1.02f, 0.9f, 0), new(1.08f, 0.56f, 0)).Paint(White), Ball(0.09f, 1.3f).At(1.08f, 0.36f, 0)
            .Paint(Cocoa),
    ]);

    public static Block[] Body =>
    [
        .. Bodies.Legs(White, Cocoa, new(0.44f, 0.24f), 0.13f, 0.42f), Ball(0.17f, 0.8f)
            .At(0.1f, 0.2f, 0).Paint(Rose),
        Bodies.Rump(new(2, 5, White), 0.64f, 0.96f).At(0, 0.42f, 0).Lined(Sky)
            .Flaps(Cocoa, 0.42f, Outlines.Egg(0.46f, 0.38f), 25, 145, 200).PrintAround(4, 0.72f, [Oval(Cocoa, 0, 0, 0.16f, 0.12f)], 10)
            .Hides(Side, 0, 0.42f, Pictures.Drop(Azure, 0.2f)),
    ];

    public static Block[] Head =>
    [
        Bodies.Head(White, Cream, 0.86f, Face),
        .. Pair(side => Bent(0.07f, 0.03f, new(side * 0.3f, 0.72f, 0), new(side * 0.44f, 0.86f, 0), new(side * 0.42f, 1.04f, 0))
            .Paint(Butter)),
        .. Pair(side => Trimmings.Blade(Cocoa, 0.42f, 0.26f, 0.5f).At(side * 0.54f, 0.52f, 0).Turn(0, -side * 84)),
    ];

    public static MarkRecipe[] Face =>
    [
        Oval(Toffee, -0.22f, 0.13f, 0.15f, 0.15f), .. Faces.Eyes(0.2f, 0.08f).At(0, 0.09f), Oval(Rose, 0, -0.16f, 0.3f, 0.15f),
        .. Mirrored(Oval(Cocoa, 0.1f, -0.12f, 0.025f, 0.035f)), Bow(Ink, 0, -0.16f, 0.08f),
    ];
}
