using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class MarketStall
{
    /// <summary>A market stall with a cat sleeping under its counter.</summary>
    [Level(95, "market stall", Scale = 1.2f, Shells = 3)]
    public static Thing Plain() => new(
    [
        .. Counter,
        .. Crate(Tomato).Move(-0.6f, 0.73f, 0.1f), .. Crate(Honey).Move(0, 0.73f, 0.1f), .. Crate(Plum).Move(0.6f, 0.73f, 0.1f),
        .. Awning,
    ]);

    public static Block[] Counter =>
    [
        Cuboid(1.9f, 0.72f, 0.96f).At(0, 0, 0).Paint(Sand).Lid(Toffee, 2, 4, Front).Cover(new(1, 3, Toffee), Back)
            .Cover(new(1, 1, Toffee), Ends).Lined(Cream, Sky)
            .Print(Front, 0, 0, Row(6, 0.28f, Bar(Cocoa, 0, 0, 0.02f, 0.8f))).Hides(Front, 0, 0, Kitten)
            .Each([-0.46f, 0.46f], (counter, x) => counter.Flap(Front, Cream, x, 0.04f, Outlines.Box(0.5f, 0.32f))
                .Showing(Pictures.Heart(x < 0 ? Tomato : Leaf, 0.08f))),
    ];

    public static Block[] Awning =>
    [
        .. Four((x, z) => Rod(0.04f, new(x * 0.92f, 0.72f, z * 0.43f), new(x * 0.92f, 1.86f, z * 0.43f)).Paint(Cocoa)),
        Slab(2.1f, new(-0.7f, 0), new(0.7f, 0), new(0, 0.56f)).Turn(0, 0, 90).At(0, 1.86f, 0).Paint(White).Cover(new(1, 1, White), Flanks)
            .Cover(new(1, 5, Leaf, White) { IsPillared = true }, 1, 2).Thin(),
        .. from side in new[] { -1, 1 }
           from i in Enumerable.Range(-2, 5)
           select Puck(0.2f, 0.04f).Along(Axis.Front).Squash(1, 1, 0.7f).At(0.42f * i, 1.8f, side * 0.68f - 0.02f)
               .Paint(i % 2 == 0 ? Leaf : White),
    ];

    static MarkRecipe[] Kitten =>
        [.. Mirrored(Shape(Stone, new(0.06f, 0.12f), new(0.22f, 0.02f), new(0.21f, 0.26f))), Oval(Stone, 0, -0.04f, 0.25f, 0.2f),
            .. Faces.Asleep(0.1f, 0.045f).At(0, -0.03f)];

    static Block[] Crate(Tint fruit) =>
    [
        Cuboid(0.52f, 0.28f, 0.56f).At(0, 0, 0).Paint(Sand).Cover(new(1, 1, Butter), Flanks).Lined(Cream),
        .. Four((x, z) => Ball(0.125f).At(x * 0.12f, 0.25f, z * 0.12f).Paint(fruit)), Ball(0.125f).At(0, 0.41f, 0).Paint(fruit),
    ];
}
