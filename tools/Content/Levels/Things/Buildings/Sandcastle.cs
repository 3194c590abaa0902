using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Sandcastle
{
    /// <summary>A sandcastle, turned out of the bucket that stands beside it.</summary>
    [Level(104, "sandcastle", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Vanilla, 1.6f).Squash(1, 1, 0.74f).Move(0, 0, 0.2f),
        .. Castle.Gatehouse.Varied(Pictures.Star(Coral, 0.24f), (Stone, Sand), (Cocoa, Toffee), (Coral, Rose)).Lined(Peach, Butter),
        .. Turret(0.44f, 0.8f).Move(0, 0.76f, 0), .. Trimmings.Flag(Tomato, 0, 1.56f, 0),
        .. Bodies.Both(side => Turret(0.42f, 0.9f).Move(side * 1.02f, 0, -0.1f)),
        Props.Tub(Azure, 0.22f, 0.46f, 0.3f, 4).At(1.06f, 0, 0.96f).PrintAround(4, 0.24f, Pictures.Star(White, 0.09f)).Thin(),
        Rod(0.025f, new(0.78f, 0.47f, 0.96f), new(1.06f, 0.76f, 0.96f), new(1.34f, 0.47f, 0.96f)).Paint(Tomato),
        Tails.Fin(Tomato, new(-0.14f, 0), new(0.14f, 0), new(0.2f, 0.44f), new(-0.2f, 0.44f)).At(-1.06f, 0, 0.86f),
        Rod(0.045f, new(-1.06f, 0.44f, 0.86f), new(-1.06f, 1.06f, 0.86f)).Paint(Tomato), Hoop(0.11f, 0.035f).Turn(90, 0)
            .At(-1.06f, 1.18f, 0.86f).Paint(Tomato),
    ]);

    static Block[] Turret(float radius, float height) =>
    [
        Props.Tub(Sand, radius, height, radius - 0.1f, 4).Lined(Peach, Butter)
            .PrintAround(4, 0.55f * height, [Shape(Toffee, Outlines.Door(0.14f, 0.24f))]),
        .. Ring(6, angle => Cuboid(0.17f, 0.17f, 0.12f).Around(angle, radius - 0.13f, height + 0.01f).Paint(Sand)),
    ];
}
