using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class PineappleDrink
{
    /// <summary>A hollowed-out pineapple with a straw, a parasol and a slice of lime.</summary>
    [Level(121, "pineapple drink", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        Grounds.Dish(Coral, 0.9f),
        .. Pineapple.Fruit.Varied(Pictures.Drop(Azure, 0.22f), (Toffee, Pine), (Cream, Rose), (Pine, Teal)),
        Puck(0.5f, 0.08f).At(0, 1.52f, 0).Paint(Cream).Print(Cap, 0, 0, [Dot(Rose, 0, 0, 0.4f)]),
        Rod(0.06f, new(-0.1f, 1.56f, 0), new(-0.26f, 2.2f, 0), new(-0.42f, 2.42f, 0), new(-0.84f, 2.46f, 0)).Paint(Tomato),
        .. Parasol.Lean(-30).Move(0.16f, 1.56f, -0.1f),
        Slab(0.1f, Polygon.Round(0.42f, 16)).At(-0.78f, 1.74f, 0.16f).Paint(Pine).Cover(new(1, 1, Leaf), Flanks).Thin()
            .Each(Flanks, (lime, side) => lime.Print(side, 0, 0,
                [Dot(Mint, 0, 0, 0.34f), .. Polygon.Round(0.34f, 8).Select(end => Stroke(White, 0.012f, Vector2.Zero, end))])),
        .. Trimmings.Berry(Tomato, 0.13f).Move(0.14f, 1.58f, 0.3f),
    ]);

    static Block[] Parasol =>
    [
        Rod(0.028f, new(0, 0, 0), new(0, 0.8f, 0)).Paint(Sand),
        Tube(0.74f, 0.36f, 0.08f).At(0, 0.8f, 0).Paint(Rose).Cover(new(1, 6, Teal, White) { IsPillared = true }).Thin(),
        Ball(0.08f).At(0, 1.14f, 0).Paint(Butter),
    ];
}
