using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Panda
{
    /// <summary>A panda with its bamboo.</summary>
    [Level(56, "panda", Scale = 1.1f)]
    public static Thing Plain() => new([Grounds.Mat(Mint, 1.15f), .. Body, .. Bamboo]);

    public static Block[] Body =>
    [
        Bodies.Seated(new(2, 5, White, Coal) { Heights = [1.6f, 1] }, 0.66f, 0.88f).Lined(Leaf)
            .Flaps(Coal, 0.42f, Outlines.Egg(0.36f, 0.46f), 66, 294).Hides(Side, 0, 0.44f, Finds.Foliage(Pine, 0.22f)),
        Bodies.Head(White, Mint, 1.1f, Face).At(0, 0.9f, 0),
        .. Pair(side => Bodies.Pad(Coal, Slate, 0.22f).At(side * 0.56f, 1.84f, -0.12f)),
        .. Pair(side => Puck(0.22f, 0.26f).Along(Axis.Front).At(side * 0.42f, 0.22f, 0.6f).Turn(0, 0, side * 20).Paint(Coal)
            .Disc(Cap, Rose, 0, 0, 0.14f)),
        Ball(0.14f).At(0, 0.02f, -0.68f).Paint(Coal),
    ];

    public static Block[] Bamboo =>
    [
        .. Enumerable.Range(0, 4).Select(i => Puck(0.085f, 0.42f).At(1.02f, 0.41f * i, 0.16f).Paint(i % 2 == 0 ? Leaf : Pine)),
        .. new[] { 0.82f, 1.23f, 1.6f }.Select(y => Trimmings.Blade(Leaf, 0.5f, 0.18f).At(1.04f, y, 0.16f).Turn(0, 70 * y - 128)),
    ];

    static MarkRecipe[] Face =>
    [
        .. Mirrored(Stroke(Coal, 0.115f, new(0.2f, 0.02f), new(0.25f, -0.04f)), Dot(White, 0.21f, 0.01f, 0.066f)),
        .. Faces.Eyes(0.205f, 0.052f),
        .. Faces.Muzzle(White, Ink).At(0, -0.14f)[1..],
    ];
}
