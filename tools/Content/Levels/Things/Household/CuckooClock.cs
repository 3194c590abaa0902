using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CuckooClock
{
    /// <summary>A cuckoo clock with its bird out, and with two cones hanging below.</summary>
    [Level(124, "cuckoo clock", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Props.Box(Toffee, 1.4f, 1.24f, 0.8f).Cover(new(1, 2, Toffee), Flanks).Cover(new(2, 1, Toffee), Ends).Lined(Butter, Mint)
            .Disc(Front, Cream, 0, 0, 0.52f).Showing(AlarmClock.Dial.At(0, 0, 0.64f))
            .Each(Ends, (house, side) => house.Window(side, 0.36f, Leaf, Hangings.Bell)).Hides(Front, 0, 0, Pictures.Notes(Navy, 0.3f)),
        Slab(0.8f, new(-0.76f, 0), new(0.76f, 0), new(0, 0.86f)).At(0, 1.26f, 0).Paint(Sand).Cover(new(1, 2, Sand), Back)
            .Lined(Rose, Cream)
            .Print(Front, 0, 0.27f, [Shape(Coal, Outlines.Door(0.42f, 0.48f))]),
        .. Pair(side => Cuboid(1.32f, 0.1f, 1.1f).At(side * 0.5f, 1.58f, 0).Turn(0, -side * 48).Paint(Tomato)
            .Cover(new(2, 2, Tomato), Top).Thin()),
        Rod(0.04f, new(0, 1.36f, 0.4f), new(0, 1.36f, 0.9f)).Paint(Cocoa),
        Ball(0.2f).At(0, 1.38f, 0.84f).Paint(Azure)
            .Print(Side, 0, 0.24f, [.. Faces.Eyes(0.08f, 0.034f), .. Faces.Beak(Honey, 0.05f).At(0, -0.05f)], 20),
        .. Pair(side => Trimmings.Blade(Sky, 0.3f, 0.16f).At(side * 0.14f, 1.56f, 0.82f).Turn(0, -side * 66)),
        .. Bodies.Both(side => Weight(0.55f + side * 0.2f).Move(side * 0.48f, 0, 0)),
        Rod(0.03f, new(0, 0, -0.1f), new(0, -0.5f, -0.1f)).Paint(Cocoa),
        Puck(0.22f, 0.08f).Along(Axis.Front).At(0, -0.68f, -0.14f).Paint(Honey).Disc(Cap, Butter, 0, 0, 0.17f),
    ]);

    static Block[] Weight(float chain) =>
    [
        Rod(0.022f, new(0, 0, 0), new(0, -chain, 0)).Paint(Slate),
        Trimmings.Blade(Cocoa, 0.54f, 0.3f, 1).Turn(180, 0).At(0, 0.02f - chain, 0),
    ];
}
