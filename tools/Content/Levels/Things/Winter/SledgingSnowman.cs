using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SledgingSnowman
{
    /// <summary>A snowman on a sledge, with a bucket on its head.</summary>
    [Level(132, "sledge ride", Scale = 1.05f)]
    public static Thing Variant() => new(Ride.Lean(-9));

    static Block[] Ride =>
    [
        .. Snowman.Body.Varied(Pictures.Heart(Tomato, 0.22f), (Coral, Pine), (Sky, Glass)), .. Snowman.Arms.Dyed((Coral, Pine)),
        Props.Tub(Azure, 0.42f, 0.46f, 0.3f, 4).At(0, 1.93f, 0).Thin(),
        Props.Box(Tomato, 2.1f, 0.3f, 1.24f, 3).At(0.1f, -0.3f, 0)
            .Each(Flanks, (seat, side) => seat.Print(side, 0, 0, Row(5, 0.4f, Pictures.Star(White, 0.08f)))),
        .. Four((x, z) => Rod(0.05f, new(0.1f + x * 0.7f, -0.32f, z * 0.5f), new(0.1f + x * 0.76f, -0.62f, z * 0.56f)).Paint(Cocoa)),
        .. Pair(side => Rod(0.065f, new(-1.2f, -0.66f, side * 0.56f), new(0, -0.66f, side * 0.56f), new(1.1f, -0.66f, side * 0.56f),
            new(1.62f, -0.4f, side * 0.56f),
            new(1.62f, 0.04f, side * 0.56f), new(1.36f, 0.1f, side * 0.56f)).Paint(Honey)),
    ];
}
