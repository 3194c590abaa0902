using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Ship
{
    [Level(8, "ship")]
    public static Thing Plain() => new(
    [
        Grounds.Sea(1.2f).Squash(1.08f, 1, 0.8f),
        .. Hull,
        .. Decks,
        .. Funnel,
        .. Trimmings.Flag(Butter, 0.88f, 0.55f, 0),
    ]);

    public static Block[] Hull =>
    [
        Upright(0.56f, new(-0.86f, -0.44f), new(0.36f, -0.44f), new(0.92f, 0), new(0.36f, 0.44f), new(-0.86f, 0.44f))
            .Taper(1.2f).At(0, 0, 0).Paint(Sand)
            .Cover(new(1, 2, Azure) { Inside = [Butter] }, 0, 3).Cover(new(1, 1, Azure) { Inside = [Butter] }, 1, 2, 4)
            .Each([0, 1, 2, 3, 4], (hull, side) => hull.Print(side, 0, 0,
                [Bar(White, 0, 0.24f, 1.6f, 0.1f), Bar(Tomato, 0, -0.26f, 1.6f, 0.12f)]))
            .Each([0, 3], (hull, side) => hull
                .Print(side, 0, 0.02f, Mirrored(Pictures.Porthole(White, 0.09f).At(0.42f, 0)))
                .Flap(side, White, 0, 0.02f, Outlines.Egg(0.36f, 0.36f)).Showing(Lifebelt).Hides(side, 0, 0, Anchor)),
    ];

    static Block[] Decks =>
    [
        Cuboid(1.1f, 0.4f, 0.66f).At(-0.24f, 0.56f, 0).Paint(White).Cover(new(1, 1, White) { Inside = [Peach] }, Front, Back, Left, Right)
            .Each([Front, Back], (deck, side) => deck.Print(side, 0, 0.02f, Row(4, 0.24f, Pictures.Porthole(Azure, 0.085f)))),
        Cuboid(0.46f, 0.38f, 0.56f).At(0.06f, 0.97f, 0).Paint(White).Cover(new(1, 1, White), Front, Back, Right).Thin()
            .Each([Front, Back, Right], (bridge, side) => bridge.Print(side, 0, 0.04f, Pictures.Pane(0.34f, 0.2f))),
        Cuboid(0.62f, 0.07f, 0.74f).At(0.1f, 1.37f, 0).Paint(Azure),
    ];

    public static Block[] Funnel =>
    [
        Tube(0.2f, 0.66f, 0.22f).At(-0.52f, 0.96f, 0).Paint(Tomato).Cover(new(1, 3, Tomato)).Thin()
            .PrintAround(3, 0.44f, [Bar(White, 0, 0, 0.46f, 0.12f)]),
        Puck(0.29f, 0.1f).At(-0.52f, 1.625f, 0).Paint(Coal),
        .. Trimmings.Steam(-0.54f, 1.72f, 0),
    ];

    static MarkRecipe[] Lifebelt => [Bar(Tomato, 0, 0, 0.11f, 0.36f), Dot(Azure, 0, 0, 0.05f)];

    public static MarkRecipe[] Anchor =>
        [Bow(Navy, 0, 0, 0.17f, 0.025f), Bar(Navy, 0, 0, 0.045f, 0.32f), Bar(Navy, 0, 0.08f, 0.18f, 0.04f), Dot(Navy, 0, 0.17f, 0.045f)];
}
