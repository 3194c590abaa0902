using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

/// <summary>Hats and roofs, with their foot at height 0.</summary>
static class Hats
{
    /// <summary>A cone with a round tip, covered with plates.</summary>
    public static Block Spire(Tint tint, float radius, float height, int plates = 3) =>
        Revolved(new(radius, 0), new(0.45f * radius, 0.55f * height), new(0.12f * radius, 0.94f * height), new(0, height)).Paint(tint)
            .Cover(new(1, plates, tint)).Tip(tint, 0.2f).Thin();

    public static Block[] Topper(Tint tint, Tint band, float radius) =>
    [
        Puck(1.55f * radius, 0.06f).Paint(tint),
        Tube(radius + 0.015f, 0.1f).At(0, 0.06f, 0).Paint(band),
        Tube(radius, 1.2f * radius, 1.1f * radius).At(0, 0.16f, 0).Paint(tint).Cover(new(1, 3, tint)).Cover(new(1, 1, tint), Cap).Thin(),
    ];

    public static Block[] Coronet(float radius) =>
    [
        Tube(radius, 0.6f * radius, 1.1f * radius).Paint(Butter),
        .. Ring(5, angle => Tube(0.45f * radius, 0.8f * radius, 0.02f).Around(angle, 0.68f * radius, 0.55f * radius).Paint(Butter)),
        .. Ring(5, angle => Ball(0.035f).Around(angle, 0.68f * radius, 1.3f * radius).Paint(Tomato)),
    ];
}
