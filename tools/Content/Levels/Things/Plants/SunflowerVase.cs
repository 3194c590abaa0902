using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SunflowerVase
{
    /// <summary>A sunflower in a vase, with two small ones beside it.</summary>
    [Level(183, "vase", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Grounds.Dish(White, 0.7f).Move(0, -0.7f, 0),
        Smooth(new(0.4f, 0), new(0.72f, 0.44f), new(0.66f, 0.94f), new(0.36f, 1.3f)).At(0, -0.7f, 0).Paint(Azure)
            .Cover(new(2, 4, Azure) { IsPillared = true }).Lined(White, Rose)
            .PrintAround(8, 0.66f, Pictures.Flower(White, Navy, 0.16f))
            .Each([90, 270], (vase, side) => vase.Hang(Side, Navy, 0, 0.76f, Hangings.Bow, side))
            .Hides(Side, 0, 0.6f, Pictures.Minnow(Coral, 0.22f)),
        Tube(0.36f, 0.24f, 0.5f).At(0, 0.61f, 0).Paint(Navy),
        Rod(0.07f, new(0, 0.8f, -0.1f), new(0, 1.62f, -0.1f)).Paint(Pine),
        .. Sunflower.Bloom.Varied(Pictures.Heart(Tomato, 0.26f), (Butter, Coral), (Honey, Butter), (Toffee, Sand)).Lined(Cream, Mint),
        .. Belongings.Daisy(White, new(0.2f, 0.8f, 0.1f), new(0.96f, 0.36f, 0.26f)),
        .. Belongings.Daisy(Lilac, new(-0.2f, 0.8f, 0.1f), new(-0.96f, 0.26f, 0.3f)),
    ]);
}
