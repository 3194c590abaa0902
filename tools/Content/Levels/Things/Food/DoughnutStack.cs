using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class DoughnutStack
{
    /// <summary>Two doughnuts lying on top of each other, with a third standing on them.</summary>
    [Level(151, "doughnut stack", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Grounds.Dish(Lilac, 1.3f),
        Lying(Rose, 1.04f, 4).Face(Side, 0, 0.3f, Faces.Happy(0.22f, 0.055f, Coral), 20),
        Lying(Cocoa, 0.96f, 4).At(0.08f, 0.55f, 0).Flaps(White, 0.28f, Outlines.Egg(0.36f, 0.22f), 72, 216)
            .Hides(Side, 0, 0.26f, Pictures.Star(Tomato, 0.14f)),
        .. Standing.Move(0.08f, 1.94f, 0),
    ]);

    /// <summary>The standing doughnut: a ring of eight pieces, drawn around its own centre.</summary>
    static Block[] Standing =>
    [
        Loop(0.78f, 0.19f, 0).Paint(Sand), Loop(0.36f, 0.16f, 0).Paint(Sand), Loop(0.84f, 0.07f, 0.17f).Paint(Sky),
        .. Enumerable.Range(0, 8).Select(i => Piece(i).Turn(0, 45 * i)),
    ];

    static Block Loop(float radius, float girth, float front) => Hoop(radius, girth, sides: 24).Turn(90, 0).At(0, 0, front);

    static Block Piece(int number)
    {
        var piece = Slab(0.54f, new(-0.32f, -0.79f), new(-0.17f, -0.832f), new(0.17f, -0.832f), new(0.32f, -0.79f), new(0.112f, -0.288f),
                new(-0.112f, -0.288f))
            .Paint(Sand).Cover(new(1, 1, Sky), Front).Cover(new(1, 1, Sand), Back).Thin()
            .Print(Front, 0, -0.59f, Pictures.Strewn(6, 0.16f, White, Tomato, Butter)).Hides(Front, 0, -0.58f, Pictures.Moon(Plum, 0.12f));
        return number % 2 == 1 ? piece.Flap(Back, White, 0, -0.62f, Outlines.Egg(0.36f, 0.2f)) : piece;
    }

    static Block Lying(Tint icing, float radius, int plates) =>
        Smooth(new(radius - 0.16f, 0), new(radius - 0.01f, 0.14f), new(radius - 0.01f, 0.4f), new(radius - 0.2f, 0.54f)).Paint(icing)
            .Cover(new(1, plates, icing)).Lined(Cream, Salmon).PrintAround(18, 0.02f, [Dot(Sand, 0, 0, 0.2f)])
            .PrintAround(2 * plates, 0.44f, Pictures.Strewn(3, 0.1f, White, Azure, Butter));
}
