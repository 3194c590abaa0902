using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class MantelClock
{
    /// <summary>Between two columns, under a gable, with its pendulum below.</summary>
    [Level(223, "mantel clock")]
    public static Thing Variant() => new(
    [
        Props.Box(Toffee, 2.8f, 0.42f, 1, 3).Each(Flanks, (foot, side) => foot.Flap(side, Butter, 0, 0, Outlines.Egg(0.5f, 0.26f))),
        .. AlarmClock.Clock.Varied(Pictures.Cub(Stone, 0.34f), (Coral, Navy), (Salmon, Azure)).Lined(Butter, White).Move(0, 0.74f, 0),
        .. Pair(side => Tube(0.12f, 2.32f).At(side * 1.24f, 0.42f, 0).Paint(Cream)),
        .. from side in new[] { -1, 1 } from y in new[] { 0.42f, 2.62f } select Puck(0.19f, 0.12f).At(side * 1.24f, y, 0).Paint(Honey),
        Props.Gable(Cocoa, Toffee, 3, 0.7f, 0.9f).At(0, 2.74f, 0).Print(Front, 0, 0.3f, Pictures.Sun(0.2f)),
        Rod(0.035f, new(0, 0.98f, 0), new(0.14f, 0.7f, 0)).Paint(Honey), Bodies.Pad(Honey, Butter, 0.2f).At(0.16f, 0.62f, -0.05f),
    ]);
}
