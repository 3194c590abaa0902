using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class LadderTruck
{
    /// <summary>A fire engine with its ladder up, to fetch a cat.</summary>
    [Level(125, "ladder truck", Scale = 1.25f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        .. FireEngine.Truck.Varied(Pictures.Flame(0.22f), (Tomato, Butter), (White, Tomato), (Butter, White))
        .Lined(Salmon, Sky), .. FireEngine.Chassis,
        .. Ladder.Lean(-34).Move(-0.76f, 1.5f, 0),
        Props.Box(Tomato, 0.76f, 0.54f, 0.7f).At(0.74f, 2.86f, 0)
            .Each(Flanks, (basket, side) => basket.Flap(side, White, 0, 0, Outlines.Box(0.42f, 0.22f))),
        Props.Tot(Stone, 0.26f).At(0.74f, 3.36f, 0),
        .. Pair(side => Tube(0.1f, 0.2f, 0.01f).Turn(0, -side * 26).At(0.74f + side * 0.15f, 3.79f, 0).Paint(Stone)),
    ]);

    static Block[] Ladder =>
    [
        .. Pair(side => Cuboid(0.2f, 1.8f, 0.1f).At(side * 0.26f, 0, 0).Paint(White).Cover(new(2, 1, White), Flanks).Thin()),
        .. Enumerable.Range(0, 6).Select(i => Rod(0.035f, new(-0.16f, 0.04f + 0.33f * i, 0), new(0.16f, 0.04f + 0.33f * i, 0))
            .Paint(Tomato)),
    ];
}
