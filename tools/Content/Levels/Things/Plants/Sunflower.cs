using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Sunflower
{
    /// <summary>A sunflower, each of whose petals is a block of its own.</summary>
    [Level(83, "sunflower", Scale = 1.15f)]
    public static Thing Plain() => new(
    [
        .. Pot,
        Rod(0.07f, new(0, 0.8f, -0.1f), new(0.03f, 1.2f, -0.12f), new(0, 1.62f, -0.1f)).Paint(Pine),
        .. Pair(side => Trimmings.Blade(Leaf, 0.7f, 0.36f).At(0, 0.86f, -0.1f).Turn(0, side * 74)),
        .. Bloom,
    ]);

    public static Block[] Pot =>
    [
        Tube(0.48f, 0.66f, 0.58f).Paint(Coral).Cover(new(2, 5, Coral)).Lined(Cream)
            .Flaps(White, 0.32f, Outlines.Egg(0.38f, 0.26f), 20, 164, 236),
        Puck(0.68f, 0.16f).At(0, 0.67f, 0).Paint(Salmon).Print(Cap, 0, 0, [Dot(Cocoa, 0, 0, 0.54f)]),
    ];

    public static Block[] Bloom =>
    [
        Slab(0.54f, Polygon.Round(0.58f, 20)).At(0, Middle, 0).Paint(Cocoa).Lid(Toffee, 3, 3, Cap).Lid(Leaf, 2, 2, Foot).Lined(Honey)
            .Print(Cap, 0, 0.04f, Faces.Laughing(0.2f, 0.09f)).Hides(Cap, 0, 0, Finds.Buzzer(0.28f)),
        .. Enumerable.Range(0, 10).Select(i => Petal(i % 2 == 0 ? Butter : Honey).At(0, Middle, i % 2 * -0.06f)
            .Turn(0, 18 + 36 * i)),
    ];

    const float Middle = 2.1f;

    static Block Petal(Tint tint) =>
        Slab(0.08f, new(-0.14f, 0.53f), new(0.14f, 0.53f), new(0.22f, 0.8f), new(0, 1.14f), new(-0.22f, 0.8f)).Paint(tint)
            .Cover(new(1, 1, tint), Front).Thin();
}
