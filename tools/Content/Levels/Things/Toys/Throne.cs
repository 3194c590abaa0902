using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Throne
{
    /// <summary>A throne with the crown waiting on its seat.</summary>
    [Level(178, "throne", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Cuboid(2.14f, 0.14f, 2.2f).At(0, -0.145f, -0.1f).Paint(Lilac).Print(Top, 0, 0, [Bar(Tomato, 0, 0, 1, 2.2f)]),
        Props.Box(Honey, 1.9f, 0.66f, 1.6f, 2).Lined(Cream, Rose)
            .Each(Ends, (seat, side) => seat.Flap(side, Teal, 0, 0, Outlines.Egg(0.44f, 0.3f)))
            .Print(Front, 0, 0, Row(3, 0.56f, Finds.Gem(Tomato, 0.14f))).Hides(Front, 0, 0, Pictures.Cub(Stone, 0.2f)),
        Puck(0.8f, 0.14f).At(0, 0.66f, 0.08f).Paint(Tomato),
        .. Crown.Circlet.Thin().Varied(Pictures.Heart(Tomato, 0.16f), (Butter, White), (Honey, Stone), (Tomato, Navy)).Sized(0.92f)
        .Move(0, 0.8f, 0.08f),
        Slab(0.2f, new(-0.9f, 0), new(0.9f, 0), new(1, 2), new(0, 2.7f), new(-1, 2)).At(0, 0.66f, -1.26f).Paint(Honey)
            .Cover(new(2, 2, Plum), Back).Thin()
            .Plate(Front, Tomato, 0, 1.86f, Outlines.Door(1.5f, 1)).Showing(Pictures.Star(Butter, 0.22f)),
        Cuboid(1.8f, 0.1f, 0.6f).At(0, 0.66f, -1.04f).Paint(Honey),
        .. Pair(side => Rod(0.1f, new(side * 0.94f, 1.3f, -1.2f), new(side * 1.02f, 1.3f, -0.9f), new(side * 1.06f, 0.86f, -0.4f),
            new(side * 0.92f, 0.72f, 0.7f)).Paint(Honey)),
        .. new Vector2[] { new(-1, 2.62f), new(0, 3.32f), new(1, 2.62f) }.Select(tip => Ball(0.16f).At(tip.X, tip.Y, -1.26f).Paint(Butter)),
    ]);
}
