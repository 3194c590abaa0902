using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Crab
{
    /// <summary>A crab waving both claws.</summary>
    [Level(61, "crab", Scale = 1.1f)]
    public static Thing Plain() => new([Grounds.Mat(Sand, 1.1f).Squash(1.3f, 1, 0.85f), .. Body, .. Claws, .. Legs]);

    static Block[] Body =>
    [
        Bodies.Rump(new(2, 5, Coral) { Heights = [2.2f, 1] }, 0.68f, 0.9f).At(0, 0.24f, 0).Lined(Cream)
            .Face(Side, 0, 0.36f, [Bow(Ink, 0, 0.1f, 0.15f, 0.018f), .. Mirrored(Oval(Rose, 0.2f, 0.06f, 0.06f, 0.04f))])
            .Flaps(Salmon, 0.36f, Outlines.Egg(0.36f, 0.26f), 144, 216)
            .Hides(Side, 0, 0.4f, [Dot(White, 0, 0, 0.15f), Dot(Glass, 0.04f, 0.04f, 0.05f)], 180),
        .. Pair(side => Rod(0.05f, new(side * 0.3f, 1.06f, 0.26f), new(side * 0.32f, 1.4f, 0.28f)).Paint(Coral)),
        .. Pair(side => Ball(0.2f).At(side * 0.32f, 1.32f, 0.28f).Paint(White).Print(Side, 0, 0.2f, Faces.Eye(0, 0, 0.095f), 14)),
    ];

    public static Block[] Claws => [.. Bodies.Both(Claw)];

    public static Block[] Legs =>
    [
        .. from side in new[] { -1, 1 }
           from z in new[] { -0.34f, 0, 0.34f }
           select Bent(0.07f, 0.045f, new(side * 0.5f, 0.2f, 0.7f * z), new(side * 0.98f, 0.24f, 1.3f * z),
               new(side * 1.16f, 0.03f, 1.5f * z)).Paint(Coral),
    ];

    static Block[] Claw(int side) =>
    [
        Rod(0.085f, new(side * 0.86f, 0.56f, 0.14f), new(side * 1.16f, 0.66f, 0.18f), new(side * 1.28f, 0.98f, 0.2f)).Paint(Coral),
        Smooth(new(0.18f, 0), new(0.33f, 0.2f), new(0.28f, 0.46f)).At(side * 1.28f, 1.02f, 0.2f).Paint(Tomato).Cover(new(1, 4, Tomato))
            .Lined(Peach),
        Trimmings.Crown(Tomato, 0.28f).At(side * 1.28f, 1.485f, 0.2f),
        .. Pair(jaw => Bent(0.15f, 0.04f, new(side * 1.28f + jaw * 0.15f, 1.56f, 0.2f), new(side * 1.28f + jaw * 0.25f, 1.8f, 0.2f),
            new(side * 1.28f + jaw * 0.1f, 2.04f, 0.2f)).Paint(Tomato)),
    ];
}
