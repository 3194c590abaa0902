using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Turtle
{
    /// <summary>A turtle that wears pyjamas under its shell.</summary>
    [Level(24, "turtle", Scale = 1.1f)]
    public static Thing Plain() => new([.. Body]);

    public static Block[] Body =>
    [
        Puck(0.94f, 0.16f).At(0, 0.24f, -0.3f).Paint(Sand),
        Dome(0.84f, 0.9f).At(0, 0.41f, -0.3f).Paint(Sky).Cover(new(2, 5, Pine) { Inside = [Butter] }).Tip(Pine, 0.34f)
            .PrintAround(5, 0.24f, Shield(0.18f), 72).PrintAround(5, 0.62f, Shield(0.13f), 36).Print(Cap, 0, 0, Shield(0.2f))
            .Each([108, 252], (shell, side) => shell.Flap(Side, Sand, 0, 0.34f, Outlines.Egg(0.36f, 0.3f), side))
            .Each([40, 100, 160, 220, 280, 340],
                (shell, side) => shell.Hides(Side, 0, 0.35f, Pictures.Star(White, 0.14f), side)),
        Rod(0.15f, new(0, 0.26f, 0.5f), new(0, 0.26f, 1)).Paint(Leaf),
        Smooth(new(0.3f, 0), new(0.46f, 0.2f), new(0.46f, 0.46f), new(0.26f, 0.72f), new(0, 0.78f)).Squash(1.1f, 1, 0.95f)
            .At(0, 0.41f, 1.1f)
            .Paint(Leaf).Cover(new(1, 3, Leaf) { Inside = [Mint] }).Tip(Leaf, 0.22f).Shallow()
            .Face(Side, 0, 0.38f, Faces.Happy(0.15f, 0.072f)),
        .. Four((x, z) => Bent(0.15f, 0.19f, new(x * 0.56f, 0.2f, z * 0.5f - 0.3f), new(x * 0.78f, 0.08f, z * 0.66f - 0.3f)).Paint(Leaf)),
        Bent(0.1f, 0.03f, new(0, 0.26f, -1.14f), new(0.04f, 0.28f, -1.4f), new(0.14f, 0.4f, -1.5f)).Paint(Leaf),
    ];

    static MarkRecipe[] Shield(float size) => [Shape(Mint, Polygon.Round(size, 6)), Shape(Leaf, Polygon.Round(0.72f * size, 6))];
}
