using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Popcorn
{
    [Level(78, "popcorn", Scale = 1.1f)]
    public static Thing Plain() => new([.. Tub]);

    static Block[] Tub =>
    [
        Upright(1.4f, Outlines.Box(1, 0.9f)).Taper(1.36f).At(0, 0, 0).Paint(Cream).Lid(White, 3, 2, 0).Cover(new(3, 2, White), 1, 3)
            .Cover(new(2, 2, White), 2)
            .Lined(Butter)
            .Each([1, 2, 3], (tub, side) => tub.Print(side, 0, 0, Stripes))
            .Print(0, 0, 0, [.. Stripes, Dot(Butter, 0, 0, 0.38f), .. Faces.Laughing(0.16f, 0.075f, Coral).At(0, 0.04f)])
            .Flap(1, Azure, 0, 0.2f, Outlines.Egg(0.44f, 0.28f))
            .Flap(2, Azure, 0, 0.2f, Outlines.Box(0.5f, 0.28f)).Hides(0, 0, 0, Cob),
        .. Heap(9, 0.54f, 1.38f), .. Heap(5, 0.3f, 1.62f), .. Heap(1, 0, 1.86f),
    ];

    static MarkRecipe[] Stripes =>
        [.. new[] { -1, 0, 1 }.Select(i => Shape(Tomato, new(0.34f * i - 0.08f, -0.72f), new(0.34f * i + 0.08f, -0.72f),
            new(0.47f * i + 0.11f, 0.72f), new(0.47f * i - 0.11f, 0.72f)))];

    static MarkRecipe[] Cob =>
        [Oval(Honey, 0, 0.04f, 0.15f, 0.38f), .. Mirrored(Stroke(Leaf, 0.06f, new(0, -0.36f), new(0.14f, -0.2f), new(0.2f, 0.04f)))];

    public static IEnumerable<Block> Heap(int count, float radius, float y) => Polygon.Round(radius, count).SelectMany((place, i) => new[]
    {
        Ball(0.19f).At(place.X, y, 0.9f * place.Y).Paint(i % 3 == 0 ? Butter : Cream),
        Ball(0.1f).At(1.2f * place.X + 0.08f, y + 0.24f, 1.1f * place.Y).Paint(White),
        Ball(0.1f).At(1.2f * place.X - 0.1f, y + 0.16f, 1.1f * place.Y + 0.1f).Paint(Vanilla),
    });
}
