using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Rocket
{
    /// <summary>A rocket that has just left the ground.</summary>
    [Level(4, "rocket")]
    public static Thing Plain() => new([.. Hull, .. Fins, .. Exhaust]);

    public static Block[] Hull =>
    [
        Smooth(new(0.32f, 0), new(0.5f, 0.4f), new(0.52f, 0.85f), new(0.38f, 1.32f), new(0.18f, 1.62f), new(0, 1.74f)).At(0, 0.36f, 0)
            .Paint(White).Cover(new(3, 3, White, White, White) { Heights = [1.1f, 1.3f, 0.6f] }).Tip(Coral, 0.5f)
            .Face(Side, 0, 0.8f, [.. Pictures.Porthole(Coral, 0.23f)[..2], .. Pictures.Cub(Toffee, 0.14f)])
            .PrintAround(3, 0.32f, Pictures.Star(Azure, 0.1f))
            .Each([120, 240], (hull, side) => hull.Flap(Side, Azure, 0, 0.85f, Outlines.Box(0.34f, 0.3f), side)
                .Showing(Pictures.Star(White, 0.06f)))
            .Hides(Side, 0, 0.8f, Pictures.Moon(Honey, 0.2f), 180),
    ];

    public static Block[] Fins =>
    [
        .. new[] { 60, 180, 300 }.Select(angle => Tails.Fin(Coral, new(0.3f, 0.06f), new(0.74f, -0.26f), new(0.86f, 0.14f),
            new(0.42f, 0.52f))
            .At(0, 0.36f, 0).Turn(0, 0, angle - 90)),
    ];

    public static Block[] Exhaust =>
    [
        Tube(0.34f, 0.18f, 0.24f).At(0, 0.18f, 0).Paint(Slate),
        Smooth(new(0.05f, 0), new(0.22f, 0.24f), new(0.24f, 0.42f)).At(0, -0.24f, 0).Paint(Honey),
        .. Ring(7, angle => Ball(0.19f + 0.04f * MathF.Cos(angle)).Around(angle, 0.3f, -0.46f).Paint(White)),
        Ball(0.2f).At(0, -0.5f, 0).Paint(White),
    ];
}
