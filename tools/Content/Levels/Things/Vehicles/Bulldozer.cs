using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Bulldozer
{
    /// <summary>It pushes a heap of stones along.</summary>
    [Level(245, "bulldozer", Scale = 1.25f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Sand, 1.2f).Squash(1.6f, 1, 1).Move(0.5f, 0, 0),
        .. Excavator.Machine.Varied(Finds.Gem(Teal, 0.2f), (Honey, Pine), (Butter, Leaf)),
        .. Pair(side => Rod(0.07f, new(0.56f, 0.3f, side * 0.46f), new(1.1f, 0.36f, side * 0.46f)).Paint(Stone)),
        Pulled(1.9f, new(0, 0), new(0.74f, 0), new(0.4f, 0.5f), new(0.2f, 0.96f), new(0, 0.96f)).At(1.08f, 0.01f, 0).Paint(Honey)
            .Cover(new(1, 4, Butter), 1, 2).Cover(new(1, 1, Honey), Flanks).Lined(Coral, White)
            .Print(2, 0, 0, Row(6, 0.3f, Stroke(Coal, 0.045f, new(-0.08f, -0.16f), new(0.08f, 0.16f)))),
        .. new[] { -0.6f, -0.24f, 0.2f }.Select((z, i) => Ball(0.2f - i % 2 * 0.06f, 0.8f).At(2.14f, -0.02f, z).Paint(Stone)),
    ]);
}
