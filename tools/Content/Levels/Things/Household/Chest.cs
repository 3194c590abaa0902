using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Chest
{
    /// <summary>A chest so full that its gold spills out.</summary>
    [Level(52, "chest")]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Sand, 1.36f).Squash(1, 1, 0.85f),
        .. Box,
        Slab(1.7f, new(-0.55f, 0), new(0.55f, 0), new(0.48f, 0.34f), new(0.2f, 0.58f), new(-0.2f, 0.58f), new(-0.48f, 0.34f))
            .Turn(0, -17, 90).At(0, 1, -0.04f).Paint(Toffee).Cover(new(1, 1, Cocoa), Front, Back, 1, 2, 3, 4, 5).Lined(Tomato)
            .Each([1, 2, 3, 4, 5], (lid, side) => lid.Print(side, 0, 0, side == 3 ? Hoops : Straps(0.6f))),
        Rod(0.06f, new(-0.7f, 0.82f, -0.5f), new(0.7f, 0.82f, -0.5f)).Paint(Honey),
        .. new[] { Butter, Tomato, Butter, Teal, Butter, Plum }.Select((tint, i) => Ball(0.14f).At(0.27f * i - 0.68f, 0.76f, 0.38f)
            .Paint(tint)),
        .. Enumerable.Range(0, 5).Select(i => Puck(0.14f, 0.05f).At(0.56f + 0.03f * (i % 2) - 1.2f * (i / 3), i % 3 * 0.05f, 0.86f)
            .Paint(Butter)),
    ]);

    public static Block[] Box =>
    [
        Cuboid(1.7f, 0.8f, 1.1f).Paint(Butter).At(0, 0, 0).Lid(Cocoa, 2, 3, Flanks).Cover(new(1, 1, Cocoa), Ends).Lined(Butter)
            .Each(Flanks, (box, side) => box.Print(side, 0, 0, Straps(0.9f)).Hides(side, 0, 0, Gems))
            .Plate(Front, Butter, 0, 0.08f, Outlines.Rounded(0.5f, 0.5f, 0.12f)).Disc(Front, Honey, 0, 0.08f, 0.19f).OnTop()
            .Each(Ends, (box, side) => box.Flap(side, Butter, 0, 0.06f, Outlines.Egg(0.5f, 0.24f))),
    ];

    public static MarkRecipe[] Straps(float height) => Mirrored(Bar(Butter, 0.56f, 0, 0.16f, height));

    static MarkRecipe[] Hoops => [Bar(Butter, 0, 0.56f, 0.6f, 0.16f), Bar(Butter, 0, -0.56f, 0.6f, 0.16f)];

    static MarkRecipe[] Gems => [.. Finds.Gem(Tomato, 0.24f), .. Mirrored(Finds.Gem(Teal, 0.17f).At(0.48f, 0))];
}
