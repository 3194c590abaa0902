using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SteamPump
{
    /// <summary>A fire engine of the old days, with a brass boiler, a ladder and a hose.</summary>
    [Level(225, "old fire engine", Scale = 1.2f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Props.Box(Tomato, 2.3f, 0.5f, 1, 2).At(0, 0.44f, 0).Lined(White, Butter)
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
        .. FireEngine.Ladder.Dyed((Butter, Toffee)).Move(1, -1.5f, 0).Sized(1.25f).Lean(52).Swivel(100).Move(0.1f, 1, -0.16f),
        Rod(0.07f, new(0.8f, 1.6f, -0.2f), new(1.1f, 1.68f, -0.2f), new(1.3f, 1.9f, -0.2f)).Paint(Slate),
        Tube(0.1f, 0.24f, 0.06f).At(1.28f, 1.88f, -0.2f).Turn(0, -35).Paint(Honey),
        Bent(0.05f, 0.13f, new(1.4f, 2.05f, -0.2f), new(1.62f, 2.34f, -0.2f), new(1.9f, 2.3f, -0.2f)).Paint(Azure),
        .. Wheels.Axle(-0.8f, 0.6f, 0.42f, Butter), .. Wheels.Axle(0.8f, 0.6f, 0.42f, Butter),
    ]);
}
