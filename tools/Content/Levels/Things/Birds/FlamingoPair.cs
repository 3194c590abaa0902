using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class FlamingoPair
{
    /// <summary>Two flamingos whose necks form a heart.</summary>
    [Level(298, "two flamingos", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Props.Tub(Azure, 1, 0.36f, 1, 7).Squash(1.5f, 1, 0.8f).At(0, -0.36f, 0).PrintAround(7, 0.18f, Pictures.Minnow(White, 0.11f)),
        .. Bird(-1, Rose), .. Bird(1, Lilac),
        Rod(0.02f, new(0, 1.1f, 0), new(0, 1.9f, 0)).Paint(White), .. Heart.Move(0, 2.06f, 0),
    ]);

    static Block[] Bird(int side, Tint plumage) =>
    [
        .. Pair(leg => Rod(0.045f, new(side * 0.9f + leg * 0.12f, 0, 0), new(side * 0.9f + leg * 0.08f, 0.72f, 0)).Paint(Coral)),
        .. Flamingo.Trunk.Varied(Pictures.Heart(Tomato, 0.18f), (Rose, plumage), (Coral, Tomato)).Lined(White, Butter).Shallow()
            .Move(-0.84f, 0, 0).Swivel(90 + 90 * side),
        Rod(0.07f, new(side * 0.5f, 0.68f, 0), new(side * 0.16f, 0.8f, 0), new(side * 0.1f, 1.06f, 0)).Paint(plumage),
        Bent(0.12f, 0.1f, new(side * 0.1f, 1.06f, 0), new(side * 0.14f, 1.44f, 0), new(side * 0.76f, 1.96f, 0), new(side * 1.24f, 2.5f, 0),
            new(side * 1.24f, 2.86f, 0), new(side * 1.1f, 2.98f, 0)).Paint(plumage),
        Bodies.Head(plumage, White, 0.6f, [.. Faces.Eye(0, 0.04f, 0.15f), Oval(Tomato, side * 0.16f, -0.2f, 0.1f, 0.06f)]).Shallow()
            .At(side * 0.66f, 2.76f, 0),
        Bent(0.12f, 0.035f, new(side * 0.22f, 2.96f, 0), new(side * 0.1f, 2.82f, 0), new(side * 0.04f, 2.6f, 0)).Paint(Coal),
    ];

    static Block[] Heart =>
    [
        Slab(0.16f, Polygon.Round(0.28f, 4)).Paint(Tomato),
        .. Pair(side => Puck(0.2f, 0.16f).Along(Axis.Front).At(side * 0.14f, 0.14f, -0.08f).Paint(Tomato)),
    ];
}
