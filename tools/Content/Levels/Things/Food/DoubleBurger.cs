using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class DoubleBurger
{
    /// <summary>A burger so tall that a flag has to hold it together.</summary>
    [Level(111, "double burger")]
    public static Thing Variant() => new(
    [
        Grounds.Dish(Tomato, 1.1f),
        .. Burger.Heel.Varied([], (Honey, Toffee)), .. Burger.Filling.Varied([], (Tomato, Lilac)),
        Props.Tub(Sand, 0.72f, 0.24f, 0.72f, 3).At(0, 0.95f, 0).Thin(),
        .. Burger.Filling.Dyed((Butter, Honey), (Pine, Butter)).Thin().Swivel(50).Move(0, 0.87f, 0),
        .. Burger.Bun.Varied(Pictures.Heart(Tomato, 0.22f), (Honey, Toffee)).Move(0, 0.87f, 0),
        Rod(0.025f, new(0, 2.5f, 0), new(0, 3.2f, 0)).Paint(Cream),
        Tails.Fin(Azure, new(0, 0), new(0.66f, 0.2f), new(0, 0.44f)).At(0.03f, 2.78f, 0),
    ]);
}
