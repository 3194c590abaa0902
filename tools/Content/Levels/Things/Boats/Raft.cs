using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Raft
{
    /// <summary>A raft of logs, with a patched sail, a hut and a barrel.</summary>
    [Level(272, "raft", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.3f).Squash(1.25f, 1, 1),
        .. Enumerable.Range(-2, 5).Select(i => Puck(0.18f, 2.3f).Along(Axis.Right).At(-1.15f, 0.16f, 0.35f * i)
            .Paint(i % 2 == 0 ? Toffee : Cocoa)
            .Disc(Cap, Sand, 0, 0, 0.13f)),
        Props.Box(Sand, 0.8f, 0.66f, 0.9f).At(-0.66f, 0.34f, 0.2f).Flap(Front, Teal, 0, -0.04f, Outlines.Door(0.36f, 0.42f))
            .Window(Left, 0, 0)
            .Hides(Front, 0, 0, Pictures.Cub(Cocoa, 0.2f)),
        Props.Gable(Leaf, Butter, 1.1f, 0.46f, 1.04f).At(-0.66f, 1.02f, 0.2f),
        Props.Tub(Coral, 0.36f, 0.6f, 0.36f, 3).At(0.72f, 0.34f, 0.42f).PrintAround(3, 0.3f, [Bar(White, 0, 0, 0.8f, 0.1f)]),
        Rod(0.05f, new(0.44f, 0.3f, -0.46f), new(0.44f, 1.02f, -0.46f)).Paint(Cocoa),
        Cuboid(1.4f, 1.36f, 0.1f).At(0.44f, 1.04f, -0.46f).Paint(Cream).Lid(Cream, 3, 3, Front).Cover(new(2, 2, Cream), Back).Thin()
            .Print(Front, 0, 0.1f, Pictures.Sun(0.42f)).Flap(Front, Coral, 0.36f, -0.4f, Outlines.Box(0.34f, 0.26f)),
        Rod(0.05f, new(-0.36f, 2.45f, -0.46f), new(1.24f, 2.45f, -0.46f)).Paint(Cocoa), .. Trimmings.Flag(Tomato, 0.44f, 2.46f, -0.46f),
    ]);
}
