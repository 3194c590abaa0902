using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class BalloonRace
{
    /// <summary>A small balloon overtaking a large one, above a cloud.</summary>
    [Level(238, "two balloons", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Balloon.Bulb.Concat(Balloon.Basket).ToArray().Varied(Pictures.Moon(Butter, 0.3f), (Sky, Plum), (Butter, White), (Coral, Honey))
        .Lined(Rose, Mint),
        Rod(0.02f, new(0.3f, 0.46f, 0.3f), new(0.9f, 0.5f, 0.2f), new(1.7f, 1.08f, 0)).Paint(Cream),
        .. Small.Move(1.76f, 1.06f, 0),
        .. new[] { -0.5f, -0.1f, 0.36f, 0.76f }.Select((x, i) => Ball(i % 3 == 0 ? 0.22f : 0.32f).At(x, i % 3 == 0 ? -0.6f : -0.66f, 0)
            .Paint(White)),
    ]);

    static Block[] Small =>
    [
        Tube(0.18f, 0.24f, 0.22f).Paint(Toffee), Puck(0.24f, 0.06f).At(0, 0.45f, 0)
            .Paint(Tomato), .. Ring(3, angle => Tube(0.025f, 0.3f).Around(angle, 0.17f, 0.22f).Paint(Cocoa)),
        Smooth(new(0.22f, 0), new(0.48f, 0.32f), new(0.6f, 0.68f), new(0.48f, 1.02f), new(0, 1.22f)).At(0, 0.51f, 0).Paint(Tomato)
            .Cover(new(2, 4, Butter, Tomato)).Tip(Butter, 0.28f).Lined(White, Sky),
    ];
}
