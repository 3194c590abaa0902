using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class GardenBridge
{
    const float Inner = 0.88f, Outer = 1.4f, Middle = -0.2f, Step = 32;

    /// <summary>A steep red bridge, with a tea room at the top and carp below.</summary>
    [Level(255, "garden bridge", Scale = 1.16f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1).Squash(1, 1, 0.95f),
        Wedge.Lined(Butter, White).Move(0, Middle, 0),
        .. new[] { -2, -1, 1, 2 }.Select(i => Wedge.Cover(new(1, 1, Sand), Top).Lined(Butter, White).Lean(i * Step).Move(0, Middle, 0)),
        .. Pair(side => Cuboid(0.26f, 0.1f, 1.16f).At(side * 1.49f, -0.07f, 0).Paint(Cocoa)),
        .. Bodies.Both(side => Railing.Move(0, 0, side * 0.44f)), .. Bodies.Both(side => Railing.Swivel(180).Move(0, 0, side * 0.44f)),
        .. TeaRoom.Move(0, 1.16f, 0),
        .. Carp.Swivel(-20).Move(-0.1f, 0, 0.7f), .. Carp.Swivel(150).Move(0.3f, 0, -0.66f),
    ]);

    /// <summary>A piece of the arch, drawn above the arch's centre.</summary>
    static Block Wedge => Slab(1.04f, Corner(-1, Inner), Corner(1, Inner), Corner(1, Outer), Corner(-1, Outer))
        .Paint(Sand).Cover(new(1, 1, Tomato), Flanks);

    static Vector2 Corner(int side, float radius) => radius * Polygon.Direction((90 - side * Step / 2) * MathF.PI / 180);

    /// <summary>The railing from the tea room to the right.</summary>
    static Block[] Railing =>
    [
        Rod(0.05f, new(0.47f, 1.18f, 0), new(0.6f, 1.36f, 0), new(0.86f, 1.2f, 0), new(1.1f, 0.96f, 0), new(1.3f, 0.66f, 0),
            new(1.5f, 0.3f, 0)).Paint(Tomato),
        Rod(0.05f, new(1.04f, 0.7f, 0), new(1.04f, 1.04f, 0)).Paint(Tomato), Rod(0.06f, new(1.5f, 0, 0), new(1.5f, 0.36f, 0)).Paint(Tomato),
    ];

    static Block[] TeaRoom =>
    [
        Cuboid(1, 0.08f, 1.04f).At(0, 0, 0).Paint(Cocoa),
        Cuboid(0.84f, 0.56f, 0.84f).At(0, 0.09f, 0).Paint(Cream).Cover(new(1, 1, Cream), Walls).Lined(Butter, Mint)
            .Each(Flanks, (room, side) => room.Flap(side, Sky, 0, 0, Outlines.Egg(0.4f, 0.36f)).Showing(Pictures.Bars(Cocoa, 0.18f))
                .Hides(side, 0, 0, Pictures.Minnow(Coral, 0.18f)))
            .Each(Ends, (room, side) => room.Print(side, 0, -0.05f, [Shape(Cocoa, Outlines.Door(0.36f, 0.46f))])),
        .. Roof(1.5f, 0.3f).Move(0, 0.66f, 0),
        Cuboid(0.5f, 0.16f, 0.5f).At(0, 0.95f, 0).Paint(Cream),
        .. Roof(1, 0.3f).Move(0, 1.1f, 0),
        Ball(0.12f).At(0, 1.36f, 0).Paint(Butter),
    ];

    static Block[] Roof(float width, float height) =>
    [
        Upright(height, Outlines.Box(width, width)).Taper(0.3f).At(0, 0, 0).Paint(Plum).Cover(new(1, 1, Plum), 0, 1, 2, 3).Thin(),
        .. Ring(4, angle => Trimmings.Blade(Butter, 0.22f, 0.12f, 1).Turn(40, 0).Around(angle + 45, 0.7f * width - 0.02f, 0)),
    ];

    /// <summary>A carp swimming to the left, with its back above height 0.</summary>
    static Block[] Carp =>
    [
        Ball(0.13f, 0.8f).Squash(1.7f, 1, 1).At(0, -0.06f, 0).Paint(Honey),
        Upright(0.05f, new(0.16f, 0), new(0.38f, 0.13f), new(0.38f, -0.13f)).At(0, 0.01f, 0).Paint(Coral),
        .. Pair(side => Ball(0.028f).At(-0.13f, 0.06f, side * 0.08f).Paint(Ink)),
    ];
}
