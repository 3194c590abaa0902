using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class PottedLadybird
{
    /// <summary>A ladybird resting on the one large leaf of a potted plant.</summary>
    [Level(281, "ladybird on a leaf", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        .. Plant,
        .. Beetle.Swivel(48).Move(0, 1.3f, 0),
    ]);

    static Block[] Beetle =>
    [
        Puck(0.72f, 0.2f).At(0, 0, -0.3f).Paint(Coal),
        Dome(0.76f, 0.86f).At(0, 0.21f, -0.3f).Paint(Honey).Cover(new(1, 4, Honey)).Tip(Honey, 0.3f).Lined(Coral, Cream)
            .PrintAround(6, 0.58f, [Dot(Coal, 0, 0, 0.13f)]).PrintAround(4, 0.2f, [Dot(Coal, 0, 0, 0.13f)], 45)
            .Flaps(Coal, 0.26f, Outlines.Egg(0.34f, 0.3f), 90, 270).Hides(Side, 0, 0.36f, Pictures.Drop(Azure, 0.18f), 180),
        .. Ladybird.Head.Varied([], (Tomato, Honey)).Move(0, 0, -0.14f),
    ];

    static Block[] Plant =>
    [
        Props.Tub(Azure, 0.5f, 0.72f, 0.62f, 5).PrintAround(5, 0.36f, Pictures.Flower(White, Butter, 0.13f))
            .Hides(Side, 0, 0.36f, Finds.Worm(0.2f)),
        Puck(0.72f, 0.14f).At(0, 0.73f, 0).Paint(Sky).Print(Cap, 0, 0, [Dot(Cocoa, 0, 0, 0.58f)]),
        Rod(0.08f, new(0, 0.84f, 0), new(0.04f, 1.16f, 0)).Paint(Pine),
        Trimmings.Blade(Leaf, 3.1f, 2.3f, 0.09f).At(-1.3f, 1.22f, 0).Turn(90, 0, 90),
        Rod(0.06f, new(-1.26f, 1.22f, 0), new(-1.5f, 1.34f, 0), new(-1.5f, 1.6f, 0)).Paint(Pine),
    ];
}
