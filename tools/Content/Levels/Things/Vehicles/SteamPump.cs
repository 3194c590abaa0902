using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SteamPump
{
    /// <summary>A fire engine of the old days, with a brass boiler and a bell.</summary>
    [Level(225, "old fire engine", Scale = 1.2f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Props.Box(Tomato, 2.3f, 0.5f, 1, 3).At(0, 0.44f, 0).Lined(White, Butter)
            .Each(Flanks, (body, side) => body.Print(side, 0, 0.16f, [Bar(Butter, 0, 0, 2.3f, 0.04f)])
                .Hides(side, 0, 0, Pictures.Drop(Azure, 0.18f))
                .Flap(side, Butter, 0, -0.02f, Outlines.Egg(0.46f, 0.28f)))
            .Face(Right, 0, 0.02f, Faces.Happy(0.16f, 0.07f, Butter)),
        Props.Tub(Butter, 0.44f, 0.9f, 0.44f, 4).At(-0.68f, 0.95f, 0).PrintAround(4, 0.45f, Pictures.Flame(0.17f)),
        Turned(new(0.5f, 0), new(0.18f, 0.26f), new(0.16f, 0.5f), new(0.26f, 0.62f)).At(-0.68f, 1.86f, 0)
            .Paint(Honey), .. Trimmings.Steam(-0.68f, 2.48f, 0),
        Props.Box(Tomato, 0.74f, 0.6f, 0.9f).At(0.72f, 0.95f, 0).Lined(White, Sky)
            .Each(Flanks, (seat, side) => seat.Print(side, 0, 0, Pictures.Star(Butter, 0.16f))),
        Props.Tot(White, 0.25f, 40).At(0.72f, 1.53f, 0), Dome(0.25f, 0.22f).At(0.72f, 1.92f, 0).Paint(Tomato), Puck(0.34f, 0.04f)
            .At(0.72f, 1.9f, 0).Paint(Tomato),
        .. Pair(side => Rod(0.035f, new(-1.3f, 1.1f + side * 0.16f, 0.8f), new(0.9f, 1.1f + side * 0.16f, 0.8f)).Paint(Cream))
        .Move(0, 0, -1.6f),
        .. Enumerable.Range(0, 7).Select(i => Rod(0.028f, new(0.33f * i - 1.2f, 0.8f, -0.8f), new(0.33f * i - 1.2f, 1.26f, -0.8f))
            .Paint(Cream)),
        .. Wheels.Axle(-0.8f, 0.6f, 0.42f, Butter), .. Wheels.Axle(0.8f, 0.6f, 0.42f, Butter),
    ]);
}
