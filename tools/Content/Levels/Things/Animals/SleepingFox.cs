using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SleepingFox
{
    /// <summary>A fox curled up under a fir, with its brush around it.</summary>
    [Level(166, "sleeping fox", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Mint, 1.4f).Squash(1.25f, 1, 1).Move(0, 0, 0.16f),
        Puck(0.4f, 0.22f).At(-0.7f, 0, 0.76f).Paint(Coral),
        .. Pair(side => Ball(0.16f, 0.6f).At(side * 0.24f - 0.66f, 0, 1.24f).Paint(Cocoa)),
        Bodies.Rump(new(2, 4, Coral), 0.68f, 1.1f).At(0.42f, 0, -0.36f).Lined(White, Butter)
            .Flaps(Salmon, 0.5f, Outlines.Egg(0.38f, 0.3f), 90, 180).Hides(Side, 0, 0.5f, Pictures.Chick(White, 0.22f), 180),
        .. Head.Lean(8).Move(-0.72f, 0.26f, 0.82f),
        Bent(0.12f, 0.2f, new(1.3f, 0.14f, -0.3f), new(1.62f, 0.2f, 0.3f), new(1.46f, 0.42f, 0.96f)).Paint(Coral),
        Smooth(new(0.16f, 0), new(0.33f, 0.36f), new(0.33f, 0.7f), new(0.18f, 1.06f), new(0, 1.24f)).At(1.42f, 0.46f, 1).Turn(0, 90)
            .Paint(Coral)
            .Cover(new(2, 4, Coral, White)).Tip(White, 0.22f).Thin(),
        Tube(0.12f, 1.1f).At(-1.1f, 0, -0.56f).Paint(Cocoa), Props.Tub(Pine, 0.56f, 0.6f, 0.28f, 4).At(-1.1f, 1.1f, -0.56f).Thin(),
         Hats.Spire(Pine, 0.42f, 0.76f).At(-1.1f, 1.71f, -0.56f),
    ]);

    static Block[] Head =>
    [
        Bodies.Head(Coral, Salmon, 1.15f, [.. Fox.Face[..2], .. Faces.Asleep(0.21f, 0.08f)[..2], Oval(Ink, 0, -0.13f, 0.052f, 0.04f)])
            .Shallow(),
        .. Fox.Head[1..].Dyed((Honey, Coral)).Sized(1.1f).Move(0, -0.88f, 0),
    ];
}
