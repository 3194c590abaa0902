using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class WateringCan
{
    /// <summary>A watering can pouring water on a flower.</summary>
    [Level(67, "watering can", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        Grounds.Mat(Leaf, 1).Squash(1.45f, 1, 0.9f).Move(0.3f, 0, 0),
        .. Can,
        Rod(0.025f, new(1.44f, 0, 0.3f), new(1.46f, 0.4f, 0.3f)).Paint(Pine),
        .. Polygon.Round(0.12f, 5).Select(petal => Ball(0.08f).At(1.46f + petal.X, 0.36f + petal.Y, 0.32f).Paint(Rose)), Ball(0.07f)
        .At(1.46f, 0.37f, 0.37f).Paint(Butter),
    ]);

    public static Block[] Can =>
    [
        Tube(0.7f, 1.2f, 0.6f).Paint(Azure).Cover(new(2, 6, Sky) { IsPillared = true, Heights = [1, 1.6f] }).Lid(Azure, 2, 2, Cap)
            .Lined(Mint)
            .Print(Side, 0, 0.76f, Pictures.Flower(White, Butter, 0.24f)).PrintAround(6, 0.08f, [Bar(Azure, 0, 0, 0.76f, 0.1f)])
            .Flaps(Leaf, 0.76f, Outlines.Egg(0.36f, 0.3f), 55, 180, 305).Hides(Side, 0, 0.6f, Frog),
        Bent(0.14f, 0.08f, new(0.66f, 0.32f, 0), new(1.3f, 1.14f, 0)).Paint(Azure),
        Tube(0.09f, 0.26f, 0.3f).Turn(0, -52).At(1.28f, 1.12f, 0).Paint(Butter).Pile(Cap, 0, 0, 0.28f, Honey, Butter),
        Rod(0.07f, new(-0.62f, 1.06f, 0), new(-1.02f, 1.16f, 0), new(-1.2f, 0.76f, 0), new(-1.02f, 0.34f, 0), new(-0.7f, 0.24f, 0))
            .Paint(Azure),
        Rod(0.06f, new(-0.63f, 1.16f, 0), new(-0.48f, 1.72f, 0), new(0, 1.92f, 0), new(0.48f, 1.72f, 0), new(0.63f, 1.16f, 0)).Paint(Azure),
    ];

    static MarkRecipe[] Frog =>
        [.. Mirrored(Dot(Leaf, 0.13f, 0.14f, 0.1f)), Oval(Leaf, 0, -0.03f, 0.27f, 0.18f), .. Faces.Eyes(0.13f, 0.045f)
            .At(0, 0.14f), Bow(Ink, 0, 0.04f, 0.14f)];
}
