using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TeacupRide
{
    /// <summary>Three cups whirl round a teapot.</summary>
    [Level(220, "teacup ride", Scale = 1.25f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Props.Tub(Plum, 1.5f, 0.32f, 1.5f, 9)
            .Flaps(White, 0.16f, Outlines.Egg(0.4f, 0.24f), 0, 120, 240),
        Puck(1.56f, 0.05f).At(0, 0.33f, 0).Paint(Cream),
        .. new[] { Coral, Azure, Honey }.SelectMany((china, i) => Gondola(china).Move(0, 0.39f, 0.98f).Swivel(120 * i - 28)),
        Tube(0.12f, 1.4f).At(0, 0.38f, 0).Paint(Butter),
        .. Carousel.Roof.Varied([], (Rose, Teal), (Butter, Mint)).Sized(0.9f).Move(0, 0.52f, 0),
    ]);

    static Block[] Gondola(Tint china) => [.. Belongings.Cup(china, Cream, 0.46f, 0.5f), Props.Tot(Peach, 0.24f, 30).At(0, 0.52f, 0)];
}
