using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CargoHelicopter
{
    /// <summary>A helicopter with a long cabin between two rotors.</summary>
    [Level(149, "twin rotor", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Slab(0.96f, new(-1, 0), new(1.2f, 0), new(1.46f, 0.36f), new(1.16f, 0.96f), new(-1.4f, 0.96f), new(-1.4f, 0.46f)).At(0, 0.34f, 0)
            .Paint(Pine)
            .Cover(new(1, 3, Pine), Flanks).Cover(new(1, 1, Pine), 1, 2, 4).Lined(Butter, Sky)
            .Face(2, 0, 0, [Patch(Glass, 0, 0, 0.6f, 0.4f), .. Faces.Happy(0.13f, 0.065f)])
            .Each(Flanks, (cabin, side) => cabin.Print(side, 0, 0.64f, Row(5, 0.44f, Pictures.Porthole(White, 0.15f)))
                .Flap(side, Honey, 0, 0.24f, Outlines.Box(0.56f, 0.24f))
                .Hides(side, 0, 0.46f, Row(2, 0.6f, Van.Bag(Coral)))),
        Upright(0.62f, Outlines.Box(0.7f, 0.56f)).Taper(0.7f).At(-1.02f, 1.31f, 0).Paint(White).Cover(new(1, 1, White), 0, 2).Thin(),
        .. Rotor.Move(-1.32f, 0.59f, 0), .. Rotor.Move(0.56f, -0.04f, 0),
        .. Wheels.Axle(-0.8f, 0.56f, 0.2f, White).Move(0, 0.1f, 0), .. Wheels.Axle(0.86f, 0.56f, 0.2f, White).Move(0, 0.1f, 0),
    ]);

    static Block[] Rotor => Helicopter.Rotor.Dyed((Azure, Honey), (Navy, Coal), (Butter, Tomato));
}
