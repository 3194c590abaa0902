using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class WinterCottage
{
    /// <summary>A cottage with snow on its roof and on the fir beside it.</summary>
    [Level(101, "winter cottage", Scale = 1.15f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(White, 1.25f).Squash(1.5f, 1, 0.95f),
        .. Cottage.House.Varied(Finds.Bell(0.2f), (Cream, Tomato), (Coral, White), (Peach, Glass), (Sky, Butter), (Cocoa, Pine))
            .Lined(Butter, Mint).Move(-0.78f, 0, -0.1f),
        Tube(0.14f, 0.24f).At(1, 0, 0).Paint(Cocoa),
        Boughs(0.66f, 5).At(1, 0.24f, 0), Boughs(0.52f, 4).At(1, 0.76f, 0),
        Hats.Spire(Pine, 0.4f, 0.66f).At(1, 1.28f, 0), Ball(0.11f).At(1, 1.9f, 0).Paint(Butter),
        Ball(0.22f).At(0.26f, -0.03f, 0.86f).Paint(White), Props.Tot(White, 0.16f).At(0.26f, 0.34f, 0.86f),
        Tube(0.12f, 0.22f, 0.01f).At(0.26f, 0.62f, 0.86f).Paint(Azure),
    ]);

    static Block Boughs(float radius, int plates) => Props.Tub(Pine, radius, 0.51f, 0.5f * radius, plates)
        .PrintAround(2 * plates, 0.03f, [Dot(White, 0, 0, 0.13f)]);
}
