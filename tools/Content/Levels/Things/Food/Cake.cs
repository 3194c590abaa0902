using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Cake
{
    [Level(5, "cake")]
    public static Thing Plain() => new(
    [
        Grounds.Dish(Sky, 1.06f),
        .. Tiers,
        .. Ring(12, angle => Ball(0.085f, 0.8f).Around(angle, 0.76f, 0.64f).Paint(White)),
        .. Polygon.Round(0.36f, 5).SelectMany(place => Trimmings.Berry(Tomato, 0.11f).Move(place.X, 1.22f, place.Y)),
        Tube(0.07f, 0.46f).At(0, 1.24f, 0).Paint(Azure),
        Trimmings.Blade(Honey, 0.32f, 0.2f, 1).At(0, 1.69f, 0),
    ]);

    public static Block[] Tiers =>
    [
        Tube(0.82f, 0.66f).At(0, 0, 0).Paint(Cream).Cover(new(1, 5, Rose) { Inside = [Butter] })
            .Face(Side, 0, 0.3f, Faces.Laughing(0.19f, 0.075f, Coral)).PrintAround(17, 0.57f, Pictures.Drips(Cream))
            .Each([72, 180, 288], (tier, side) => tier.Flap(Side, Cocoa, 0, 0.27f, Outlines.Egg(0.36f, 0.26f), side))
            .Each([100, 180, 260], (tier, side) => tier.Hides(Side, 0, 0.36f, Pictures.Heart(Tomato, 0.16f), side)),
        Tube(0.5f, 0.5f).At(0, 0.66f, 0).Paint(Cream).Cover(new(1, 4, Cream) { Inside = [Cocoa] })
            .PrintAround(10, 0.41f, Pictures.Drips(Rose))
            .Hides(Side, 0, 0.25f, [Bar(Tomato, 0, 0, 2.5f, 0.09f)]),
        Puck(0.56f, 0.08f).At(0, 1.165f, 0).Paint(Rose),
    ];
}
