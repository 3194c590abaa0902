using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Snail
{
    /// <summary>A snail creeping to the right. The coils of its house lie on top of one another.</summary>
    [Level(54, "snail", Scale = 1.1f)]
    public static Thing Plain() => new([Grounds.Mat(Leaf, 1.1f).Squash(1.4f, 1, 0.7f), .. Sole, .. House, .. Head]);

    public static Block[] Sole =>
    [
        Bent(0.08f, 0.24f, new(-1.36f, 0.1f, 0), new(-0.6f, 0.13f, 0), new(0.5f, 0.16f, 0), new(0.96f, 0.3f, 0), new(1.04f, 0.66f, 0))
            .Paint(Butter),
    ];

    public static Block[] House =>
    [
        Rod(0.2f, new(-0.56f, 0.26f, 0), new(-0.16f, 0.26f, 0)).Paint(Butter),
        Smooth(new(0.64f, 0), new(0.76f, 0.2f), new(0.76f, 0.46f), new(0.64f, 0.66f)).Along(Axis.Front).At(-0.36f, 1.04f, -0.33f)
            .Paint(Lilac)
            .Cover(new(1, 7, Lilac)).Cover(new(1, 2, Lilac), Cap, Foot).Lined(Mint).PrintAround(14, 0.33f, [Bar(Plum, 0, 0, 0.03f, 0.7f)])
            .Each([Cap, Foot], (house, side) => house.Disc(side, Plum, 0.05f, -0.04f, 0.48f).Disc(side, Rose, 0.1f, 0.03f, 0.33f).OnTop()
                .Flap(side, White, 0.06f, 0.06f, Outlines.Egg(0.34f, 0.32f)).OnTop().Hides(side, 0, 0, Sofa)),
    ];

    public static Block[] Head =>
    [
        Bodies.Head(Butter, Cream, 0.72f, Faces.Happy(0.2f, 0.095f, Coral)).At(1.06f, 0.86f, 0.04f),
        .. Bodies.Both(side => Bodies.Feeler(Butter, Coral, new(1.06f + side * 0.22f, 1.32f, 0), new(side * 0.16f, 0.58f, 0))),
    ];

    static MarkRecipe[] Sofa =>
        [Patch(Coral, 0, 0.06f, 0.56f, 0.32f), Patch(Salmon, 0, -0.1f, 0.56f, 0.16f),
            .. Mirrored(Patch(Tomato, 0.32f, -0.06f, 0.14f, 0.28f))];
}
