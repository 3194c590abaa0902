using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Strawberry
{
    [Level(48, "strawberry", Scale = 1.1f)]
    public static Thing Plain() => new([Grounds.Dish(White, 0.74f), .. Fruit]);

    public static Block[] Fruit =>
    [
        Smooth(new(0.2f, 0), new(0.56f, 0.4f), new(0.82f, 0.96f), new(0.8f, 1.36f), new(0.5f, 1.62f)).Paint(Tomato)
            .Cover(new(3, 5, Tomato) { Heights = [1, 1.4f, 0.8f] }).Lined(Rose).Face(Side, 0, 0.96f, Faces.Winking(0.19f, 0.08f))
            .PrintAround(7, 0.36f, Seed).PrintAround(9, 0.62f, Seed, 20).PrintAround(11, 1.3f, Seed)
            .Each([60, 100, 140, 180, 220, 260, 300], (berry, angle) => berry.Print(Side, 0, 0.96f, Seed, angle))
            .Flaps(Salmon, 1, Outlines.Egg(0.36f, 0.28f), 120, 240).Hides(Side, 0, 0.96f, Finds.Worm(0.28f), 180),
        .. Ring(7, angle => Trimmings.Blade(Leaf, 0.8f, 0.42f, 0.25f).Turn(80, 0).Around(angle, 0.04f, 1.68f)),
        Bent(0.09f, 0.06f, new(0, 1.62f, 0), new(0.02f, 1.94f, 0), new(0.16f, 2.1f, 0)).Paint(Pine),
    ];

    public static MarkRecipe[] Seed => Pictures.Drop(Butter, 0.045f);
}
