using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class HermitCrab
{
    /// <summary>A hermit crab that has moved into a shell, waving its larger claw.</summary>
    [Level(161, "hermit crab", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        .. Crab.Legs.Varied([], (Coral, Honey)),
        Smooth(new(0.6f, 0), new(0.74f, 0.22f), new(0.7f, 0.5f)).Squash(1.2f, 1, 1).At(0, 0.3f, 0.2f).Paint(Honey)
            .Cover(new(1, 3, Honey)).Lined(Cream, Rose)
            .Face(Side, 0, 0.28f, [Bow(Ink, 0, 0.1f, 0.15f, 0.018f), .. Mirrored(Oval(Coral, 0.2f, 0.06f, 0.06f, 0.04f))]),
        .. Pair(side => Rod(0.05f, new(side * 0.26f, 0.74f, 0.72f), new(side * 0.3f, 1.24f, 0.9f)).Paint(Honey)),
        .. Pair(side => Ball(0.2f).At(side * 0.3f, 1.18f, 0.96f).Paint(White).Print(Side, 0, 0.2f, Faces.Eye(0, 0, 0.095f), 14)),
        Rod(0.085f, new(0.7f, 0.52f, 0.54f), new(1.14f, 0.46f, 0.68f), new(1.28f, 0.86f, 0.62f)).Paint(Honey),
        Rod(0.085f, new(-0.7f, 0.52f, 0.54f), new(-1.06f, 0.42f, 0.7f), new(-1.16f, 0.66f, 0.68f)).Paint(Honey),
        .. Claw.Move(1.28f, 0.8f, 0.62f), .. Claw.Sized(0.7f).Move(-1.16f, 0.6f, 0.68f),
        .. Shell.Lean(-14).Move(-0.04f, 0.88f, -0.16f),
    ]);

    static Block[] Claw =>
    [
        Smooth(new(0.16f, 0), new(0.32f, 0.2f), new(0.27f, 0.46f)).Paint(Coral).Cover(new(1, 3, Coral)).Lined(Peach).Shallow(),
        .. Pair(jaw => Bent(0.14f, 0.04f, new(jaw * 0.14f, 0.5f, 0), new(jaw * 0.25f, 0.76f, 0), new(jaw * 0.09f, 1, 0)).Paint(Coral)),
    ];

    static Block[] Shell =>
    [
        Whorl(0.8f, 0.62f, 5).Flaps(Teal, 0.3f, Outlines.Egg(0.36f, 0.24f), 108, 252).Hides(Side, 0, 0.3f, Pictures.Star(Coral, 0.18f)),
        Whorl(0.6f, 0.48f, 4).At(0, 0.63f, 0).Shallow(),
        Whorl(0.4f, 0.38f, 3).At(0, 1.12f, 0).Thin(),
        Tube(0.24f, 0.44f, 0.02f).At(0, 1.5f, 0).Paint(Coral),
    ];

    static Block Whorl(float radius, float height, int plates) =>
        Smooth(new(radius - 0.08f, 0), new(radius, 0.4f * height), new(radius - 0.1f, height)).Paint(Cream).Cover(new(1, plates, Cream))
            .Lined(White, Mint)
            .PrintAround(3 * plates, height / 2, [Stroke(Coral, 0.04f, new(-0.07f, -height / 2), new(0.07f, height / 2))]);
}
