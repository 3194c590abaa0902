using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Noodles
{
    /// <summary>Chopsticks lifting noodles out of a bowl.</summary>
    [Level(88, "noodles", Scale = 1.1f)]
    public static Thing Plain() => new([.. Bowl, .. Toppings]);

    public static Block[] Bowl =>
    [
        Tube(0.52f, 0.14f, 0.48f).Paint(Tomato),
        Smooth(new(0.52f, 0), new(0.86f, 0.36f), new(1, 0.94f)).At(0, 0.15f, 0).Paint(Cream)
            .Cover(new(2, 6, Azure, Navy) { Heights = [1, 1.6f] }).Lined(Cream)
            .Face(Side, 0, 0.58f, [Oval(Cream, 0, -0.03f, 0.31f, 0.21f), .. Faces.Asleep(0.14f, 0.065f)], 10)
            .Flaps(Cream, 0.6f, Outlines.Egg(0.38f, 0.26f), 70, 190, 310).Hides(Side, 0, 0.56f, Finds.Spiral(Coral, 0.22f, 0.02f), 180),
        Hoop(1.02f, 0.06f).At(0, 1.14f, 0).Paint(White), Dome(0.96f, 0.16f).At(0, 1.1f, 0).Paint(Butter),
    ];

    public static Block[] Toppings =>
    [
        Puck(0.33f, 0.12f).Along(Axis.Front).At(0.54f, 1.42f, 0.3f).Turn(-35, 0, 20).Paint(White).Disc(Cap, White, 0, 0.04f, 0.27f)
            .Showing([Dot(Honey, 0, 0, 0.15f)]),
        Puck(0.28f, 0.1f).Along(Axis.Front).At(-0.52f, 1.4f, 0.4f).Turn(-35, 0).Paint(White).Disc(Cap, White, 0, 0, 0.25f)
            .Showing(Finds.Spiral(Coral, 0.2f, 0.02f)),
        Cuboid(0.5f, 0.66f, 0.06f).At(0.5f, 1.12f, -0.54f).Turn(-10, -10).Paint(Pine).Cover(new(1, 1, Pine), Flanks).Thin(),
        .. new[] { -0.3f, -0.19f, -0.08f, 0.03f }.Select(x =>
            Rod(0.045f, new(x, 1.2f, 0.14f), new(x + 0.04f, 1.6f, 0.04f), new(x, 2.04f + 0.14f * x, 0.04f),
                new(x, 2.1f + 0.14f * x, -0.14f), new(x - 0.03f, 1.6f, -0.18f)).Paint(Butter)),
        .. Pair(side => Bent(0.028f, 0.05f, new(-0.62f, 1.96f, -0.06f + side * 0.03f),
            new(1.16f, 2.2f + side * 0.1f, -0.06f + side * 0.05f)).Paint(Tomato)),
    ];
}
