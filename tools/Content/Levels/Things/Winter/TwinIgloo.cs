using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TwinIgloo
{
    /// <summary>A small one has been built beside the large one, and the fire is lit.</summary>
    [Level(148, "two igloos", Colors = 7)]
    public static Thing Variant() => new(
    [
        Upright(0.14f, [.. Polygon.Round(1.6f, 7).Select(corner => corner * new Vector2(1.3f, 1))]).At(0, -0.145f, 0.2f).Paint(Lilac),
        .. Igloo.House.Varied(Pictures.Minnow(Coral, 0.24f), (White, Glass), (Sky, Azure), (Navy, Honey), (Azure, White)).Lined(Mint)
        .Move(-0.76f, 0, -0.1f),
        Tube(0.16f, 0.4f).At(-0.76f, 1.06f, -0.1f).Paint(Slate), .. Trimmings.Steam(-0.76f, 1.46f, -0.1f),
        Dome(0.62f, 0.74f).At(1.24f, 0, 0.36f).Paint(Glass).Cover(new(2, 4, White)).Tip(White, 0.24f).Lined(Rose)
            .PrintAround(8, 0.17f, Igloo.Joint, 22).Plate(Side, Navy, 0, 0.22f, Outlines.Door(0.4f, 0.38f)),
        .. Trimmings.Flag(Tomato, 1.24f, 0.72f, 0.36f),
        Props.Tot(Stone, 0.2f).At(0.36f, -0.02f, 1.24f),
    ]);
}
