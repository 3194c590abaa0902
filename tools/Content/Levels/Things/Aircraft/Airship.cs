using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Airship
{
    /// <summary>An airship flying to the right, over a cloud.</summary>
    [Level(100, "airship", Scale = 1.3f, Shells = 3, Colors = 8)]
    public static Thing Plain() => new(Parts.Swivel(-16));

    static Block[] Parts =>
    [
        .. Hull, .. Tail, .. Gondola,
        .. new Vector3[] { new(-0.4f, 0.2f, 0.1f), new(0, 0.26f, 0.16f),
            new(0.42f, 0.21f, 0.06f) }.Select(puff => Ball(1.3f * puff.Y, 0.7f).At(puff.X, 0.32f - 1.82f * puff.Y, puff.Z).Paint(White)),
    ];

    public static Block Envelope =>
        Smooth(new(0.22f, 0), new(0.56f, 0.5f), new(0.72f, 1.2f), new(0.64f, 1.86f), new(0.36f, 2.28f), new(0, 2.4f)).Along(Axis.Right);

    public static Block[] Hull =>
    [
        Envelope.At(-1.2f, 1.62f, 0).Paint(Lilac)
            .Cover(new(3, 3, Lilac, Cream, Lilac)).Tip(Butter, 0.4f).Lined(Sky, Rose)
            .Face(Cap, 0, 0.02f, Faces.Happy(0.11f, 0.055f, Coral))
            .Each([-90, 90], (hull, side) => hull.Flap(Side, Plum, 0, 1.14f, Outlines.Egg(0.46f, 0.44f), side)
                .Showing(Pictures.Star(Butter, 0.1f))
                .Hides(Side, 0, 1.2f, Finds.Cloud(0.3f), side)),
        Tube(0.36f, 0.06f).Along(Axis.Right).At(-1.27f, 1.62f, 0).Paint(Plum),
    ];

    /// <summary>The tail. Its fins stand behind the hull, so that all of that comes apart in large plates.</summary>
    static Block[] Tail =>
    [
        Rod(0.17f, new(-1, 1.62f, 0), new(-1.64f, 1.62f, 0)).Paint(Plum),
        .. new[] { 0, 90, 180, 270 }.Select(angle => Tails.Fin(Butter, new(-0.4f, 0.1f), new(0, 0.1f), new(0.04f, 0.56f),
            new(-0.12f, 0.84f), new(-0.46f, 0.84f)).At(-1.33f, 1.62f, 0).Turn(angle, 0)),
    ];

    /// <summary>The gondola, hanging from a keel that reaches into the hull.</summary>
    static Block[] Gondola =>
    [
        Cuboid(0.5f, 0.5f, 0.3f).At(-0.08f, 0.7f, 0).Paint(Plum),
        Slab(0.7f, new(-0.5f, 0), new(0.44f, 0), new(0.62f, 0.5f), new(-0.62f, 0.5f)).At(-0.04f, 0.3f, 0).Paint(Toffee)
            .Lid(Butter, 1, 1, Front, Back, 1, 3).Lined(Cream).Shallow()
            .Each(Flanks, (gondola, side) => gondola.Print(side, 0, 0.27f, Row(4, 0.26f, Pictures.Porthole(Plum, 0.1f)))),
    ];
}
