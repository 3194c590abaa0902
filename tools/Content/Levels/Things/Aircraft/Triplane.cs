using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Triplane
{
    /// <summary>A triplane with a parcel hanging below it.</summary>
    [Level(217, "triplane", Scale = 1.15f)]
    public static Thing Variant() => new(Parts.Swivel(-22));

    static Block[] Parts =>
    [
        .. Biplane.Fuselage.Varied(Pictures.Star(Honey, 0.18f), (Tomato, Navy), (Butter, Sky)),
        .. Wing(0.1f), .. Wing(1.44f), .. Wing(2.14f, roundels: [-1, 1]),
        Cuboid(0.2f, 0.16f, 0.14f).At(0.76f, 0.34f, 0).Paint(Slate),
        .. Four((x, z) => Rod(0.03f, new(XAt(0.2f) + x * 0.18f, 0.2f, z * 0.6f), new(XAt(2.3f) + x * 0.18f, 2.3f, z * 0.6f)).Paint(White)),
        .. Pair(side => Rod(0.03f, new(0.56f, 0.18f, side * 0.25f), new(0.56f, -0.12f, side * 0.25f)).Paint(Slate)),
        .. Wheels.Axle(0.56f, 0.32f, 0.22f, Butter).Move(0, -0.34f, 0),
        Cuboid(0.66f, 0.6f, 0.66f).At(-0.4f, -0.46f, 0).Paint(Coral).Lid(Coral, 1, 1, [.. Walls, Bottom]).Lined(Cream).Shallow()
            .Each(Walls, (parcel, side) => parcel.Print(side, 0, 0, Pictures.Bars(White, 0.33f))),
        Rod(0.025f, new(-0.4f, 0.14f, 0), new(-0.4f, 0.62f, 0)).Paint(Cocoa),
    ];

    /// <summary>
    /// A wing. The higher it is, the further forward it sits. The struts run through its two ribs, so that its plates stay whole.
    /// </summary>
    static Block[] Wing(float y, params int[] roundels) => Groups.Move(
    [
        Upright(0.18f, Outlines.Rounded(0.66f, 2.6f, 0.3f)).At(0, 0, 0).Paint(Honey).Cover(new(1, 1, Butter), Cap, Foot).Thin()
            .Each(roundels, (wing, side) => wing.Flap(Cap, White, 0, side * 0.96f, Outlines.Egg(0.4f, 0.4f))
                .Showing([Dot(Azure, 0, 0, 0.05f)])),
        .. Pair(side => Cuboid(0.7f, 0.32f, 0.07f).At(0, -0.07f, side * 0.6f).Paint(White)),
    ], XAt(y), y, 0);

    static float XAt(float y) => 0.3f + 0.13f * y;
}
