using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class BurgerMeal
{
    /// <summary>A burger with fries, on a tray.</summary>
    [Level(209, "burger meal", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Upright(0.1f, Outlines.Rounded(3.3f, 1.9f, 0.3f)).At(0.1f, -0.105f, 0).Paint(Teal),
        .. Burger.Heel.Concat(Burger.Filling).Append(Burger.Bun[0].Cover(new(1, 3, Honey) { Inside = [Cream] })).ToArray()
            .Varied(Pictures.Sun(0.24f), (Honey, Sand)).Move(-0.66f, 0, 0),
        Upright(1.1f, Outlines.Box(0.8f, 0.6f)).Taper(1.3f).At(1.14f, 0, -0.1f).Paint(Honey).Cover(new(1, 1, Tomato), 0, 1, 2, 3)
            .Lined(White, Butter)
            .Each([0, 2], (carton, side) => carton.Flap(side, White, 0, 0, Outlines.Egg(0.5f, 0.44f)).Showing(Pictures.Star(Honey, 0.11f))),
        .. from row in Enumerable.Range(-1, 3)
           from i in Enumerable.Range(-2, 5)
           select Cuboid(0.14f, 0.6f + (i * i + row + 1) % 3 * 0.13f, 0.14f).At(1.14f + 0.21f * i, 1.08f, 0.22f * row - 0.1f)
               .Turn(5 * row, -6 * i)
               .Paint((i + row) % 2 == 0 ? Butter : Honey),
    ]);
}
