using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Amplifier
{
    /// <summary>An amplifier with the guitar plugged in.</summary>
    [Level(169, "amplifier", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Plum, 1).Squash(1.8f, 1, 0.9f),
        .. Guitar.Pieces.Varied(Pictures.Flame(0.3f), (Honey, Tomato), (Toffee, Coral), (Cream, White)).Lined(Butter, Sky).Lean(12)
        .Sized(0.9f).Move(-0.8f, 0.68f, 0.1f),
        Props.Box(Coal, 1.2f, 1.1f, 0.8f).At(0.96f, 0, -0.1f).Lined(Butter, Mint).Disc(Front, Stone, 0, 0, 0.42f)
            .Showing([Dot(Slate, 0, 0, 0.34f), Dot(Stone, 0, 0, 0.14f)]),
        Props.Box(Butter, 1.2f, 0.32f, 0.8f).At(0.96f, 1.12f, -0.1f).Thin()
            .Print(Front, 0, 0, Row(4, 0.2f, Dot(Coal, 0, 0, 0.07f), Bar(White, 0, 0.03f, 0.016f, 0.07f))),
        Rod(0.04f, new(0.66f, 1.44f, -0.1f), new(0.76f, 1.62f, -0.1f), new(1.16f, 1.62f, -0.1f), new(1.26f, 1.44f, -0.1f)).Paint(Coal),
        Rod(0.03f, new(-0.3f, 0.26f, 0.1f), new(0, 0.05f, 0.6f), new(0.7f, 0.03f, 0.7f), new(0.9f, 0.02f, 0.36f)).Paint(Butter),
    ]);
}
