using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class HermitCrab
{
    /// <summary>It has moved into a shell.</summary>
    [Level(161, "hermit crab", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Vanilla, 1.3f).Squash(1.2f, 1, 1).Move(0, 0, -0.2f),
        .. Crab.Body.Concat(Crab.Legs).ToArray().Varied(Pictures.Star(Coral, 0.16f), (Coral, Honey), (Salmon, Butter)).Lined(Cream, Rose),
        .. Bodies.Both(side => [Rod(0.085f, new(side * 0.8f, 0.4f, 0.3f), new(side * 1.06f, 0.4f, 0.7f)).Paint(Honey), Ball(0.2f)
            .At(side * 1.08f, 0.26f, 0.8f).Paint(Coral),
            .. Pair(jaw => Bent(0.12f, 0.03f, new(side * 1.08f + jaw * 0.1f, 0.56f, 0.84f), new(side * 1.1f + jaw * 0.18f, 0.78f, 0.9f),
                new(side * 1.1f + jaw * 0.06f, 0.98f, 0.92f)).Paint(Coral))]),
        Tube(0.3f, 0.34f, 0.44f).At(0.1f, 1.06f, -0.3f).Turn(0, -20).Paint(Coral),
        .. Shell.Lean(-32).Move(0.3f, 1.4f, -0.66f),
    ]);

    static Block[] Shell =>
    [
        Whorl(0.8f, 0.62f, 6).Flaps(Teal, 0.26f, Outlines.Egg(0.36f, 0.24f), 60, 240),
        Whorl(0.58f, 0.46f, 4).At(0, 0.63f, 0).Thin(),
        Whorl(0.36f, 0.34f, 3).At(0, 1.1f, 0).Thin(),
        Tube(0.22f, 0.42f, 0.02f).At(0, 1.44f, 0).Paint(Coral),
    ];

    static Block Whorl(float radius, float height, int plates) =>
        Smooth(new(radius - 0.1f, 0), new(radius, 0.4f * height), new(radius - 0.18f, height)).Paint(Cream).Cover(new(1, plates, Cream))
            .Lined(White, Mint)
            .PrintAround(3 * plates, height / 2, [Stroke(Coral, 0.04f, new(-0.07f, -height / 2), new(0.07f, height / 2))]);
}
