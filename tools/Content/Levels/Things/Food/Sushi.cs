using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Sushi
{
    /// <summary>Rolls in front, fish on rice behind them.</summary>
    [Level(63, "sushi")]
    public static Thing Plain() => new(
    [
        Cuboid(2.4f, 0.1f, 2).At(0, -0.105f, 0)
            .Paint(Sand), .. Pair(side => Cuboid(0.16f, 0.16f, 1.8f).At(side * 0.9f, -0.26f, 0).Paint(Toffee)),
        Roll(Coral, 0.62f).At(-0.6f, 0, 0.48f)
            .Face(Side, 0, 0.3f, [Oval(White, 0, -0.03f, 0.25f, 0.17f), .. Faces.Happy(0.11f, 0.056f)], 20),
        Roll(Butter, 0.62f).At(0.56f, 0, 0.48f)
            .Face(Side, 0, 0.3f, [Oval(White, 0, -0.03f, 0.25f, 0.17f), .. Faces.Winking(0.11f, 0.056f)], 20),
        Cuboid(0.9f, 0.3f, 0.6f).At(0, 0, -0.6f).Paint(Leaf),
        Cuboid(1.5f, 0.66f, 0.66f).At(0, 0.3f, -0.6f).Paint(White).Cover(new(1, 2, White), Flanks).Cover(new(1, 1, White), Ends)
            .Lined(Cream)
            .Each(Flanks, (rice, side) => rice.Flap(side, Coal, 0, 0.06f, Outlines.Box(0.36f, 0.44f))
                .Hides(side, 0, 0, Pictures.Minnow(Azure, 0.26f))),
        Pulled(0.82f, new(-0.96f, 0), new(0.96f, 0), new(0.86f, 0.18f), new(0.3f, 0.34f), new(-0.3f, 0.34f), new(-0.86f, 0.18f))
            .At(0, 0.98f, -0.6f).Paint(Coral)
            .Cover(new(1, 1, Salmon), 2, 4).Cover(new(1, 1, Coal), 3).Thin()
            .Each([2, 4], (fish, side) => fish.Print(side, 0, 0, [Bar(White, 0, 0.12f, 0.9f, 0.035f), Bar(White, 0, -0.1f, 0.9f, 0.035f)]))
            .Each(Flanks, (fish, side) => fish.Print(side, 0, 0.15f,
                [Bar(Coal, 0, 0, 0.56f, 0.4f), .. Mirrored(Stroke(White, 0.018f, new(0.5f, -0.1f), new(0.6f, 0.06f)))])),
        .. Pair(side => Bent(0.025f, 0.05f, new(1.14f + side * 0.04f, 0.02f, 0), new(1.2f + side * 0.14f, 1.8f, -0.5f)).Paint(Tomato)),
    ]);

    static Block Roll(Tint filling, float height) =>
        Tube(0.44f, height).Paint(White).Cover(new(1, 3, Coal)).Lined(Pine).Pile(Cap, 0, 0, 0.42f, White, filling, Leaf);
}
