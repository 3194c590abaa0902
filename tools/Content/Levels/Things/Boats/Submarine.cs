using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Submarine
{
    [Level(29, "submarine", Scale = 1.1f, Colors = 6)]
    public static Thing Plain() => new([.. Boat, Hatch, .. Fins, .. Seabed]);

    public static Block[] Boat =>
    [
        Smooth(new(0.2f, 0), new(0.48f, 0.44f), new(0.6f, 1), new(0.54f, 1.56f), new(0.3f, 1.92f), new(0, 2)).Along(Axis.Right)
            .At(-0.96f, 0.9f, 0)
            .Paint(Butter).Cover(new(3, 4, Butter) { IsPillared = true, Heights = [1.3f, 0.8f, 1], Inside = [Sky] }).Tip(Teal, 0.42f)
            .Face(Cap, 0, 0.02f, Faces.Happy(0.11f, 0.055f))
            .Each([-90, 90], (hull, side) => hull
                .Face(Side, 0, 1.46f, [.. Pictures.Porthole(Teal, 0.18f)[..2], .. Pictures.Cub(Toffee, 0.11f)], side)
                .Print(Side, 0, 0.42f, Pictures.Porthole(Teal, 0.12f), side)
                .Flap(Side, Teal, 0, 0.8f, Outlines.Egg(0.4f, 0.4f), side).Showing([Dot(Glass, 0, 0, 0.15f)])
                .Hides(Side, 0, 0.8f, Row(2, 0.36f, Pictures.Cub(Stone, 0.16f)), side)),
        Tube(0.38f, 0.24f).Squash(0.66f, 1, 1).At(0, 1.34f, 0).Paint(Teal),
        Tube(0.34f, 0.42f, 0.3f).Squash(1.2f, 1, 1).At(0.04f, 1.575f, 0).Paint(Teal).Cover(new(1, 4, Teal)).Thin()
            .PrintAround(4, 0.24f, [Dot(White, 0, 0, 0.06f)]),
        Rod(0.06f, new(0.1f, 1.98f, 0), new(0.1f, 2.26f, 0), new(0.18f, 2.38f, 0), new(0.36f, 2.39f, 0)).Paint(Stone),
        Puck(0.11f, 0.1f).Along(Axis.Right).At(0.36f, 2.39f, 0).Paint(Tomato).Print(Cap, 0, 0, [Dot(Glass, 0, 0, 0.065f)]),
        Dome(0.12f, 0.26f).Turn(0, 90).At(-0.95f, 0.9f, 0).Paint(Slate),
        .. new[] { 20, 140, 260 }.Select(angle => Trimmings.Blade(Tomato, 0.52f, 0.3f).Squash(0.4f, 1, 1).At(-1.1f, 0.9f, 0)
            .Turn(angle, 0)),
    ];

    static Block Hatch => Dome(0.19f, 0.1f).At(-0.12f, 1.99f, 0).Paint(Honey).Tip(Butter, 0.2f).Thin();

    /// <summary>The fins, which stand on the seams of the hull.</summary>
    static IEnumerable<Block> Fins => new[] { 45, 135, 225, 315 }.Select(angle =>
        Tails.Fin(Teal, new(0.42f, 0.44f), new(0.02f, 0.8f), new(-0.3f, 0.82f), new(-0.28f, 0.22f)).At(-0.68f, 0.9f, 0).Turn(angle, 0));

    public static Block[] Seabed =>
    [
        Grounds.Mat(Sand, 0.7f),
        Trimmings.Blade(Pine, 0.52f, 0.18f, 0.7f).At(-0.28f, -0.02f, 0), Trimmings.Blade(Leaf, 0.36f, 0.14f).At(-0.5f, -0.02f, 0.24f)
            .Turn(0, 22),
        Ball(0.12f).At(0.36f, -0.04f, 0.36f).Paint(Coral), Ball(0.08f).At(0.52f, -0.03f, 0.24f).Paint(Lilac),
    ];
}
