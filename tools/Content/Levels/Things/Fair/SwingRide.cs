using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SwingRide
{
    /// <summary>A swing ride, with its seats flying out on their chains.</summary>
    [Level(120, "swing ride", Scale = 1.3f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Props.Tub(Navy, 0.8f, 0.4f, 0.72f, 5).At(0, -0.9f, 0).PrintAround(5, 0.2f, Pictures.Star(Butter, 0.1f)),
        Props.Tub(White, 0.44f, 1.88f, 0.36f, 3).At(0, -0.49f, 0).Cover(new(2, 3, White, Sky)).Lined(Rose, Butter)
            .Hides(Side, 0, 0.9f, Pictures.Moon(Butter, 0.16f)),
        .. Carousel.BellRoof.Varied([], (Rose, Azure), (Butter, Coral), (Azure, Tomato)),
        .. new[] { Tomato, Butter, Leaf, Plum, Honey, Rose }.SelectMany((tint, i) => Seat(tint).Lean(32).Move(0.96f, 1.4f, 0)
            .Swivel(28 + 60 * i)),
    ]);

    /// <summary>A seat that hangs from the origin, and flies towards the player.</summary>
    static Block[] Seat(Tint tint) =>
    [
        .. Pair(side => Rod(0.018f, new(0, 0, 0), new(side * 0.17f, -0.86f, 0)).Paint(Stone)),
        Cuboid(0.42f, 0.3f, 0.36f).At(0, -1.16f, 0).Paint(tint).Cover(new(1, 1, tint), Front, Back, Right).Thin(),
        Ball(0.13f).At(0, -0.88f, 0).Paint(Peach),
    ];
}
