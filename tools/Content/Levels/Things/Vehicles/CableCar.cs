using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CableCar
{
    /// <summary>A cable car hanging on its rope between a mast and a peak.</summary>
    [Level(265, "cable car", Scale = 1.15f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(White, 1).Squash(1.9f, 1, 0.98f),
        Upright(1.1f, Outlines.Box(1.3f, 1.2f)).Taper(0.4f).At(1.06f, 0, -0.1f).Paint(Stone).Cover(new(1, 1, Slate), 0, 1, 2, 3)
            .Lined(Sky, Mint).Each([0, 1, 2, 3], (peak, side) => peak.Print(side, 0, 0.48f, Row(3, 0.3f, Pictures.Drips(White))))
            .Each([0, 2], (peak, side) => peak.Print(side, 0, 0, SkiRun)),
        Upright(0.56f, Outlines.Box(0.62f, 0.58f)).Taper(0.1f).At(1.06f, 1.11f, -0.1f).Paint(White),
        Rod(0.07f, new(1.56f, 0, -0.76f), new(1.56f, 3.1f, -0.76f)).Paint(Slate),
        Rod(0.06f, new(1.56f, 3.06f, -0.76f), new(1.44f, 3.08f, 0.1f)).Paint(Slate),
        .. new[] { -0.9f, -0.2f }.Select(x => Hats.Spire(Pine, 0.3f, 0.66f).At(x, 0, 0.66f)),
        Rod(0.07f, new(-1.56f, 0, 0), new(-1.56f, 2.66f, 0)).Paint(Slate),
        Rod(0.03f, new(-1.7f, 2.6f, 0), new(1.44f, 3.08f, 0)).Paint(Coal),
        .. Pair(side => Bodies.Pad(Butter, Coal, 0.13f).At(-0.4f + side * 0.16f, 2.86f + side * 0.025f, -0.07f)),
        Rod(0.05f, new(-0.4f, 2.82f, 0), new(-0.28f, 2.56f, 0), new(-0.4f, 2.26f, 0)).Paint(Slate),
        .. Cabin.Move(-0.4f, 0.86f, 0),
    ]);

    static MarkRecipe[] SkiRun =>
        [Stroke(White, 0.022f, Enumerable.Range(0, 17).Select(i => new Vector2(0.16f * MathF.Sin(0.8f * i), 0.42f - 0.055f * i)))];

    static Block[] Cabin =>
    [
        Upright(0.56f, Outlines.Box(1.16f, 0.84f)).Taper(1.16f).At(0, 0, 0).Paint(Tomato).Cover(new(1, 1, Tomato), 0, 1, 2, 3)
            .Lined(Butter, Cream).Each([0, 2], (cabin, side) => cabin.Flap(side, White, 0, 0, Outlines.Box(0.44f, 0.24f))),
        Cuboid(1.34f, 0.66f, 0.96f).At(0, 0.58f, 0).Paint(White).Cover(new(1, 1, White), Walls)
            .Lined(Rose, Mint)
            .Each(Flanks, (cabin, side) => cabin.Print(side, 0, 0,
                    Row(2, 0.52f, [Patch(Sky, 0, 0, 0.44f, 0.48f), .. Pictures.Cub(Toffee, 0.16f).At(0, -0.07f)]))
                .Hides(side, 0, 0, Row(2, 0.52f, [Patch(Sky, 0, 0, 0.44f, 0.48f), .. Finds.Cloud(0.15f)])))
            .Each(Ends, (cabin, side) => cabin.Print(side, 0, 0, Pictures.Pane(0.64f, 0.46f))),
        Upright(0.18f, Outlines.Rounded(1.56f, 1.16f, 0.2f)).Taper(0.7f).At(0, 1.25f, 0).Paint(Tomato),
    ];
}
