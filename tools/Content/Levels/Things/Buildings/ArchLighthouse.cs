using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class ArchLighthouse
{
    /// <summary>The sea has washed a gate into its rock.</summary>
    [Level(208, "sea arch", Scale = 1.2f)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.4f).Squash(1.35f, 1, 0.9f),
        .. Enumerable.Range(0, 5).Select(Rock),
        Puck(0.78f, 0.12f).Squash(1, 1, 0.9f).At(0, 1.44f, 0).Paint(Leaf),
        .. Lighthouse.Tower.Varied(Pictures.Star(Butter, 0.22f), (Tomato, Pine), (Navy, Tomato)).Lined(Butter, Mint).Move(0, 1.37f, 0),
        .. Pair(side => Ball(0.22f, 0.7f).At(side * 1.3f, -0.06f, 0.76f).Paint(Toffee)),
        Upright(0.12f, Outlines.Egg(0.5f, 0.22f)).Taper(1.2f).At(0.1f, 0, 0.3f).Paint(Tomato),
        Pulled(0.03f, new(-0.2f, 0), new(0.2f, 0), new(0.04f, 0.46f)).At(0.1f, 0.13f, 0.3f).Paint(White),
    ]);

    /// <summary>One of the five of the arch, from the right to the left.</summary>
    static Block Rock(int i) =>
        Pulled(0.8f, Rim(i, 0.86f), Rim(i, 1.5f), Rim(i + 1, 1.5f), Rim(i + 1, 0.86f)).Paint(Toffee)
            .Cover(new(1, 1, i % 2 == 0 ? Sand : Peach), Flanks).Lined(Coral, Lilac);

    static Vector2 Rim(int step, float radius) => radius * Polygon.Direction(step * MathF.PI / 5);
}
