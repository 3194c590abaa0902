using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class MoonCow
{
    /// <summary>A cow that has jumped, and landed in the crescent of the moon.</summary>
    [Level(296, "cow on the moon", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        .. Enumerable.Range(0, Slices).Select(Slice),
        Puck(0.42f, 0.14f).At(0.16f, -0.94f, 0).Paint(White),
        Bodies.Seated(new(1, 4, White), 0.52f, 0.72f).At(0.16f, -0.79f, 0).Lined(Rose, Sky)
            .Flaps(Coal, 0.36f, Outlines.Egg(0.36f, 0.3f), 90, 180).PrintAround(5, 0.5f, [Oval(Coal, 0, 0, 0.13f, 0.1f)], -20)
            .Hides(Side, 0, 0.36f, Pictures.Star(Butter, 0.2f)),
        .. Pair(side => Rod(0.11f, new(0.16f + side * 0.22f, -0.9f, 0.3f), new(0.16f + side * 0.26f, -0.9f, 0.62f),
            new(0.16f + side * 0.26f, -1.14f, 0.7f)).Paint(White)),
        .. Pair(side => Puck(0.14f, 0.14f).At(0.16f + side * 0.26f, -1.3f, 0.7f).Paint(Coal)),
        Puck(0.34f, 0.1f).At(0.16f, -0.07f, 0).Paint(Tomato),
        .. Cow.Head.Varied([], (Cocoa, Coal), (Toffee, Stone), (Butter, Honey)).Shallow().Move(0.16f, 0.05f, 0),
    ]);

    const int Slices = 6;

    /// <summary>A slice of the crescent, which is thickest in the middle.</summary>
    static Block Slice(int i) =>
        Slab(0.7f, Rim(i, 1), Rim(i + 0.5f, 1), Rim(i + 1, 1), Rim(i + 1, -1), Rim(i, -1)).Paint(Butter).Cover(new(1, 1, Butter), Flanks)
            .Lined(Honey, Cream);

    static Vector2 Rim(float step, int side)
    {
        var way = Polygon.Direction(float.DegreesToRadians(100 + 38 * step));
        var width = 0.06f + 0.7f * MathF.Sin(MathF.PI * step / Slices);
        return way * (side > 0 ? 1.56f : 1.56f - width);
    }

}
