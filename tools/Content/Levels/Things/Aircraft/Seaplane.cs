using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Seaplane
{
    /// <summary>It has come down on two floats.</summary>
    [Level(119, "seaplane", Scale = 1.2f, Colors = 6)]
    public static Thing Variant() => new(Parts.Swivel(-4));

    static Block[] Parts =>
    [
        Grounds.Sea(1.4f).Move(0, -0.34f, 0),
        .. Biplane.Fuselage.Varied(Pictures.Minnow(Azure, 0.18f), (Tomato, Teal), (Butter, White)),
        Biplane.Wing(1.62f).Dye((Butter, White), (Tomato, Coral), (Honey, White)),
        .. Four((x, z) => Rod(0.03f, new(0.46f + x * 0.14f, 1.64f, z * 0.8f), new(0.46f + x * 0.3f, 0.04f, z * 0.66f)).Paint(Slate)),
        .. Pair(side => Rod(0.04f, new(0.8f, 0.5f, side * 0.2f), new(0.76f, 0.04f, side * 0.62f)).Paint(Slate)),
        .. Pair(side => Pulled(0.36f, new(-0.7f, 0.1f), new(0, 0), new(0.9f, 0), new(1.3f, 0.26f), new(1.26f, 0.38f), new(-0.7f, 0.38f))
            .At(0, -0.34f, side * 0.66f).Paint(Honey).Cover(new(1, 3, Honey), Flanks).Thin()),
    ];
}
