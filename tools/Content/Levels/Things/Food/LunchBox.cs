using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class LunchBox
{
    /// <summary>A lunch box, whose lid stands open behind two balls of rice.</summary>
    [Level(267, "lunch box", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Cuboid(2.2f, 0.6f, 1.4f).At(0, 0, 0).Paint(Leaf).Lid(Rose, 1, 4, Flanks).Cover(new(1, 2, Rose), Ends).Lined(Cream, Mint)
            .Each(Flanks, (box, side) => box.Flap(side, Butter, 0, 0.04f, Outlines.Box(0.4f, 0.26f))
                .Print(side, 0, 0, Mirrored(Pictures.Flower(White, Butter, 0.15f).At(0.62f, 0)))
                .Hides(side, 0, 0, Pictures.Minnow(Coral, 0.24f))),
        Cuboid(2.3f, 1.36f, 0.1f).At(0, 0.6f, -0.7f).Turn(-10, 0).Paint(Plum).Cover(new(2, 2, Rose), Back).Thin()
            .Each([-0.34f, 0.34f], (lid, y) => lid.Print(Back, 0, y, Row(2, 1.14f, Pictures.Flower(White, Butter, 0.18f))))
            .Print(Front, 0, 0.42f, Row(5, 0.42f, Pictures.Flower(White, Butter, 0.14f))),
        RiceBall(Faces.Happy(0.16f, 0.07f)).At(-0.54f, 0.61f, -0.06f), RiceBall(Faces.Asleep(0.16f, 0.07f)).At(0.54f, 0.61f, -0.06f),
        .. Pair(side => Trimmings.Berry(Tomato, 0.13f)[0].At(side * 0.9f, 0.58f, 0.54f)),
        Ball(0.13f).At(0, 0.58f, 0.52f).Paint(Butter),
    ]);

    static Block RiceBall(MarkRecipe[] face) =>
        Slab(0.52f, new(-0.44f, 0), new(0.44f, 0), new(0.52f, 0.22f), new(0.14f, 0.96f), new(-0.14f, 0.96f), new(-0.52f, 0.22f))
            .Paint(White)
            .Cover(new(1, 1, White), Front).Lined(Cream).Face(Front, 0, 0.48f, face)
            .Print(Front, 0, 0.12f, Seaweed).Hides(Front, 0, 0.12f, Seaweed);

    static MarkRecipe[] Seaweed => [Bar(Coal, 0, 0, 0.36f, 0.28f)];
}
