using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Diver
{
    /// <summary>A diver in a brass helmet, who has found a chest among the weeds.</summary>
    [Level(292, "diver", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Sand, 1.05f).Squash(1.5f, 1, 1).Move(0.3f, 0, 0),
        .. Suit,
        Bodies.Head(Honey, Sky, 1.08f,
            [Dot(Cocoa, 0, 0.02f, 0.31f), Dot(Glass, 0, 0.02f, 0.26f), .. Faces.Amazed(0.13f, 0.066f).At(0, 0.05f)])
            .Shallow().At(0, 1.28f, 0),
        Rod(0.05f, new(0, 2.34f, -0.2f), new(-0.1f, 2.6f, -0.5f), new(-0.1f, 2, -0.96f), new(0, 1.1f, -0.7f)).Paint(Coal),
        .. new[] { 0.08f, 0.11f, 0.15f }.Select((size, i) => Ball(size).At(0.3f + 0.1f * i * i / 2, 2.24f + 0.13f * i, 0).Paint(Glass)),
        Props.Box(Cocoa, 0.72f, 0.46f, 0.7f).At(1.24f, 0, 0.1f).Flap(Front, Butter, 0, 0, Outlines.Box(0.34f, 0.22f)),
        Dome(0.32f, 0.2f).At(1.24f, 0.46f, 0.1f).Paint(Butter),
        Props.Board(Cocoa, 0.76f, 0.56f).At(1.24f, 0.48f, -0.26f),
        .. new[] { -16, 4, 22 }.Select(lean => Trimmings.Blade(Pine, 0.8f, 0.18f).At(-0.92f, 0, -0.1f).Turn(0, lean)),
    ]);

    static Block[] Suit =>
    [
        .. Astronaut.Body.Varied(Pictures.Minnow(Coral, 0.22f), (White, Navy), (Azure, Toffee), (Tomato, White)).Lined(Sky, Cream),
        .. Astronaut.Arms.Dyed((White, Navy), (Azure, Coral)),
    ];
}
