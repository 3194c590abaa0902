using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Fish
{
    /// <summary>A fish swimming to the right, over its reef.</summary>
    [Level(2, "fish")]
    public static Thing Plain() => new(
    [
        .. Body,
        .. Tail,
        .. new[] { -0.2f, -0.02f, 0.16f }.Select(x => Trimmings.Blade(Butter, 0.46f + x / 2, 0.26f).At(x + 0.1f, 1.48f + x / 4, 0)
            .Turn(0, 32)),
        Ball(0.06f).At(0.95f, 0.96f, 0.12f).Paint(Glass), Ball(0.085f).At(1.03f, 1.05f, 0.14f).Paint(Glass),
        Rod(0.04f, new(0.8f, 0.9f, 0.14f), new(0.92f, 0.96f, 0.12f)).Paint(Salmon),
        .. Reef,
    ]);

    public static Block[] Body =>
    [
        Smooth(new(0.14f, 0), new(0.44f, 0.42f), new(0.6f, 0.86f), new(0.54f, 1.24f), new(0.3f, 1.54f), new(0, 1.62f))
            .Along(Axis.Right).Squash(0.76f, 1, 1).At(-0.74f, 1, 0).Paint(Coral)
            .Cover(new(3, 4, Coral, White) { Heights = [1.2f, 0.7f, 1.5f] }).Tip(Coral, 0.26f)
            .Each([-90, 90], (body, side) => body
                .Face(Side, 0, 1.2f, [Dot(White, 0, 0, 0.15f), .. Faces.Eye(0, 0.02f, 0.1f)], side)
                .Flap(Side, Butter, 0, 0.66f, Outlines.Egg(0.36f, 0.28f), side * 0.8f)
                .Hides(Side, 0, 0.66f, Bubbles, side)),
    ];

    public static Block[] Tail =>
    [
        Tails.Fin(Butter, new(0.08f, 0.02f), new(-0.26f, 0.5f), new(-0.5f, 0.46f), new(-0.4f, 0.02f)).At(-0.72f, 1, 0),
        Tails.Fin(Butter, new(0.08f, -0.02f), new(-0.4f, -0.02f), new(-0.5f, -0.46f), new(-0.26f, -0.5f)).At(-0.72f, 1, 0),
    ];

    public static Block[] Reef =>
    [
        Grounds.Mat(Sand, 0.62f),
        Trimmings.Blade(Leaf, 0.72f, 0.16f, 0.6f).At(-0.14f, 0, 0).Turn(0, 6), Trimmings.Blade(Pine, 0.42f, 0.14f).At(-0.36f, 0, 0.2f)
            .Turn(0, 24),
        Trimmings.Blade(Leaf, 0.4f, 0.14f).At(0.42f, 0, -0.12f).Turn(0, -18),
        Ball(0.13f).At(0.16f, -0.04f, 0.3f).Paint(Rose), Ball(0.09f).At(0.34f, -0.03f, 0.26f).Paint(Lilac),
    ];

    static MarkRecipe[] Bubbles => [Dot(Glass, 0.12f, 0.04f, 0.11f), Dot(Glass, -0.1f, 0.12f, 0.075f), Dot(Glass, -0.1f, -0.1f, 0.05f)];
}
