using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Triplane
{
    /// <summary>A parcel hangs below it.</summary>
    [Level(217, "triplane", Scale = 1.15f)]
    public static Thing Variant() => new(Parts.Swivel(-22));

    static Block[] Parts =>
    [
        .. Biplane.Fuselage.Varied(Pictures.Star(Honey, 0.18f), (Tomato, Navy), (Butter, Sky)),
        .. new[] { 0.16f, 1.5f, 2.1f }.Select(Wing),
        Cuboid(0.2f, 0.16f, 0.14f).At(0.76f, 0.34f, 0).Paint(Slate),
        .. Four((x, z) => Rod(0.028f, new(0.46f + x * 0.2f, 0.34f, z * 1.02f), new(0.46f + x * 0.2f, 2.12f, z * 1.02f)).Paint(White)),
        .. Pair(side => Rod(0.03f, new(0.56f, 0.18f, side * 0.25f), new(0.56f, -0.12f, side * 0.25f)).Paint(Slate)),
        .. Wheels.Axle(0.56f, 0.32f, 0.22f, Butter).Move(0, -0.34f, 0),
        Props.Box(Coral, 0.7f, 0.62f, 0.7f).At(-0.4f, -0.46f, 0)
            .Each(Walls, (parcel, side) => parcel.Print(side, 0, 0, Pictures.Bars(White, 0.36f))),
        Rod(0.025f, new(-0.4f, 0.14f, 0), new(-0.4f, 0.62f, 0)).Paint(Cocoa),
    ];

    static Block Wing(float y) =>
        Cuboid(0.62f, 0.2f, 2.5f).At(0.46f, y, 0).Paint(Butter).Cover(new(1, 3, Azure, White) { IsPillared = true }, Right);
}
