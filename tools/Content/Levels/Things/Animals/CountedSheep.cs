using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CountedSheep
{
    /// <summary>It leaps a fence by night, to be counted.</summary>
    [Level(286, "sheep on a fence", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Navy, 1).Squash(1.4f, 1, 0.8f),
        .. Enumerable.Range(-2, 5).Select(i => Picket.At(0.5f * i, 0, 0.24f)),
        .. new[] { 0.22f, 0.62f }.Select(y => Cuboid(2.5f, 0.1f, 0.08f).At(0, y, 0.15f).Paint(Cocoa)),
        .. Fleece.Move(0.1f, 0.66f, -0.1f),
        .. Head.Move(-0.34f, 2.08f, 0.1f),
        Tube(0.26f, 0.14f).At(-0.26f, 1.94f, 0.04f).Paint(White),
        Ball(0.17f).At(1.12f, 1.38f, -0.1f).Paint(White),
    ]);

    static Block[] Fleece =>
    [
        .. Four((x, z) => Bent(0.1f, 0.09f, new(x * 0.4f, 0.42f, z * 0.24f), new(x * 0.86f, 0.16f, z * 0.24f)).Paint(Slate)),
        Bodies.Seated(new(1, 5, White), 0.68f, 0.82f).Squash(1.3f, 1, 1).At(0, 0.46f, 0).Lined(Lilac, Sky)
            .PrintAround(12, 0.18f, Pictures.Scales(Plum, 1, 0.1f)).PrintAround(10, 0.66f, Pictures.Scales(Plum, 1, 0.1f))
            .Flaps(Lilac, 0.4f, Outlines.Egg(0.36f, 0.3f), 0, 144).Hides(Side, 0, 0.42f, Pictures.Moon(Butter, 0.22f)),
        .. new[] { -0.22f, 0.04f, 0.28f }.Select(z => Ball(0.17f).At(0.5f - 0.3f * MathF.Abs(z), 1.2f, z).Paint(White)),
    ];

    static Block Picket =>
        Pulled(0.1f, new(-0.19f, 0), new(0.19f, 0), new(0.19f, 0.76f), new(0, 0.96f), new(-0.19f, 0.76f)).Paint(Butter)
            .Cover(new(1, 1, Butter), Front).Thin();

    static Block[] Head =>
    [
        Bodies.Head(Stone, Rose, 0.88f, Faces.Asleep(0.19f, 0.09f, Coral)),
        .. Ring(5, angle => Ball(0.12f).Around(angle, 0.19f, 0.76f).Paint(White)),
        .. Pair(side => Trimmings.Blade(Slate, 0.44f, 0.24f, 0.5f).At(side * 0.56f, 0.52f, 0).Turn(0, -side * 88)),
    ];
}
