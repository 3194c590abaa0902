using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CircusLion
{
    /// <summary>On a drum, before its hoop.</summary>
    [Level(186, "circus lion", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Props.Tub(Azure, 1, 0.8f, 0.86f, 7).At(0, -0.9f, 0)
            .PrintAround(14, 0.26f, [Shape(White, new(-0.21f, -0.26f), new(0.21f, -0.26f), new(0, 0.36f))]),
        Puck(0.96f, 0.09f).At(0, -0.095f, 0).Paint(Butter),
        .. Lion.Body[..1].Varied(Pictures.Star(Tomato, 0.2f), Coat), .. Lion.Body[1..].Varied(Lion.Face.At(0, 0, 0.9f), Coat),
        Tube(0.24f, 0.5f, 0.02f).At(0, 2.56f, -0.04f).Paint(Plum), Ball(0.08f).At(0, 3, -0.04f).Paint(White),
        Grounds.Mat(Sand, 1.2f).Squash(1.5f, 1, 1).Move(0.5f, -0.9f, 0),
        Rod(0.05f, new(1.76f, -0.9f, 0.1f), new(1.76f, 0.2f, 0.1f)).Paint(Slate), Hoop(0.5f, 0.06f).Turn(90, 0).At(1.76f, 0.72f, 0.1f)
            .Paint(Tomato),
        .. new[] { -60, -30, 0, 30, 60 }.Select(lean => Trimmings.Blade(Honey, 0.34f, 0.2f, 0.6f).At(0, 0.52f, 0).Lean(lean)
            .Move(1.76f, 0.72f, 0.1f)),
    ]);

    static (Tint, Tint)[] Coat => [(Honey, Butter), (Toffee, Coral), (Cocoa, Tomato), (Butter, Peach)];
}
