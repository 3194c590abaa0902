using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Pineapple
{
    [Level(28, "pineapple", Scale = 1.1f, Colors = 4)]
    public static Thing Plain() => new([Grounds.Dish(Teal, 0.8f), .. Fruit, .. Leaves]);

    public static Block[] Fruit =>
    [
        Smooth(new(0.48f, 0), new(0.7f, 0.34f), new(0.74f, 0.76f), new(0.64f, 1.2f), new(0.4f, 1.48f)).At(0, 0.03f, 0).Paint(Butter)
            .Cover(new(3, 5, Honey) { Heights = [1, 1.3f, 1], Inside = [Cream] }).Face(Side, 0, 0.78f, Faces.Winking(0.18f, 0.078f, Coral))
            .PrintAround(10, 0.26f, Scale).PrintAround(10, 1.26f, Scale, 18)
            .Each([54, 90, 126, 162, 198, 234, 270, 306],
                (fruit, side) => fruit.Print(Side, 0, 0.76f, [.. Scale.At(0, 0.12f), .. Scale.At(0, -0.14f)], side))
            .Each([100, 230], (fruit, side) => fruit.Flap(Side, Pine, 0, 0.74f, Outlines.Egg(0.38f, 0.24f), side))
            .Each([110, 250], (fruit, side) => fruit.Hides(Side, 0, 0.74f, [Dot(Honey, 0, 0, 0.28f), Dot(White, 0, 0, 0.1f)], side)),
    ];

    static Block[] Leaves =>
    [
        .. Ring(7, angle => Trimmings.Blade(Pine, 0.66f, 0.3f, 0.35f).Turn(52, 0).Around(angle, 0.16f, 1.52f)),
        .. Ring(5, angle => Trimmings.Blade(Leaf, 0.84f, 0.3f, 0.35f).Turn(24, 0).Around(angle + 20, 0.07f, 1.5f)),
        Trimmings.Blade(Pine, 1, 0.24f, 1).At(0, 1.5f, 0),
    ];

    static MarkRecipe[] Scale =>
        [Stroke(Toffee, 0.013f, new(-0.12f, 0.06f), new(0, -0.08f), new(0.12f, 0.06f)), Dot(Butter, 0, 0.06f, 0.03f)];
}
