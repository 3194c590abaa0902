using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class PopcornCart
{
    /// <summary>The tub has its own cart, under a striped roof.</summary>
    [Level(177, "popcorn cart", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Props.Box(Teal, 1.8f, 0.66f, 1.2f).At(0, 0.4f, 0).Lined(Cream, Rose).Flap(Front, White, 0.44f, 0, Outlines.Box(0.5f, 0.28f))
            .Showing(Pictures.Star(Tomato, 0.07f)),
        .. Wheels.Axle(-0.46f, 0.7f, 0.44f, Butter, Tomato)
        .Move(0, -0.1f, 0), .. Pair(side => Rod(0.05f, new(0.7f, 0.4f, side * 0.44f), new(0.76f, -0.08f, side * 0.5f)).Paint(Butter)),
        Rod(0.04f, new(0.86f, 1.06f, -0.4f), new(1.4f, 1.2f, -0.36f), new(1.4f, 1.2f, 0.36f), new(0.86f, 1.06f, 0.4f)).Paint(Butter),
        .. Popcorn.Tub.Varied(Pictures.Heart(Tomato, 0.22f), (Tomato, Azure), (Azure, Tomato)).Sized(0.9f).Move(0, 1.07f, 0),
        .. Popcorn.Heap(7, 0.42f, 2.3f), .. Popcorn.Heap(1, 0, 2.44f),
        .. Pair(side => Rod(0.04f, new(side * 0.86f, 1.06f, -0.5f), new(side * 0.86f, 3.1f, -0.5f)).Paint(Butter)),
        Pulled(2.1f, new(-0.76f, 0), new(0.76f, 0), new(0, 0.5f)).Turn(0, 0, 90).At(0, 3.1f, 0).Paint(Tomato)
            .Cover(new(1, 5, Tomato, White) { IsPillared = true }, 1, 2).Thin(),
    ]);
}
