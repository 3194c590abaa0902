using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Seaplane
{
    /// <summary>A seaplane that has come down on two floats, with a gull on its tail.</summary>
    [Level(119, "seaplane", Scale = 1.15f, Colors = 7)]
    public static Thing Variant() => new(Parts.Swivel(-4));

    static Block[] Parts =>
    [
        .. Biplane.Fuselage.Varied(Pictures.Minnow(Azure, 0.18f), (Tomato, Teal), (Butter, White)),
        Upright(0.2f, new(-0.38f, -1.12f), new(-0.16f, -1.36f), new(0.16f, -1.36f), new(0.38f, -1.12f),
            new(0.38f, 1.12f), new(0.16f, 1.36f), new(-0.16f, 1.36f), new(-0.38f, 1.12f)).At(0.56f, 1.96f, 0).Paint(White)
            .Cover(new(3, 1, Coral, White), Cap, Foot).Thin(),
        .. Four((x, z) => Rod(0.04f, new(0.56f + x * 0.22f, 2, z * 0.46f), new(0.2f + x * 0.06f, -0.02f, z * 0.78f)).Paint(Slate)),
        .. Pair(side => Rod(0.05f, new(0.3f, 0.6f, side * 0.2f), new(0.2f, -0.02f, side * 0.74f)).Paint(Slate)),
        .. Pair(side => Float.At(0, -0.46f, side * 0.78f)),
        .. Gull.Move(-1.2f, 1.53f, 0),
    ];

    static Block Float => Slab(0.46f, new(-0.9f, 0.16f), new(-0.1f, 0), new(0.9f, 0), new(1.36f, 0.26f), new(1.3f, 0.46f),
        new(-0.9f, 0.46f)).Paint(Honey).Cover(new(1, 3, Honey), Flanks).Cover(new(1, 2, Honey), 4).Lined(Cream, Sky).Shallow();

    static Block[] Gull =>
    [
        Ball(0.14f, 0.8f).Squash(1.4f, 1, 1).At(0, 0, 0).Paint(White),
        .. Pair(side => Trimmings.Blade(Stone, 0.34f, 0.18f).At(0.06f, 0.14f, side * 0.11f).Turn(0, 80)),
        Ball(0.1f).At(0.14f, 0.15f, 0).Paint(White).Print(Side, 0, 0.12f, Faces.Eyes(0.06f, 0.022f), 60),
        Ball(0.035f).Squash(1.6f, 0.8f, 1).At(0.25f, 0.2f, 0.06f).Paint(Honey),
    ];
}
