using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class RockingHorse
{
    /// <summary>It rocks to the right.</summary>
    [Level(97, "rocking horse", Scale = 1.15f)]
    public static Thing Plain() => new([.. Rockers, .. Horse]);

    public static Block[] Rockers =>
    [
        .. Pair(side => Rod(0.08f, new(-1.24f, 0.42f, side * 0.4f), new(-0.66f, 0.14f, side * 0.4f), new(0, 0.06f, side * 0.4f),
            new(0.66f, 0.14f, side * 0.4f), new(1.24f, 0.42f, side * 0.4f)).Paint(Azure)),
    ];

    public static Block[] Horse =>
    [
        .. Four((x, z) => Bent(0.13f, 0.09f, new(x * 0.42f, 0.7f, z * 0.2f), new(x * 0.68f, 0.22f, z * 0.4f)).Paint(Cream)),
        Pulled(0.66f, Outlines.Rounded(1.44f, 0.68f, 0.24f)).At(0, 1.08f, 0).Paint(Cream).Cover(new(2, 3, Cream), Flanks).Lined(Sky)
            .Each(Flanks, (body, side) => body.Plate(side, Azure, 0, 0.06f, Outlines.Rounded(0.66f, 0.52f, 0.14f))
                .Flap(side, Tomato, 0, 0.1f, Outlines.Egg(0.4f, 0.3f)).Atop().Hides(side, 0, 0, Pictures.Star(Honey, 0.22f))),
        Dome(0.34f, 0.14f).At(-0.06f, 1.42f, 0).Paint(Tomato),
        .. Forehand,
        Bent(0.08f, 0.14f, new(-0.72f, 1.24f, 0), new(-1, 1.3f, 0), new(-1.12f, 0.9f, 0)).Paint(Azure),
    ];

    public static Block[] Forehand =>
    [
        Pulled(0.52f, new(0.24f, 1.43f), new(0.72f, 1.43f), new(0.84f, 1.84f), new(0.42f, 1.84f)).Paint(Cream)
            .Cover(new(1, 1, Cream), Flanks).Lined(Sky),
        Pulled(0.56f, new(0.42f, 1.86f), new(0.86f, 1.86f), new(1.36f, 1.86f), new(1.42f, 2.14f), new(0.9f, 2.46f), new(0.52f, 2.4f))
            .Paint(Cream).Cover(new(1, 1, Cream), Flanks).Lined(Sky)
            .Each([1, -1], (head, way) => head.Face(way > 0 ? Front : Back, way * 0.86f, 2.18f, Faces.Eye(0, 0, 0.085f))
                .Print(way > 0 ? Front : Back, way * 1.14f, 2.1f, [Bar(Tomato, 0, 0, 0.05f, 0.6f)])),
        .. Pair(side => Trimmings.Blade(Cream, 0.32f, 0.18f, 0.7f).At(0.72f, 2.38f, side * 0.18f)),
        .. Enumerable.Range(0, 5).Select(i => Ball(0.16f).At(0.14f + 0.075f * i, 1.42f + 0.21f * i, 0).Paint(Azure)),
    ];
}
