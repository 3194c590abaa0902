using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TeacupRide
{
    /// <summary>Three teacups whirling round under the roof.</summary>
    [Level(220, "teacup ride", Scale = 1.25f, Shells = 3, Colors = 9)]
    public static Thing Variant() => new(
    [
        Props.Tub(Plum, 1.5f, 0.32f, 1.5f, 9)
            .Flaps(White, 0.16f, Outlines.Egg(0.4f, 0.24f), 0, 120, 240),
        Puck(1.56f, 0.05f).At(0, 0.33f, 0).Paint(Cream),
        .. new[] { Coral, Azure, Honey }.SelectMany((china, i) => Belongings.Cup(china, Cream, 0.46f, 0.5f)
            .Move(0, 0.39f, 0.98f).Swivel(120 * i - 28)),
        .. Ring(3, angle => Props.Tot(Peach, 0.25f, 56 - angle).Around(angle - 28, 0.98f, 0.91f)),
        Tube(0.12f, 1.4f).At(0, 0.38f, 0).Paint(Butter),
        .. Carousel.Roof[..1].Varied([], (Rose, Teal), (Butter, Mint)).Sized(0.9f).Move(0, 0.52f, 0),
        Revolved(new(0.94f, 0), new(0.46f, 0.32f), new(0.24f, 0.5f)).At(0, 2.05f, 0).Paint(Teal)
            .Cover(new(1, 6, Teal, White) { IsPillared = true }).Thin(),
        Ball(0.22f).At(0, 2.42f, 0).Paint(Mint), .. Trimmings.Flag(Azure, 0, 2.86f, 0),
    ]);

}
