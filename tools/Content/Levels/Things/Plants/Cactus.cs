using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Cactus
{
    /// <summary>A cactus waving at the player.</summary>
    [Level(16, "cactus", Scale = 1.15f)]
    public static Thing Plain() => new([.. Pot, .. Stem, .. Blossom]);

    public static Block[] Pot =>
    [
        Tube(0.44f, 0.52f, 0.56f).At(0, 0, 0).Paint(Coral).Cover(new(1, 5, Coral) { Inside = [Sand] })
            .PrintAround(16, 0.26f, [Stroke(Cream, 0.02f, new(-0.098f, 0.05f), new(0, -0.05f), new(0.098f, 0.05f))])
            .Each([20, 200], (pot, side) => pot.Flap(Side, Cream, 0, 0.26f, Outlines.Box(0.36f, 0.2f), side)
                .Showing(Pictures.Heart(Coral, 0.04f)))
            .Hides(Side, 0, 0.26f, Pictures.Drop(Azure, 0.18f)),
        Puck(0.66f, 0.18f).At(0, 0.53f, 0).Paint(Salmon).Print(Cap, 0, 0, [Dot(Cocoa, 0, 0, 0.56f)]),
    ];

    public static Block[] Stem =>
    [
        Smooth(new(0.36f, 0), new(0.43f, 0.3f), new(0.46f, 0.7f), new(0.38f, 1.04f), new(0.22f, 1.18f), new(0.12f, 1.21f))
            .At(0, 0.71f, 0).Paint(Pine).Cover(new(2, 4, Leaf) { IsPillared = true, Heights = [1, 1.7f], Inside = [Mint] })
            .Face(Side, 0, 0.88f, Faces.Winking(0.145f, 0.07f))
            .PrintAround(4, 0.24f, Spines).Each([90, 180, 270], (stem, side) => stem.Print(Side, 0, 0.8f, Spines, side)),
        Bent(0.13f, 0.16f, new(0.3f, 1.02f, -0.28f), new(0.66f, 1.04f, -0.3f), new(0.84f, 1.24f, -0.26f), new(0.85f, 1.6f, -0.2f))
            .Paint(Leaf),
        Bent(0.12f, 0.15f, new(-0.3f, 0.96f, -0.28f), new(-0.66f, 0.98f, -0.24f), new(-0.86f, 1.14f, -0.04f), new(-0.9f, 1.42f, 0.08f))
            .Paint(Leaf),
    ];

    public static Block[] Blossom =>
    [
        .. Ring(6, angle => Trimmings.Blade(Rose, 0.32f, 0.2f, 0.5f).Turn(52, 0).Around(angle, 0.03f, 1.98f)),
        Ball(0.1f, 1.2f).At(0, 1.9f, 0).Paint(Butter),
    ];

    static MarkRecipe[] Spines => [.. Spine.At(-0.12f, 0.04f), .. Spine.At(0.12f, -0.04f)];

    static MarkRecipe[] Spine => [Stroke(Cream, 0.009f, new(-0.03f, 0.05f), new(0, 0), new(0.03f, 0.05f))];
}
