using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Zebra
{
    /// <summary>A toy on wheels, with a cord to pull it by.</summary>
    [Level(284, "zebra", Scale = 1.1f, Colors = 7)]
    public static Thing Variant() => new(
    [
        Props.Box(Leaf, 1.9f, 0.36f, 1.04f, 2).At(0, 0.2f, 0)
            .Each(Flanks, (cart, side) => cart.Print(side, 0, 0, Pictures.Star(Butter, 0.12f))),
        .. Wheels.Axle(-0.66f, 0.6f, 0.24f, Butter, Tomato), .. Wheels.Axle(0.66f, 0.6f, 0.24f, Butter, Tomato),
        Rod(0.025f, new(0.92f, 0.58f, 0), new(1.3f, 0.5f, 0), new(1.5f, 0.14f, 0.2f)).Paint(Cream),
        Ball(0.13f).At(1.52f, 0, 0.22f).Paint(Tomato),
        .. Animal.Move(0, 0.56f, 0),
    ]);

    static Block[] Animal =>
    [
        .. Bodies.Legs(White, Coal, new(0.48f, 0.2f), 0.12f, 0.42f),
        Pulled(0.72f, Outlines.Rounded(1.46f, 0.7f, 0.24f)).At(0, 0.77f, 0).Paint(White).Lid(White, 2, 3, Flanks).Lined(Sky, Butter)
            .Each(Flanks, (body, side) => body.Print(side, 0, 0, Row(5, 0.26f, Stripe(0.36f, 0.62f)))
                .Hides(side, 0, 0, Row(3, 0.4f, Pictures.Heart(Coal, 0.14f))).Flap(side, Tomato, 0, 0.16f, Outlines.Box(0.36f, 0.24f))),
        .. Forehand().Move(-0.1f, -0.3f, 0),
        Bent(0.05f, 0.12f, new(-0.72f, 0.94f, 0), new(-0.98f, 0.96f, 0), new(-1.08f, 0.56f, 0)).Paint(Coal),
    ];

    static Block[] Forehand()
    {
        var parts = RockingHorse.Forehand.Varied([], (Cream, White), (Azure, Coal), (Tomato, Coal)).Lined(Sky, Butter);
        parts[0].Each(Flanks, (neck, side) => neck.Print(side, 0, 1.64f, [Bar(Coal, 0, 0.1f, 2, 0.08f), Bar(Coal, 0, -0.1f, 2, 0.08f)]));
        return parts;
    }

    static MarkRecipe Stripe(float top, float length) => Shape(Coal, new(-0.08f, top), new(0.02f, top - length), new(0.08f, top));
}
