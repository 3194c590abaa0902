using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CaptainOctopus
{
    /// <summary>An octopus in a captain's cap, at the wheel.</summary>
    [Level(173, "captain octopus", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Props.Tub(Toffee, 0.72f, 0.8f, 0.72f, 5).At(0, -0.81f, 0)
            .PrintAround(5, 0.4f, [Bar(Coal, 0, 0.24f, 0.94f, 0.06f), Bar(Coal, 0, -0.24f, 0.94f, 0.06f)]),
        .. Octopus.Body.Concat(Octopus.Arms).ToArray().Varied(Ship.Anchor.At(0, 0, 1.4f), (Plum, Coral), (Lilac, Peach), (Rose, Cream))
        .Lined(Butter, Mint),
        .. Hat.Lean(10).Move(-0.02f, 1.58f, 0),
        Rod(0.05f, new(1.34f, 0.4f, 0), new(1.44f, 0.9f, 0.04f)).Paint(Coral),
        Hoop(0.36f, 0.055f).Turn(90, 0).At(1.5f, 1.24f, 0.04f).Paint(Cocoa),
        .. Polygon.Round(0.54f, 8).Select(end => Rod(0.035f, new(1.5f, 1.24f, 0.04f), new(1.5f + end.X, 1.24f + end.Y, 0.04f))
            .Paint(Toffee)),
        Puck(0.17f, 0.12f).Along(Axis.Front).At(1.5f, 1.24f, 0).Paint(Cocoa).Disc(Cap, Butter, 0, 0, 0.13f),
    ]);

    static Block[] Hat =>
    [
        Puck(0.5f, 0.18f).Paint(Navy), Puck(0.44f, 0.05f).At(0, 0, 0.32f).Turn(12, 0).Paint(Coal),
        Props.Tub(White, 0.48f, 0.3f, 0.68f, 4).At(0, 0.19f, 0).Cover(new(1, 2, White), Cap).Thin()
            .Print(Side, 0, 0.15f, Ship.Anchor.At(0, 0, 0.6f)),
    ];
}
