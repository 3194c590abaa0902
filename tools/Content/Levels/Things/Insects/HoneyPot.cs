using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class HoneyPot
{
    /// <summary>An open honey pot that the bee has found.</summary>
    [Level(243, "honey pot", Scale = 1.1f, Shells = 2)]
    public static Thing Variant() => new(
    [
        Smooth(new(0.66f, 0), new(0.96f, 0.44f), new(0.94f, 0.9f), new(0.74f, 1.2f)).Paint(Honey).Cover(new(1, 6, Azure))
            .Lined(Butter, Cream)
            .PrintAround(18, 1.06f, Pictures.Drips(Honey)).Hides(Side, 0, 0.6f, Pictures.Cub(Toffee, 0.26f))
            .Each([0, 180], (pot, side) => pot.Flap(Side, Cream, 0, 0.56f, Outlines.Egg(0.6f, 0.44f), side)
                .Showing([Shape(Honey, Polygon.Round(0.13f, 6))])),
        Puck(0.88f, 0.16f).At(0, 1.21f, 0).Paint(Honey),
        .. Bee.Body.Varied(Pictures.Flower(Rose, White, 0.18f), (Coal, Cocoa), (Honey, White)).Lined(Rose, Mint).Move(0.2f, 1.24f, 0),
    ]);
}
