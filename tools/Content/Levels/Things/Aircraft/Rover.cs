using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Rover
{
    /// <summary>A rover that rolls over a red planet on six wheels, and looks around.</summary>
    [Level(280, "rover", Scale = 1.3f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Coral, 1.15f).Squash(1.35f, 1, 1)
            .Print(Cap, 0, 0, Polygon.Round(0.95f, 7).Select(place => Dot(Tomato, place.X, place.Y, 0.09f))),
        .. new[] { -0.74f, 0, 0.74f }.SelectMany(x => Wheels.Axle(x, 0.6f, 0.27f, Honey)),
        Cuboid(1.7f, 0.2f, 0.6f).At(0, 0.3f, 0).Paint(Slate),
        Cuboid(1.9f, 0.68f, 1.04f).At(0, 0.51f, 0).Paint(Stone).Lid(White, 2, 4, Flanks).Cover(new(1, 2, White), Ends).Lined(Honey, Sky)
            .Each(Flanks, (body, side) => body.Flap(side, Azure, -0.4f, 0.08f, Outlines.Box(0.5f, 0.3f))
                .Pile(side, 0.44f, 0.08f, 0.2f, Honey)
                .Hides(side, 0, 0, Row(3, 0.5f, Finds.Gem(Teal, 0.18f)))),
        Tube(0.1f, 0.56f).At(0.52f, 1.19f, 0).Paint(Slate),
        Cuboid(1, 0.64f, 0.7f).At(0.52f, 1.75f, 0).Paint(Stone).Cover(new(1, 1, Butter), Walls).Lined(Mint, Rose)
            .Face(Front, 0, 0, [.. Mirrored(Dot(White, 0.16f, 0, 0.15f)), .. Faces.Eyes(0.16f, 0.09f)]),
        .. Bodies.Feeler(Slate, Tomato, new(0.7f, 2.38f, 0), new(0.12f, 0.36f, 0)),
        Rod(0.05f, new(-0.7f, 1.18f, 0.06f), new(-0.74f, 1.53f, 0.06f)).Paint(Slate),
        SpaceStation.Panel(1.1f, 0.72f).At(-0.74f, 1.44f, -0.1f).Turn(-30, 0),
    ]);
}
