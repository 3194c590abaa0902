using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

/// <summary>What things stand on. All of it is bare, with its top at height 0.</summary>
static class Grounds
{
    public static Block Mat(Tint tint, float radius) => Puck(radius, 0.1f).At(0, -0.105f, 0).Paint(tint);

    /// <summary>A lawn with bushes and a flower at its edge.</summary>
    public static Block[] Lawn(float radius) =>
    [
        Mat(Leaf, radius),
        Ball(0.14f).Around(-62, radius - 0.15f, -0.06f).Paint(Pine), Ball(0.1f).Around(-48, radius - 0.12f, -0.05f).Paint(Pine),
        Ball(0.13f).Around(140, radius - 0.14f, -0.06f).Paint(Pine),
        .. Ring(5, angle => Ball(0.045f, 0.7f).Around(angle, 0.06f, 0).Move(0.62f * radius, 0, 0.62f * radius).Paint(White)),
        Ball(0.04f).At(0.62f * radius, 0, 0.62f * radius).Paint(Butter),
    ];

    /// <summary>Water with rings of foam.</summary>
    public static Block Sea(float radius) => Mat(Sky, radius).Print(Cap, 0, 0,
        Polygon.Round(radius - 0.16f, 9).SelectMany(place => Pictures.Scales(White, 2, 0.06f).At(place.X, place.Y)));

    /// <summary>A dish on a foot, which lifts round things off the table.</summary>
    public static Block Dish(Tint tint, float radius) =>
        Revolved(new(0.6f * radius, 0), new(radius - 0.03f, 0.05f), new(radius, 0.1f), new(radius - 0.06f, 0.1f)).At(0, -0.105f, 0)
            .Paint(tint);

    /// <summary>Rails along x, each this far from the middle.</summary>
    public static Block[] Rails(float length, float side) =>
    [
        .. Pair(way => Cuboid(length, 0.05f, 0.07f).At(0, -0.05f, way * side).Paint(Stone)),
        .. Enumerable.Range(0, 6)
            .Select(i => Cuboid(0.16f, 0.06f, 2 * side + 0.3f).At((i - 2.5f) * length / 6, -0.11f, 0).Paint(Cocoa)),
    ];
}
