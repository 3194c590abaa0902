using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Treehouse
{
    [Level(30, "treehouse", Scale = 1.2f, Colors = 7)]
    public static Thing Plain() => new(
    [
        .. Grounds.Lawn(1),
        .. Trunk,
        .. Hut,
        Crown(0.8f, 1.2f, 5).At(0, 2.2f, -0.6f),
        Bent(0.2f, 0.16f, new(0, 0.86f, -0.82f), new(0, 1.5f, -0.96f), new(0, 2.06f, -0.7f)).Paint(Cocoa),
        .. Pair(side => Crown(0.52f, 0.76f, 3).Shallow().At(side * 1.4f, 1.46f, -0.46f)),
        .. Pair(side => Bent(0.13f, 0.1f, new(0, 0.86f, -0.82f), new(side * 1, 0.98f, -0.76f), new(side * 1.4f, 1.4f, -0.46f))
            .Paint(Cocoa)),
        Rod(0.02f, new(1.5f, 1.46f, -0.3f), new(1.5f, 0.84f, -0.3f)).Paint(Cream), Hoop(0.17f, 0.07f).Turn(90, 0).At(1.5f, 0.64f, -0.3f)
            .Paint(Coal),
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
        Cuboid(1, 0.72f, 0.8f).At(0, 0.81f, -0.04f).Paint(Butter).Cover(new(1, 1, Butter) { Inside = [Peach, Sky] }, Front, Left, Right)
            .Each([Front, Back, Left, Right], (hut, side) => hut.Print(side, 0, 0, Planks))
            .Flap(Front, Tomato, 0, -0.06f, Outlines.Door(0.36f, 0.5f))
            .Hang(Right, Cocoa, 0, 0.2f, Hangings.Lantern)
            .Hides(Front, 0, 0, [.. Pictures.Chick(Azure, 0.15f).At(0, 0.06f), Bow(Cocoa, 0, 0.04f, 0.19f, 0.045f)]),
        Props.Gable(Coral, Cream, 1.36f, 0.52f, 0.96f).At(0, 1.55f, -0.04f).Print(Front, 0, 0.2f, Pictures.Porthole(White, 0.11f)),
    ];

    static MarkRecipe[] Planks => [.. new[] { -0.18f, 0, 0.18f }.Select(y => Bar(Honey, 0, y, 1.1f, 0.014f))];

    public static Block Crown(float radius, float height, int plates) =>
        Smooth(new(0.75f * radius, 0), new(radius, 0.3f * height), new(0.86f * radius, 0.68f * height),
            new(0.44f * radius, 0.94f * height), new(0, height))
            .Paint(Pine).Cover(new(1, plates, Leaf) { Inside = [Mint, Butter] }).Tip(Leaf, 0.56f * radius)
            .PrintAround(plates, 0.42f * height,
                [.. Pictures.Scales(Pine, 1, 0.06f).At(-0.1f, 0.06f), .. Pictures.Scales(Pine, 2, 0.06f).At(0.06f, -0.1f)]);
}
