using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class PopcornCart
{
    /// <summary>A wagon full of popcorn, with an awning.</summary>
    [Level(177, "popcorn cart", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Wagon,
        .. Popcorn.Heap(9, 0.6f, 1.4f).Concat(Popcorn.Heap(5, 0.32f, 1.64f)).Concat(Popcorn.Heap(1, 0, 1.86f)),
        .. Pair(Wheel).Append(Rod(0.06f, new(-0.62f, 0.48f, -0.9f), new(-0.62f, 0.48f, 0.9f)).Paint(Slate)),
        .. Pair(side => Rod(0.06f, new(0.6f, 0.5f, side * 0.4f), new(0.72f, 0, side * 0.44f)).Paint(Butter)),
        Rod(0.05f, new(0.9f, 1.2f, -0.4f), new(1.56f, 1.4f, -0.36f), new(1.56f, 1.4f, 0.36f), new(0.9f, 1.2f, 0.4f)).Paint(Butter),
        .. Awning,
    ]);

    static Block Wagon =>
        Slab(1.2f, new(-0.9f, 0), new(0.9f, 0), new(1.08f, 1), new(-1.08f, 1)).At(0, 0.42f, 0).Paint(Cream)
            .Lid(White, 1, 2, Flanks).Cover(new(1, 1, White), 1, 3).Lined(Butter, Rose)
            .Each([Back, 1, 3], (wagon, side) => wagon.Print(side, 0, side < 0 ? 0.5f : 0, Row(5, 0.44f, Stripe)))
            .Print(Front, 0, 0.5f, [.. new[] { -0.88f, -0.44f, 0.88f }.SelectMany(x => Stripe.At(x, 0))])
            .Face(Front, 0.22f, 0.54f, [Dot(Butter, 0, 0, 0.37f), .. Faces.Laughing(0.16f, 0.075f, Coral).At(0, 0.05f)]);

    static MarkRecipe[] Stripe => [Bar(Teal, 0, 0, 0.2f, 1.3f)];

    static Block Wheel(int side) =>
        Tube(0.48f, 0.24f).Along(Axis.Front).At(-0.62f, 0.48f, side * 0.84f - 0.12f).Paint(Tomato).Cover(new(1, 4, Tomato))
            .Cover(new(1, 1, Butter), side > 0 ? Cap : Foot).Disc(side > 0 ? Cap : Foot, Tomato, 0, 0, 0.2f).Thin();

    static Block[] Awning =>
    [
        .. Pair(side => Rod(0.05f, new(side * 1, 1.3f, -0.5f), new(side * 1, 2.8f, -0.5f)).Paint(Butter)),
        Slab(2.4f, new(-0.86f, 0), new(0.86f, 0), new(0, 0.6f)).Turn(0, 0, 90).At(0, 2.76f, 0).Paint(Coral)
            .Cover(new(1, 3, Coral, White) { IsPillared = true }, 1, 2).Cover(new(1, 1, Coral), Flanks).Thin(),
        .. from side in new[] { -1, 1 }
           from i in Enumerable.Range(0, 6)
           select Slab(0.06f, [.. Polygon.Round(0.2f, 12).Where(point => point.Y < 0.01f)])
               .At(0.4f * (i - 2.5f), 2.78f, side * 0.82f).Paint(i is 2 or 3 ? White : Coral),
    ];
}
