using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class BathingElephant
{
    /// <summary>An elephant under the shower, in a tub on four feet.</summary>
    [Level(270, "elephant's bath", Scale = 1.2f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        .. Four((x, z) => Ball(0.14f).At(x * 0.76f, -0.24f, z * 0.42f).Paint(Honey)),
        Upright(0.76f, Outlines.Box(1.9f, 1.2f)).Taper(1.2f).At(0, 0, 0).Paint(Sky).Cover(new(1, 2, White), 0, 2)
            .Cover(new(1, 1, White), 1, 3)
            .Lined(Mint, Butter).Each([0, 2], (tub, side) => tub.Print(side, 0, -0.2f, Pictures.Scales(Azure, 7, 0.12f))
                .Flap(side, Teal, 0.4f, 0.12f, Outlines.Box(0.44f, 0.4f)).Hides(side, 0, 0, Pictures.Chick(Butter, 0.26f))),
        Upright(0.08f, Outlines.Rounded(2.5f, 1.66f, 0.16f)).At(0, 0.77f, 0).Paint(Azure),
        .. Elephant.Body[1..^2].Varied([], (Stone, Lilac), (Lilac, Rose)).Move(0, 0.1f, -0.06f),
        Tube(0.44f, 0.06f).At(0, 0.84f, -0.06f).Paint(White),
        .. Four((x, z) => Ball(0.19f + 0.03f * z).At(x * 0.92f, 0.76f, z * 0.16f + 0.42f).Paint(White)),
        Rod(0.05f, new(-1.1f, 0.84f, -0.66f), new(-1.14f, 2.3f, -0.66f), new(-0.9f, 2.8f, -0.4f), new(-0.56f, 2.7f, -0.2f)).Paint(Honey),
        Dome(0.28f, 0.2f).At(-0.52f, 2.5f, -0.18f).Turn(0, 24).Paint(Honey),
    ]);
}
