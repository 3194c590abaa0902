using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

/// <summary>
/// Wheels for whatever heads to the right. They stand at height 0, outside the plates of a body that rests on their axle.
/// </summary>
static class Wheels
{
    const float Width = 0.18f;

    /// <param name="side">The distance from the middle to the inner side of a wheel: 0.08 more than half the width of the body.</param>
    public static Block[] Axle(float x, float side, float radius, Tint hub, Tint tyre = Coal) =>
    [
        Rod(0.035f, new(x, radius, -side), new(x, radius, side)).Paint(Slate),
        .. Pair(way => Puck(radius, Width).Along(Axis.Front).At(x, radius, way * (side + Width / 2) - Width / 2).Paint(tyre)
            .Disc(way > 0 ? Cap : Foot, hub, 0, 0, Math.Max(0.1f, 0.62f * radius))),
    ];
}
