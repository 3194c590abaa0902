using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Sidecar
{
    /// <summary>A scooter with a dog riding along in its sidecar.</summary>
    [Level(164, "sidecar", Scale = 1.15f)]
    public static Thing Variant() => new(Parts.Swivel(-42));

    static Block[] Parts =>
    [
        .. Scooter.Machine.Varied([], (Mint, Tomato), (Teal, Coral), (Coral, White), (Cocoa, Cream)).Lined(Butter, Sky),
        Cuboid(0.6f, 0.36f, 0.56f).At(-0.84f, 1.12f, 0).Paint(Toffee).Lid(Toffee, 1, 1, Walls).Lined(Sky).Shallow()
            .Each(Flanks, (suitcase, side) => suitcase.Print(side, 0, 0, Mirrored(Bar(Cocoa, 0.16f, 0, 0.06f, 0.36f)))),
        Rod(0.05f, new(0.1f, 0.42f, 0), new(0.1f, 0.3f, 1)).Paint(Slate),
        Slab(0.76f, new(-0.7f, 0), new(0.5f, 0), new(0.96f, 0.3f), new(0.56f, 0.62f), new(-0.8f, 0.62f)).At(0, 0.26f, 1.26f).Paint(White)
            .Lid(Azure, 1, 1, Front, 1, 2, 4).Lined(Butter, Sky)
            .Print(Front, 0, 0.46f, [Bar(White, 0, 0, 1.8f, 0.08f)])
            .Hides(Front, 0, 0.32f, Finds.Bone(0.24f)),
        Puck(0.26f, 0.18f).Along(Axis.Front).At(-0.2f, 0.26f, 1.72f).Paint(Coal)
            .Disc(Cap, Cream, 0, 0, 0.16f), Rod(0.04f, new(-0.2f, 0.22f, 1.3f), new(-0.2f, 0.22f, 1.76f)).Paint(Slate),
        .. Rider.Swivel(66).Move(-0.24f, 0.92f, 1.26f), Tube(0.24f, 0.06f).At(-0.24f, 0.87f, 1.26f).Paint(Azure),
    ];

    static Block[] Rider =>
    [
        Bodies.Head(Sand, Cream, 0.7f, Dog.Face).Thin(),
        .. Pair(side => Bent(0.06f, 0.13f, new(side * 0.2f, 0.66f, 0), new(side * 0.58f, 0.62f, 0), new(side * 0.72f, 0.34f, 0))
            .Paint(Cocoa)),
    ];
}
