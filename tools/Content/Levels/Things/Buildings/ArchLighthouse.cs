using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class ArchLighthouse
{
    const int Rocks = 5;

    /// <summary>A lighthouse on a rock through which the sea has washed an arch.</summary>
    [Level(208, "sea arch")]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.08f).Squash(1.34f, 1, 0.92f),
        .. Enumerable.Range(0, Rocks).Select(Rock),
        Puck(0.66f, 0.12f).At(0, 1.21f, 0).Paint(Leaf),
        Tube(0.58f, 0.82f, 0.46f).At(0, 1.32f, 0).Paint(Sand).Cover(new(2, 3, Pine, White)).Lined(Butter, Mint)
            .Plate(Side, Tomato, 0, 0.24f, Outlines.Door(0.3f, 0.4f))
            .Each([110, 220], (tower, side) => tower.Flap(Side, Sky, 0, 0.56f, Outlines.Box(0.34f, 0.26f), side)
                .Showing(Pictures.Bars(White, 0.17f)))
            .Hides(Side, 0, 0.4f, Pictures.Star(Butter, 0.22f)),
        .. Lighthouse.Lantern.Varied([], (Tomato, Pine), (Navy, Tomato)).Move(0, -1.465f, 0).Sized(1.1f).Move(0, 2.145f, 0),
        .. Pair(side => Ball(0.18f, 0.7f).At(side * 0.94f, -0.06f, 0.68f).Paint(Toffee)),
        Upright(0.12f, Outlines.Egg(0.46f, 0.2f)).Taper(1.2f).At(0.06f, 0, 0.34f).Paint(Tomato),
        Slab(0.03f, new(-0.18f, 0), new(0.18f, 0), new(0.04f, 0.4f)).At(0.06f, 0.13f, 0.34f).Paint(White),
    ]);

    /// <summary>One of the rocks in the arch, counted from right to left.</summary>
    static Block Rock(int i) =>
        Slab(0.8f, Rim(i, 0.66f), Rim(i, 1.26f), Rim(i + 1, 1.26f), Rim(i + 1, 0.66f)).Paint(Toffee)
            .Cover(new(1, 1, i % 2 == 0 ? Sand : Peach), i == Rocks / 2 ? Flanks : [.. Flanks, 1]).Lined(Coral, Lilac).Shallow();

    static Vector2 Rim(int step, float radius) => radius * Polygon.Direction(step * MathF.PI / Rocks);
}
