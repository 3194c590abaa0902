using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TurtleIsland
{
    /// <summary>A turtle with a palm and a hut on its back.</summary>
    [Level(133, "turtle island", Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.26f).Move(0, -0.06f, 0.1f),
        .. Turtle.Body.Varied(Pictures.Minnow(Coral, 0.15f), (Pine, Toffee), (Leaf, Teal), (Mint, Sand)).Swivel(-6),
        .. Island.Move(0.03f, 1.3f, -0.3f),
    ]);

    static Block[] Island =>
    [
        Tube(0.28f, 0.36f).At(0, -0.33f, 0).Paint(Sand),
        Smooth(new(0.42f, 0), new(0.68f, 0.1f), new(0.8f, 0.24f), new(0.82f, 0.4f)).At(0, 0.03f, 0).Paint(Butter)
            .Cover(new(1, 5, Butter)).Lined(Cream).Shallow(),
        Puck(0.93f, 0.1f).At(0, 0.425f, 0).Paint(Leaf)
            .Print(Cap, 0.34f, -0.36f, [Oval(Azure, 0, 0, 0.26f, 0.17f), Oval(Sky, 0, 0, 0.2f, 0.12f)]),
        Props.Box(Coral, 0.56f, 0.46f, 0.54f).At(-0.34f, 0.525f, 0.1f).Shallow()
            .Print(Front, 0, -0.06f, [Shape(Cocoa, Outlines.Door(0.2f, 0.32f))]),
        Hats.Spire(Sand, 0.54f, 0.44f, 4).At(-0.34f, 1.005f, 0.1f),
        .. Palm.Move(0.46f, 0.49f, -0.2f),
    ];

    /// <summary>The palm, leaning to the right.</summary>
    static Block[] Palm =>
    [
        Bent(0.13f, 0.09f, new(0, 0.04f, 0), new(0.04f, 0.56f, 0), new(0.2f, 1.14f, 0)).Paint(Toffee),
        .. Ring(5, angle => Upright(0.1f, Frond).Paint(Pine).Cover(new(1, 1, angle % 144 == 0 ? Leaf : Pine), Cap).Thin()
            .Turn(26, 0).Around(angle + 20, 0.5f, -0.18f)).Move(0.2f, 1.14f, 0),
        .. Pair(side => Ball(0.09f).At(0.2f + side * 0.1f, 0.9f, 0.1f).Paint(Cocoa)),
    ];

    static Vector2[] Frond =>
        [new(0, -0.46f), new(0.16f, -0.24f), new(0.2f, 0.06f), new(0.08f, 0.4f), new(-0.08f, 0.4f), new(-0.2f, 0.06f), new(-0.16f, -0.24f)];
}
