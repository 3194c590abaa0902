using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class KeepersLighthouse
{
    /// <summary>A lighthouse whose keeper lives next door.</summary>
    [Level(118, "keeper's house", Scale = 1.1f, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.3f).Squash(1.5f, 1, 0.92f),
        Puck(1, 0.2f).Squash(1.6f, 1, 0.92f).Paint(Leaf),
        .. Lighthouse.Tower.Varied(Pictures.Minnow(Coral, 0.2f), (Tomato, Navy), (Navy, Honey)).Move(-0.76f, 0, 0),
        Props.Box(White, 1, 0.64f, 0.84f).At(0.74f, 0.2f, 0).Plate(Front, Teal, -0.2f, -0.06f, Outlines.Door(0.3f, 0.46f))
            .Print(Front, 0.24f, 0.04f, [Bar(Sky, 0, 0, 0.26f, 0.26f), .. Pictures.Bars(White, 0.13f)])
            .Window(Right, 0.2f, Cocoa, Hangings.Lantern)
            .Window(Back, 0, 0),
        Props.Gable(Tomato, White, 1.34f, 0.54f, 1).At(0.74f, 0.86f, 0).Print(Front, 0, 0.2f, Pictures.Porthole(Teal, 0.11f)),
        .. new[] { 20, 40, 200 }.Select(angle => Ball(0.17f, 0.7f).Around(angle, 1.04f, -0.05f).Paint(Slate)),
    ]);
}
