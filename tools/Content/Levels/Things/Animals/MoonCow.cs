using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class MoonCow
{
    /// <summary>She has jumped, and landed in the crescent.</summary>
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
        .. Head.Move(0.16f, 0.05f, 0),
    ]);

    const int Slices = 6;

    /// <summary>A part of the crescent, which is thickest in its middle.</summary>
    static Block Slice(int i) =>
        Pulled(0.7f, Rim(i, 1), Rim(i + 0.5f, 1), Rim(i + 1, 1), Rim(i + 1, -1), Rim(i, -1)).Paint(Butter).Cover(new(1, 1, Butter), Flanks)
            .Lined(Honey, Cream);

    static Vector2 Rim(float step, int side)
    {
        var way = Polygon.Direction(float.DegreesToRadians(100 + 38 * step));
        var width = 0.06f + 0.7f * MathF.Sin(MathF.PI * step / Slices);
        return way * (side > 0 ? 1.56f : 1.56f - width);
    }

    static Block[] Head =>
    [
        Bodies.Head(White, Cream, 0.86f, [.. Faces.Eyes(0.2f, 0.085f).At(0, 0.1f), Oval(Rose, 0, -0.16f, 0.3f, 0.15f),
            .. Mirrored(Oval(Cocoa, 0.1f, -0.12f, 0.025f, 0.035f)), Bow(Ink, 0, -0.16f, 0.08f)]),
        .. Pair(side => Bent(0.07f, 0.03f, new(side * 0.28f, 0.73f, 0), new(side * 0.43f, 0.86f, 0), new(side * 0.42f, 1.04f, 0))
            .Paint(Honey)),
        .. Pair(side => Trimmings.Blade(Coal, 0.4f, 0.24f, 0.5f).At(side * 0.54f, 0.52f, 0).Turn(0, -side * 84)),
    ];
}
