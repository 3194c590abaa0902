using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Locomotive
{
    [Level(11, "locomotive")]
    public static Thing Plain() => new(
    [
        .. Grounds.Rails(2.3f, 0.52f),
        .. Engine,
        Slab(0.8f, new(0, 0), new(0.34f, 0), new(0, 0.34f)).At(0.94f, 0.1f, 0).Paint(Tomato).Cover(new(1, 1, Tomato), 1).Thin(),
        .. Axles,
    ]);

    public static Block[] Engine =>
    [
        Cuboid(1.9f, 0.2f, 0.7f).At(0, 0.29f, 0).Paint(Navy),
        Cuboid(1.1f, 0.16f, 0.5f).At(0.35f, 0.48f, 0).Paint(Navy),
        Tube(0.42f, 1.14f).Along(Axis.Right).At(-0.22f, 0.96f, 0).Paint(Leaf)
            .Cover(new(2, 4, Leaf) { IsPillared = true, Inside = [Butter] })
            .Each([-90, 90], (boiler, side) => boiler.Hides(Side, 0, 0.6f, Pictures.Flame(0.17f), side))
            .PrintAround(4, 0.3f, [Bar(Butter, 0, 0, 0.68f, 0.05f)]).PrintAround(4, 0.84f, [Bar(Butter, 0, 0, 0.68f, 0.05f)]),
        Puck(0.48f, 0.1f).Along(Axis.Right).At(0.925f, 0.96f, 0).Paint(Stone).Cover(new(1, 1, Cream), Cap)
            .Face(Cap, 0, 0.04f, Faces.Laughing(0.15f, 0.07f)),
        Cuboid(0.72f, 1.04f, 0.86f).At(-0.62f, 0.5f, 0).Paint(Cream).Cover(new(2, 1, Coral) { Inside = [Cream] }, Front, Back, Left)
            .Each([Front, Back, Left], (cab, side) => cab
                .Flap(side, Sky, 0, 0.24f, Outlines.Box(0.38f, 0.32f)).Showing(Pictures.Gleam(0.08f))
                .Hides(side, 0, 0, Pictures.Flame(0.22f))),
        Cuboid(0.96f, 0.1f, 1.08f).At(-0.62f, 1.56f, 0).Paint(Navy).Cover(new(2, 1, Navy), Top).Thin(),
        Revolved(new(0.12f, 0), new(0.13f, 0.3f), new(0.25f, 0.5f), new(0.22f, 0.58f)).At(0.64f, 1.3f, 0).Paint(Coal),
        .. Trimmings.Steam(0.62f, 1.88f, 0),
    ];

    public static Block[] Axles =>
    [
        .. Wheels.Axle(-0.62f, 0.51f, 0.3f, Tomato), .. Wheels.Axle(0.06f, 0.44f, 0.26f, Tomato),
        .. Wheels.Axle(0.62f, 0.44f, 0.26f, Tomato),
    ];
}
