using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class RingedPlanet
{
    /// <summary>A planet with a wide ring and two moons.</summary>
    [Level(187, "ringed planet", Scale = 1.15f, Colors = 6)]
    public static Thing Variant() => new(
    [
        Props.Tub(Navy, 0.66f, 0.32f, 0.5f, 5).PrintAround(5, 0.16f, Pictures.Star(Butter, 0.1f)),
        Puck(0.62f, 0.05f).At(0, 0.33f, 0).Paint(Navy),
        Rod(0.06f, new(0, 0.3f, 0), new(0.1f, 0.9f, 0)).Paint(Butter),
        .. Planet.Lean(16).Move(-0.1f, 1.7f, 0),
    ]);

    static Block[] Planet =>
    [
        Smooth(new(0.2f, 0), new(0.62f, 0.28f), new(0.84f, 0.74f)).At(0, -0.8f, 0).Paint(Coral).Cover(new(1, 5, Coral)).Lined(Butter, Lilac)
            .Flaps(Cream, 0.46f, Outlines.Egg(0.36f, 0.24f), 0, 144),
        Smooth(new(0.84f, 0), new(0.76f, 0.36f), new(0.46f, 0.72f), new(0, 0.86f)).At(0, 0.06f, 0).Paint(Peach).Cover(new(1, 4, Peach))
            .Tip(Coral, 0.36f).Lined(Butter, Lilac)
            .Face(Side, 0, 0.4f, Faces.Happy(0.2f, 0.085f, Coral), 24).Hides(Side, 0, 0.36f, Finds.Gem(Teal, 0.2f), 200),
        Tube(0.4f, 0.16f).At(0, -0.07f, 0).Paint(Peach),
        Puck(1.56f, 0.1f).At(0, -0.05f, 0).Paint(Lilac).Print(Cap, 0, 0, [Dot(Plum, 0, 0, 1.06f)])
            .Each(Polygon.Round(1.28f, 6), (ring, place) => ring.Disc(Cap, Butter, place.X, place.Y, 0.17f)),
        .. Bodies.Both(side => [Rod(0.025f, new(side * 1.5f, 0, -0.2f), new(side * 1.56f, 0.7f, -0.2f))
            .Paint(Stone), Props.Tot(side > 0 ? Mint : Stone, 0.22f).At(side * 1.56f, 0.66f, -0.2f)]),
    ];
}
