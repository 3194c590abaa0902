using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Zebra
{
    /// <summary>A toy zebra on wheels, with a cord to pull it by.</summary>
    [Level(284, "zebra", Scale = 1.15f, Colors = 7)]
    public static Thing Variant() => new(
    [
        Props.Box(Leaf, 2.1f, 0.36f, 0.96f, 2).At(0, -0.36f, 0)
            .Each(Flanks, (cart, side) => cart.Print(side, 0, 0, Pictures.Star(Butter, 0.12f))),
        .. new[] { -0.7f, 0.7f }.SelectMany(x => Wheels.Axle(x, 0.56f, 0.32f, Butter, Tomato)).Move(0, -0.62f, 0),
        Rod(0.025f, new(1, -0.2f, 0), new(1.4f, -0.24f, 0), new(1.66f, -0.5f, 0.2f)).Paint(Cream),
        Ball(0.14f).At(1.7f, -0.66f, 0.22f).Paint(Tomato),
        .. Four((x, z) => RockingHorse.Leg(z, White, new(x * 0.24f, 0.66f), new(x * 0.64f, 0.66f), new(x * 0.62f, 0), new(x * 0.32f, 0))
            .Print(z > 0 ? Front : Back, 0, 0,
                [Bar(Coal, 0, 0.04f, 2, 0.16f), Bar(Coal, 0, 0.3f, 2, 0.07f), Bar(Coal, 0, 0.48f, 2, 0.07f)])),
        Body,
        .. Neck,
        .. RockingHorse.Head.Varied([], Coat).Lean(-6).Swivel(-30).Move(0.5f, 2.3f, -0.2f),
        .. RockingHorse.Curls.Select((at, i) => RockingHorse.Curl(at, i, i % 2 == 0 ? Coal : White, i % 2 == 0 ? White : Coal)),
        .. Pair(side => Trimmings.Blade(White, 0.36f, 0.2f, 0.7f).At(0.56f, 2.74f, side * 0.2f).Turn(side * 14, 0)),
        Bent(0.05f, 0.07f, new(-0.72f, 1.1f, 0), new(-0.96f, 1.14f, 0), new(-1.08f, 0.8f, 0)).Paint(White),
        Ball(0.15f, 1.3f).At(-1.1f, 0.48f, 0).Paint(Coal),
    ]);

    static Block[] Neck
    {
        get
        {
            var parts = RockingHorse.Neck.Varied([], (Cream, White), (Vanilla, White));
            parts[^1].PrintAround(2, 0.13f, [Bar(Coal, 0, 0, 1.2f, 0.07f)]).PrintAround(2, 0.35f, [Bar(Coal, 0, 0, 1.2f, 0.07f)]);
            return parts;
        }
    }

    static Block Body =>
        Smooth(new(0, 0), new(0.36f, 0.08f), new(0.53f, 0.4f), new(0.5f, 0.8f), new(0.52f, 1.2f), new(0.34f, 1.52f), new(0, 1.6f))
            .Along(Axis.Right).At(-0.8f, 0.9f, 0).Paint(White)
            .Cover(new(2, 3, White) { IsPillared = true }).Tip(White, 0.4f).Cover(new(1, 1, White), Foot).Lined(Sky, Butter)
            .Each([90, 270], (body, side) => body.Print(Side, 0, 0.8f, Row(5, 0.28f, Stripe(0.7f, 0.95f)), side)
                .Hides(Side, 0, 0.8f, Row(3, 0.4f, Pictures.Heart(Coal, 0.14f)), side));

    static MarkRecipe Stripe(float top, float length) => Shape(Coal, new(-0.08f, top), new(0.02f, top - length), new(0.08f, top));

    static (Tint, Tint)[] Coat => [(Cream, White), (Vanilla, Slate), (Toffee, Coal)];
}
