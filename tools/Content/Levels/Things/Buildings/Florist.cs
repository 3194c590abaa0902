using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Florist
{
    /// <summary>A florist's stall, with bouquets in buckets under a parasol.</summary>
    [Level(295, "florist", Scale = 1.18f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        .. Counter.Varied(Finds.Buzzer(0.24f), (Toffee, Mint), (Cocoa, Teal), (Leaf, Plum)),
        .. Bouquet(Sky, Tomato).Move(-0.56f, 0.73f, 0.08f), .. Bouquet(Butter, Plum).Move(0.56f, 0.73f, 0.08f),
        .. Bouquet(Coral, White).Move(1.42f, 0, 0.86f),
        Cuboid(3, 0.1f, 2).At(0.4f, -0.105f, 0.34f).Paint(Stone),
        Rod(0.04f, new(0, 0.72f, -0.2f), new(0, 2.3f, -0.2f)).Paint(Cream),
        Tube(1.14f, 0.38f, 0.36f).At(0, 2.26f, -0.2f).Paint(White).Cover(new(1, 6, Rose, White) { IsPillared = true }).Thin(),
        Tube(0.36f, 0.2f, 0.1f).At(0, 2.645f, -0.2f).Paint(Tomato),
        Ball(0.13f).At(0, 2.78f, -0.2f).Paint(Butter),
    ]);

    /// <summary>The counter of the market stall, but with few, large plates, which are harder to free.</summary>
    static Block[] Counter => [MarketStall.Counter[0].Cover(new(1, 1, Toffee), Flanks).Lined(Cream, Sky)];

    static Block[] Bouquet(Tint bucket, Tint petals) =>
    [
        Props.Tub(bucket, 0.3f, 0.54f, 0.35f, 3), Dome(0.32f, 0.2f).At(0, 0.55f, 0).Paint(Pine),
        .. Bloom(petals, -0.24f, 0.8f, 0.18f), .. Bloom(petals, 0.24f, 0.82f, 0.2f),
        Rod(0.025f, new(0, 0.6f, 0), new(0, 1.04f, 0)).Paint(Pine), Trimmings.Blade(Honey, 0.32f, 0.24f, 1).At(0, 1, 0),
    ];

    static Block[] Bloom(Tint petals, float x, float y, float z) =>
    [
        Rod(0.025f, new(0, 0.6f, 0), new(x, y, z)).Paint(Pine),
        .. Polygon.Round(0.13f, 5).Select(petal => Ball(0.095f).Squash(1, 1, 0.5f).At(x + petal.X, y + petal.Y - 0.095f, z).Paint(petals)),
        Ball(0.075f).At(x, y - 0.075f, z + 0.03f).Paint(Butter),
    ];
}
