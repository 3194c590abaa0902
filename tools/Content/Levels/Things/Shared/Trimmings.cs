using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

/// <summary>Small bare things that make a toy look alive.</summary>
static class Trimmings
{
    /// <summary>Steam that rises from a point and drifts to the left.</summary>
    public static Block[] Steam(float x, float y, float z) =>
    [
        Ball(0.08f).At(x, y - 0.02f, z).Paint(White),
        Ball(0.11f).At(x - 0.08f, y + 0.08f, z).Paint(White),
        Ball(0.15f).At(x - 0.26f, y + 0.15f, z).Paint(White),
    ];

    /// <summary>A leaf, a feather or an ear. It stands on its stalk, and is flat from front to back.</summary>
    public static Block Blade(Tint tint, float length, float width, float flat = 0.3f) =>
        Smooth(new(0.1f * width, 0), new(width / 2, 0.36f * length), new(0.38f * width, 0.7f * length), new(0, length))
            .Squash(1, 1, flat).Paint(tint);

    public static Block[] Flag(Tint tint, float x, float y, float z) =>
    [
        Rod(0.022f, new(x, y, z), new(x, y + 0.38f, z)).Paint(Cocoa),
        Slab(0.03f, new(0, 0.16f), new(0.3f, 0.27f), new(0, 0.38f)).At(x, y, z).Paint(tint),
    ];

    /// <summary>
    /// Closes the top of a round body whose plates end at this radius. Without it, players would look into the body as into a pot.
    /// </summary>
    public static Block Crown(Tint tint, float radius) =>
        Revolved(new(radius - 0.05f, 0), new(radius - 0.05f, 0.055f), new(radius + 0.08f, 0.055f), new(radius + 0.02f, 0.12f),
            new(0.4f * radius, 0.17f), new(0, 0.15f)).Paint(tint);

    public static Block[] Berry(Tint tint, float radius) =>
        [Ball(radius).Paint(tint), Rod(0.016f, new(0, 1.8f * radius, 0), new(0.4f * radius, 2.7f * radius, 0)).Paint(Pine)];
}
