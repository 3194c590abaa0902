using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Unicorn
{
    /// <summary>It has left its rockers, and leaps over a rainbow.</summary>
    [Level(197, "unicorn", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        .. RockingHorse.Horse.Varied(Pictures.Heart(Tomato, 0.22f), (Cream, White), (Azure, Lilac), (Tomato, Rose)).Lined(Mint, Butter)
            .Append(Tube(0.11f, 0.72f, 0.015f).At(1.02f, 2.36f, 0).Turn(0, -28).Paint(Honey)).Lean(8).Move(0, -0.16f, 0),
        .. Enumerable.Range(0, 5).Select(i => Segment(36 * i - 72)),
        .. Bodies.Both(side => [Ball(0.4f, 0.7f).At(side * 1.16f, -1.4f, 0).Paint(White), Ball(0.26f, 0.8f).At(side * 1.56f, -1.38f, 0.1f)
            .Paint(White)]),
    ]);

    /// <summary>A fifth of the bow.</summary>
    static Block Segment(float angle) =>
        Pulled(0.8f, new(-0.2f, 0.62f), new(0.2f, 0.62f), new(0.41f, 1.26f), new(-0.41f, 1.26f)).At(0, -1.1f, 0).Turn(0, angle)
            .Paint(Coral)
            .Cover(new(1, 1, Butter), Flanks).Thin()
            .Each(Flanks, (bow, side) => bow.Print(side, 0, 0.94f,
                [Bar(Coral, 0, 0.25f, 0.9f, 0.16f), Bar(Leaf, 0, -0.08f, 0.9f, 0.16f), Bar(Azure, 0, -0.24f, 0.9f, 0.16f)]));
}
