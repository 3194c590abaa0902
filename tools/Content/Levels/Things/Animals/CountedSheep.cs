using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CountedSheep
{
    /// <summary>A sheep leaping over a fence at night, to be counted.</summary>
    [Level(286, "sheep on a fence", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Props.Box(Navy, 2.6f, 0.4f, 0.9f, 2).At(0, -0.405f, 0.1f).Lid(Navy, 1, 4, Flanks).Lined(Lilac, Sky)
            .Each(Flanks, (night, side) => night.Print(side, 0, 0, Row(5, 0.44f, Pictures.Star(Butter, 0.11f)))),
        .. Enumerable.Range(-2, 5).Select(i => Picket.At(0.5f * i, 0, 0.24f)),
        .. new[] { 0.22f, 0.62f }.Select(y => Cuboid(2.5f, 0.1f, 0.08f).At(0, y, 0.15f).Paint(Cocoa)),
        .. Leaper.Move(0.2f, 0.9f, -0.1f),
    ]);

    static Block[] Leaper =>
    [
        .. Four((x, z) => Bent(0.11f, 0.09f, new(x * 0.4f, 0.36f, z * 0.24f), new(x * 1, 0.06f, z * 0.3f)).Paint(Slate)),
        .. Sheep.Fleece.Varied(Pictures.Moon(Butter, 0.2f), (Cream, White), (Sand, Plum)).Lined(Cream).Shallow(),
        Rod(0.15f, new(-0.6f, 0.84f, 0.46f), new(-0.82f, 1.02f, 0.72f)).Paint(White),
        .. Sheep.Head(Faces.Asleep(0.21f, 0.1f, Coral)).Varied([], (Slate, Plum)).Thin().Move(-0.84f, 1.16f, 0.74f),
        Ball(0.17f).At(1.02f, 0.72f, 0).Paint(White),
    ];

    static Block Picket =>
        Slab(0.1f, new(-0.19f, 0), new(0.19f, 0), new(0.19f, 0.76f), new(0, 0.96f), new(-0.19f, 0.76f)).Paint(Butter)
            .Cover(new(2, 1, Butter), Front).Thin();

}
