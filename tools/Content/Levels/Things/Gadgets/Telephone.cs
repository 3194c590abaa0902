using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Telephone
{
    /// <summary>A telephone whose dial is a pile of discs.</summary>
    [Level(82, "telephone", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        .. Body,
        .. Receiver,
        Rod(0.03f, [.. Enumerable.Range(0, 22)
            .Select(i => new Vector3(1.14f + 0.08f * MathF.Cos(1.57f * i), 1.04f - 0.047f * i, 0.08f * MathF.Sin(1.57f * i)))])
            .Paint(Cream),
        Rod(0.03f, new(1.14f, 0.05f, 0.08f), new(0.8f, 0.05f, 0.1f)).Paint(Cream),
    ]);

    public static Block[] Body =>
    [
        Cuboid(1.66f, 0.1f, 1.46f).At(0, 0, 0).Paint(Cream),
        Upright(1.06f, Outlines.Box(1.5f, 1.3f)).Taper(0.62f).At(0, 0.11f, 0).Paint(Rose).Cover(new(2, 2, Rose), 0, 2)
            .Lid(Rose, 2, 2, 1, 3).Lined(Butter)
            .Disc(0, Cream, 0, -0.02f, 0.46f).Showing([.. Polygon.Round(0.37f, 10).Select(hole => Dot(Salmon, hole.X, hole.Y, 0.065f))])
            .Disc(0, Coral, 0, -0.02f, 0.26f).OnTop().Disc(0, White, 0, -0.02f, 0.14f).OnTop()
            .Each([1, 2, 3], (body, side) => body.Flap(side, Cream, 0, -0.1f, Outlines.Egg(0.5f, 0.28f)))
            .Hides(0, 0, 0, Row(2, 0.4f, Finds.Bell(0.18f))),
    ];

    public static Block[] Receiver =>
    [
        .. Pair(side => Rod(0.06f, new(side * 0.26f, 1.16f, 0), new(side * 0.28f, 1.52f, 0)).Paint(Cream)),
        Rod(0.16f, new(-0.86f, 1.52f, 0), new(-0.46f, 1.66f, 0), new(0.46f, 1.66f, 0), new(0.86f, 1.52f, 0)).Paint(Coral),
        .. Pair(side => Tube(0.34f, 0.34f, 0.24f).At(side * 1, 1.04f, 0).Turn(0, -side * 14).Paint(Coral).Cover(new(1, 4, Coral)).Thin()),
    ];
}
