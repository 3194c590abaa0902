using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class EggCart
{
    /// <summary>A rabbit bringing painted eggs.</summary>
    [Level(249, "egg cart", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1.1f).Squash(1.8f, 1, 0.9f).Move(0.9f, 0, 0),
        .. Rabbit.Body.Concat(Rabbit.Head).Concat(Rabbit.Paws).ToArray().Varied(Pictures.Chick(Butter, 0.2f), (White, Sand))
        .Lined(Vanilla, Mint),
        Props.Box(Teal, 1.3f, 0.5f, 0.9f, 2).At(1.86f, 0.3f, 0)
            .Each(Flanks, (cart, side) => cart.Print(side, 0, 0.04f, Row(2, 0.84f, Pictures.Flower(White, Butter, 0.1f)))),
        .. Wheels.Axle(1.86f, 0.53f, 0.29f, Butter, Cocoa), Rod(0.04f, new(1.24f, 0.28f, 0.2f), new(0.5f, 0.04f, 0.5f)).Paint(Cocoa),
        Egg(Rose, White).At(1.48f, 0.81f, 0), Egg(Butter, Plum).At(2.26f, 0.81f, 0),
    ]);

    static Block Egg(Tint shell, Tint pattern) =>
        Smooth(new(0.2f, 0), new(0.31f, 0.26f), new(0.24f, 0.6f), new(0, 0.8f)).Paint(shell).Cover(new(1, 3, shell)).Tip(shell, 0.18f)
            .Thin()
            .PrintAround(9, 0.34f, [Stroke(pattern, 0.025f, new(-0.12f, 0.05f), new(0, -0.05f), new(0.12f, 0.05f))]);
}
