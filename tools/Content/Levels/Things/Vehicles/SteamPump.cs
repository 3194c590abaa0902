using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SteamPump
{
    /// <summary>An old fire engine with a brass boiler, a ladder and a hose.</summary>
    [Level(225, "old fire engine", Scale = 1.2f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Props.Box(Tomato, 2.3f, 0.5f, 1, 2).At(0, 0.44f, 0).Lined(White, Butter)
            .Each(Flanks, (body, side) => body.Print(side, 0, 0.16f, [Bar(Butter, 0, 0, 2.3f, 0.04f)])
                .Hides(side, 0, 0, Pictures.Drop(Azure, 0.18f))
                .Flap(side, Butter, 0, -0.02f, Outlines.Egg(0.46f, 0.28f)))
            .Face(Right, 0, 0.02f, Faces.Happy(0.16f, 0.07f, Butter)),
        Props.Tub(Butter, 0.44f, 0.9f, 0.44f, 4).At(-0.68f, 0.95f, 0).PrintAround(4, 0.45f, Pictures.Flame(0.17f)),
        Revolved(new(0.52f, 0), new(0.2f, 0.36f), new(0.16f, 0.56f), new(0.26f, 0.7f)).At(-0.68f, 1.86f, 0).Paint(Honey)
            .Cover(new(1, 3, Honey)).Thin(),
        .. Trimmings.Steam(-0.68f, 2.56f, 0),
        Props.Box(Tomato, 0.74f, 0.6f, 0.9f).At(0.72f, 0.95f, 0).Lined(White, Sky)
            .Each(Flanks, (seat, side) => seat.Print(side, 0, 0, Pictures.Star(Butter, 0.16f))),
        Props.Tot(White, 0.25f, 40).At(0.72f, 1.53f, 0), Dome(0.25f, 0.22f).At(0.72f, 1.92f, 0).Paint(Tomato), Puck(0.34f, 0.04f)
            .At(0.72f, 1.9f, 0).Paint(Tomato),
        .. FireEngine.Ladder.Dyed((Butter, Toffee)).Move(1, -1.5f, 0).Sized(1.25f).Lean(52).Swivel(100).Move(0.02f, 1, -0.16f),
        Rod(0.07f, new(0.8f, 1.6f, -0.2f), new(1.1f, 1.68f, -0.2f), new(1.3f, 1.9f, -0.2f)).Paint(Slate),
        Tube(0.1f, 0.24f, 0.06f).At(1.28f, 1.88f, -0.2f).Turn(0, -35).Paint(Honey),
        Bent(0.05f, 0.1f, new(1.4f, 2.05f, -0.2f), new(1.6f, 2.3f, -0.2f), new(1.84f, 2.34f, -0.2f), new(2.02f, 2.16f, -0.2f)).Paint(Azure),
        .. new Vector3[] { new(2.04f, 1.94f, -0.2f), new(2.16f, 1.8f, -0.12f), new(2.06f, 1.72f, -0.3f) }
            .Select((drop, i) => Ball(0.13f - 0.02f * i).At(drop.X, drop.Y, drop.Z).Paint(i == 1 ? Glass : Azure)),
        .. Pair(end => Rod(0.05f, new(end * 0.8f, 0.42f, -0.66f), new(end * 0.8f, 0.42f, 0.66f)).Paint(Slate)),
        .. Four((x, z) => Puck(0.44f, 0.16f).Along(Axis.Front).At(x * 0.8f, 0.42f, z * 0.67f - 0.08f).Paint(Coal)
            .Disc(z > 0 ? Cap : Foot, Butter, 0, 0, 0.37f).Showing(Spokes)),
    ]);

    static MarkRecipe[] Spokes =>
        [.. Polygon.Round(0.34f, 8).Select(end => Stroke(Tomato, 0.035f, default, end)), Dot(Tomato, 0, 0, 0.09f)];
}
