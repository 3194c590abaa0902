using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Longship
{
    /// <summary>A longship with a great dragon's head, a striped sail and a row of shields.</summary>
    [Level(235, "longship", Scale = 1.15f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(0.8f).Squash(1.7f, 1, 0.86f),
        Upright(0.62f, new(-0.7f, -0.46f), new(0.7f, -0.46f), new(1.12f, 0), new(0.7f, 0.46f), new(-0.7f, 0.46f), new(-1.12f, 0))
            .Taper(1.14f).At(0, 0, 0)
            .Paint(Sand).Cover(new(1, 2, Toffee), 0, 3).Cover(new(1, 1, Toffee), 1, 2, 4, 5).Lined(Cream, Teal)
            .Each([0, 3], (hull, side) => hull.Hides(side, 0, 0, Row(3, 0.46f, Pictures.Minnow(Azure, 0.2f)))
                .Each([-0.52f, 0, 0.52f], (_, x) => hull
                    .Pile(side, x, 0.08f, 0.24f, x == 0 ? [Azure, Butter] : [Butter, Azure]))),
        .. Dragon.Move(0.92f, 0.6f, 0),
        Bent(0.17f, 0.06f, new(-0.98f, 0.56f, 0), new(-1.28f, 0.96f, 0), new(-1.36f, 1.4f, 0), new(-1.12f, 1.62f, 0), new(-0.98f, 1.44f, 0))
            .Paint(Pine),
        Rod(0.055f, new(-0.12f, 0.5f, 0), new(-0.12f, 2.5f, 0)).Paint(Cocoa),
        Slab(0.36f, new(-0.7f, 0), new(0.7f, 0), new(0.76f, 0.6f), new(0.7f, 1.2f), new(-0.7f, 1.2f), new(-0.76f, 0.6f))
            .At(-0.12f, 1.14f, 0).Paint(Cream)
            .Cover(new(1, 5, Tomato, White) { IsPillared = true }, Flanks).Lined(Butter),
        Rod(0.05f, new(-0.98f, 2.38f, 0), new(0.74f, 2.38f, 0)).Paint(Cocoa), .. Trimmings.Flag(Azure, -0.12f, 2.42f, 0),
    ]);

    /// <summary>The dragon's head, looking to the right on a neck with a pale throat.</summary>
    static Block[] Dragon =>
    [
        Slab(0.36f, new(-0.26f, 0), new(0.08f, 0), new(0.32f, 0.86f), new(-0.06f, 0.86f)).Paint(Pine).Cover(new(2, 1, Leaf, Pine), Flanks)
            .Cover(new(1, 1, Butter), 1).Thin(),
        Slab(0.5f, new(-0.2f, 0), new(0.5f, -0.02f), new(0.68f, 0.12f), new(0.64f, 0.32f), new(0.16f, 0.6f), new(-0.2f, 0.56f))
            .At(0.06f, 0.83f, 0).Paint(Pine).Cover(new(1, 1, Pine), Flanks)
            .Each([1, -1], (head, way) => head.Face(way > 0 ? Front : Back, way * 0.14f, 0.34f,
            [
                Dot(White, 0, 0, 0.13f), .. Faces.Eye(0, 0, 0.08f), Dot(Ink, way * 0.36f, -0.04f, 0.024f),
                Dot(Leaf, way * 0.25f, -0.09f, 0.04f), Dot(Leaf, way * 0.21f, 0.06f, 0.035f),
                Stroke(Ink, 0.014f, new(way * 0.06f, -0.2f), new(way * 0.2f, -0.23f), new(way * 0.34f, -0.19f)),
            ])),
        .. Pair(side => Trimmings.Blade(Butter, 0.36f, 0.17f, 1).At(-0.02f, 1.36f, side * 0.14f).Turn(side * 14, 24)),
    ];
}
