using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CupHedgehog
{
    /// <summary>A hedgehog that fits exactly into a teacup.</summary>
    [Level(293, "hedgehog in a cup", Scale = 1.1f, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Dish(White, 0.96f),
        Smooth(new(0.56f, 0), new(0.88f, 0.34f), new(0.98f, 0.96f)).Paint(Rose).Cover(new(2, 6, Rose) { IsPillared = true })
            .Lined(Cream, Mint)
            .Each([60, 120, 240, 300], (cup, angle) => cup.Print(Side, 0, 0.62f, Pictures.Heart(White, 0.13f), angle))
            .Flaps(Butter, 0.62f, Outlines.Egg(0.4f, 0.32f), 0, 180)
            .Hides(Side, 0, 0.5f, Finds.Foliage(Leaf, 0.22f)),
        Hoop(0.98f, 0.06f).At(0, 1, 0).Paint(White),
        Rod(0.08f, new(1.02f, 0.94f, 0), new(1.44f, 0.9f, 0), new(1.42f, 0.46f, 0), new(0.88f, 0.26f, 0)).Paint(White),
        Puck(0.94f, 0.05f).At(0, 0.96f, 0).Paint(Toffee),
        .. Hedgehog.Trunk(0.46f).Varied([]).Move(0, 0.74f, -0.04f),
        .. Pair(side => Ball(0.14f, 0.8f).At(side * 0.5f, 1, 0.8f).Paint(Peach)),
    ]);
}
