using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Kart
{
    /// <summary>A kart: hardly more than a seat on four small wheels, under the chequered flag.</summary>
    [Level(179, "kart", Scale = 1.2f)]
    public static Thing Variant() => new(Parts.Swivel(-20));

    static Block[] Parts =>
    [
        Cuboid(2.3f, 0.1f, 1).At(0, 0.16f, 0)
            .Paint(Coal), .. Wheels.Axle(-0.86f, 0.56f, 0.26f, Tomato), .. Wheels.Axle(0.8f, 0.56f, 0.22f, Tomato),
        Slab(0.8f, new(0.56f, 0), new(1.4f, 0), new(1.4f, 0.24f), new(0.56f, 0.6f)).At(0, 0.27f, 0).Paint(Leaf)
            .Cover(new(1, 1, Leaf), 1, 2).Lined(Butter, White)
            .Flap(2, White, 0, 0, Outlines.Egg(0.4f, 0.4f)).Showing(Pictures.Star(Tomato, 0.09f)),
        Bodies.Seated(new(1, 4, Tomato), 0.44f, 0.7f).At(-0.14f, 0.27f, 0).Lined(White, Sky)
            .Flaps(White, 0.36f, Outlines.Egg(0.34f, 0.24f), 0, 180).Hides(Side, 0, 0.36f, Pictures.Heart(Tomato, 0.14f)),
        RacingCar.Helmet(Butter, 0.9f).At(-0.14f, 1, 0),
        .. Pair(side => Rod(0.075f, new(0.06f, 0.92f, side * 0.3f), new(0.56f, 0.98f, side * 0.2f)).Paint(Tomato)), Hoop(0.18f, 0.04f)
        .Turn(0, 60).At(0.62f, 0.98f, 0).Paint(Coal),
        Props.Box(Stone, 0.5f, 0.5f, 0.76f).At(-1.14f, 0.27f, 0)
            .Each(Flanks, (engine, side) => engine.Print(side, 0, 0, Row(3, 0.12f, Bar(Slate, 0, 0, 0.04f, 0.34f)))),
        Rod(0.03f, new(-1.2f, 0.76f, 0), new(-1.2f, 2.3f, 0)).Paint(Slate),
        Tails.Fin(White, Outlines.Box(0.8f, 0.6f)).At(-1.63f, 2, 0).Each(Flanks, (flag, side) => flag.Print(side, 0, 0,
            from x in Enumerable.Range(0, 4) from y in Enumerable.Range(0, 3) where (x + y) % 2 == 0 select Bar(Coal, 0.2f * x - 0.3f,
                0.2f * y - 0.2f, 0.2f, 0.2f))),
    ];
}
