using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class IglooAndSledge
{
    /// <summary>A loaded sledge has drawn up beside it, under the pole star.</summary>
    [Level(248, "polar camp")]
    public static Thing Variant() => new(
    [
        Grounds.Mat(White, 1.6f).Squash(1.35f, 1, 1).Move(0.6f, 0, 0.2f),
        .. Igloo.House.Varied(Pictures.Minnow(Coral, 0.24f), (White, Glass), (Sky, Azure), (Navy, Honey)).Lined(White, Lilac),
        .. Sledge.Swivel(-80).Move(1.96f, 0, 0.3f),
    ]);

    static Block[] Sledge =>
    [
        .. Pair(side => Rod(0.05f, new(-0.76f, 0.05f, side * 0.36f), new(0.5f, 0.05f, side * 0.36f), new(0.9f, 0.16f, side * 0.36f),
            new(0.86f, 0.44f, side * 0.36f)).Paint(Tomato)),
        .. Four((x, z) => Tube(0.04f, 0.2f).At(x * 0.44f, 0.05f, z * 0.36f).Paint(Tomato)), Cuboid(1.44f, 0.07f, 0.84f).At(0, 0.24f, 0)
        .Paint(Toffee),
        Props.Box(Coral, 0.66f, 0.7f, 0.68f).At(-0.34f, 0.32f, 0)
            .Each(Walls, (crate, side) => crate.Print(side, 0, 0, Pictures.Minnow(White, 0.17f))),
        Props.Tub(Butter, 0.27f, 0.4f, 0.27f, 3).At(-0.34f, 1.03f, 0).Thin(),
        Dome(0.22f, 0.34f).At(0.42f, 0.31f, 0).Paint(Plum), Props.Tot(Peach, 0.21f, 95).At(0.42f, 0.58f, 0), Tube(0.18f, 0.26f, 0.02f)
            .At(0.42f, 0.92f, 0).Paint(Plum),
    ];
}
