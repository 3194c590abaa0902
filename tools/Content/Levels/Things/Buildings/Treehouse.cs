using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Treehouse
{
    [Level(30, "treehouse", Scale = 1.2f)]
    public static Thing Plain() => new(
    [
        .. Grounds.Lawn(1),
        .. Trunk,
        .. Hut,
        Crown(0.68f, 0.92f, 5).At(0, 1.63f, -0.04f),
        .. Pair(side => Crown(0.4f, 0.62f, 4).Thin().At(side * 1.26f, 1.2f, -0.2f)),
        .. Pair(side => Bent(0.1f, 0.08f, new(side * 0.66f, 0.8f, -0.5f), new(side * 1.1f, 0.88f, -0.4f), new(side * 1.26f, 1.14f, -0.2f))
            .Paint(Cocoa)),
        .. new[] { 0.24f, 0.54f }.Select(x => Rod(0.025f, new(x, 0.76f, 0.66f), new(x, 0, 0.8f)).Paint(Cream)),
        .. new[] { 0.16f, 0.36f, 0.56f }.Select(y => Rod(0.022f, new(0.24f, y, 0.8f - 0.18f * y), new(0.54f, y, 0.8f - 0.18f * y))
            .Paint(Cream)),
    ]);

    public static Block[] Trunk =>
    [
        Tube(0.44f, 0.7f, 0.38f).At(0, 0, -0.1f).Cover(new(1, 5, Cocoa) { Inside = [Sand, Toffee] })
            .Print(Side, 0, 0.36f, [Oval(Toffee, 0, 0, 0.11f, 0.15f), Oval(Ink, 0, 0, 0.07f, 0.11f)]),
    ];

    public static Block[] Hut =>
    [
        Cuboid(1.6f, 0.09f, 1.3f).At(0, 0.71f, 0).Paint(Toffee),
        Cuboid(1, 0.72f, 0.8f).At(0, 0.81f, -0.04f).Cover(new(1, 1, Butter) { Inside = [Peach, Sky] }, Front, Back, Left, Right)
            .Each([Front, Back, Left, Right], (hut, side) => hut.Print(side, 0, 0, Planks))
            .Flap(Front, Tomato, 0, -0.06f, Outlines.Door(0.36f, 0.5f))
            .Flap(Back, Sky, 0, 0.02f, Outlines.Box(0.32f, 0.3f))
                .Showing(Pictures.Bars(White, 0.16f))
            .Hides(Front, 0, 0, [.. Pictures.Chick(Azure, 0.15f).At(0, 0.06f), Bow(Cocoa, 0, 0.04f, 0.19f, 0.045f)]),
        Cuboid(1.24f, 0.08f, 1.06f).At(0, 1.545f, -0.04f).Paint(Coral),
    ];

    static MarkRecipe[] Planks => [.. new[] { -0.18f, 0, 0.18f }.Select(y => Bar(Honey, 0, y, 1.1f, 0.014f))];

    static Block Crown(float radius, float height, int plates) =>
        Smooth(new(0.75f * radius, 0), new(radius, 0.3f * height), new(0.86f * radius, 0.68f * height),
            new(0.44f * radius, 0.94f * height), new(0, height))
            .Paint(Pine).Cover(new(1, plates, Leaf) { Inside = [Mint, Butter] }).Tip(Leaf, 0.56f * radius)
            .PrintAround(plates, 0.42f * height,
                [.. Pictures.Scales(Pine, 1, 0.06f).At(-0.1f, 0.06f), .. Pictures.Scales(Pine, 2, 0.06f).At(0.06f, -0.1f)]);
}
