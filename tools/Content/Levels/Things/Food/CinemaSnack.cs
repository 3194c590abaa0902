using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CinemaSnack
{
    /// <summary>A round bucket of popcorn, and lemonade with a straw.</summary>
    [Level(273, "popcorn and drink", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Cuboid(2.8f, 0.1f, 1.7f).At(0.1f, -0.105f, 0).Paint(Navy),
        Tube(0.54f, 1.1f, 0.7f).At(-0.52f, 0, 0).Paint(Cream).Cover(new(1, 8, Plum, White) { IsPillared = true }).Lined(Butter, Rose)
            .Flaps(Butter, 0.56f, Outlines.Egg(0.36f, 0.34f), 0, 180).Hides(Side, 0, 0.56f, Pictures.Star(Honey, 0.26f)),
        .. Popcorn.Heap(8, 0.5f, 1.08f).Concat(Popcorn.Heap(3, 0.22f, 1.34f)).Move(-0.52f, 0, 0),
        Tube(0.36f, 1.4f, 0.5f).At(0.92f, 0, 0.1f).Paint(Honey).Cover(new(2, 3, Teal) { Heights = [1, 2] }).Lined(Cream, Coral)
            .Face(Side, 0, 0.96f, Faces.Winking(0.15f, 0.075f), 10),
        Puck(0.58f, 0.1f).At(0.92f, 1.41f, 0.1f).Paint(White), Dome(0.42f, 0.16f).At(0.92f, 1.5f, 0.1f).Paint(White),
        Rod(0.05f, new(0.92f, 1.6f, 0.1f), new(0.96f, 2.1f, 0.1f), new(1.08f, 2.26f, 0.1f), new(1.36f, 2.3f, 0.1f)).Paint(Tomato),
    ]);
}
