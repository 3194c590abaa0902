using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TurtleIsland
{
    /// <summary>A palm and a hut have grown on its back.</summary>
    [Level(133, "turtle island", Scale = 1.1f, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.56f).Move(0, -0.06f, 0),
        .. Turtle.Body.Varied(Pictures.Minnow(Coral, 0.15f), (Pine, Toffee), (Leaf, Teal), (Mint, Sand)).Swivel(-24),
        .. Island.Move(0.12f, 1.3f, -0.28f),
    ]);

    static Block[] Island =>
    [
        Props.Tub(Butter, 0.42f, 0.26f, 0.82f, 5).At(0, 0.02f, 0).Thin(), Tube(0.2f, 0.06f).At(0, -0.03f, 0)
            .Paint(Sand), Puck(0.88f, 0.08f).At(0, 0.29f, 0).Paint(Leaf),
        Props.Box(Coral, 0.56f, 0.46f, 0.54f).At(-0.34f, 0.37f, 0.1f).Print(Front, 0, -0.06f, [Shape(Cocoa, Outlines.Door(0.2f, 0.32f))]),
        Hats.Spire(Sand, 0.54f, 0.44f, 4).At(-0.34f, 0.85f, 0.1f),
        .. Belongings.Palm(1.16f).Move(0.5f, 0.36f, -0.2f),
    ];
}
