using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Fountain
{
    /// <summary>Water leaps from bowl to bowl.</summary>
    [Level(193, "fountain", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Sand, 1.5f),
        Props.Tub(Stone, 1.26f, 0.5f, 1.26f, 7).Lined(Sky, Rose).PrintAround(7, 0.25f, Pictures.Scales(Azure, 4, 0.1f))
            .Flaps(Teal, 0.25f, Outlines.Egg(0.4f, 0.28f), 0, 154, 257)
            .Hides(Side, 0, 0.25f, Row(2, 0.4f, Pictures.Minnow(Coral, 0.15f))),
        Hoop(1.24f, 0.1f).At(0, 0.59f, 0).Paint(White), Puck(1.2f, 0.07f).At(0, 0.5f, 0).Paint(Azure),
        Tube(0.24f, 0.5f, 0.16f).At(0, 0.56f, 0).Paint(White), .. Bowl(0.8f, 5).Move(0, 1.06f, 0),
        Tube(0.16f, 0.4f, 0.12f).At(0, 1.52f, 0).Paint(White), .. Bowl(0.48f, 4).Move(0, 1.92f, 0),
        .. Whale.Spout.Dyed((Glass, Sky)).Sized(1.3f).Move(0, 0.8f, 0),
        .. Ring(5, angle => Bent(0.04f, 0.06f, new(0, 1.56f, 0.8f), new(0, 1.44f, 1.04f), new(0, 0.6f, 1.1f)).Paint(Sky)
            .Swivel(angle + 64)),
    ]);

    static Block[] Bowl(float radius, int plates) =>
    [
        Props.Tub(White, 0.6f * radius, 0.4f, radius, plates).Lined(Lilac, Mint),
        Puck(radius + 0.08f, 0.08f).At(0, 0.41f, 0).Paint(Stone).Print(Cap, 0, 0, [Dot(Azure, 0, 0, radius - 0.02f)]),
    ];
}
