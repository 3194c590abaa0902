using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;

namespace Velkora.Content.Levels.Things;

/// <summary>Spikes and quills for round bodies that lie along the line of sight, with their axis at height 0.</summary>
static class Prickles
{
    /// <summary>A bare slice of the body, 0.14 thick, with spikes at these angles from the top.</summary>
    public static Block[] Collar(Tint tint, float radius, float length, IEnumerable<int> angles) =>
    [
        Puck(radius + 0.04f, 0.14f).Along(Axis.Front).Paint(tint),
        .. angles.Select(angle => Tube(0.15f, length, 0.02f).Squash(1, 1, 0.46f).At(0, radius, 0.07f).Lean(angle).Paint(tint)),
    ];

    /// <summary>
    /// A thicker slice with this many round quills over its top. They sweep backwards, and alternate between two tints.
    /// </summary>
    public static Block[] Ruff(Tint tint, Tint other, float radius, float length, int quills, float apart) =>
    [
        Puck(radius + 0.05f, 0.17f).Along(Axis.Front).Paint(tint),
        .. Enumerable.Range(0, quills).Select(i => Tube(0.13f, length - i % 2 * 0.08f, 0.015f).Squash(1, 1, 0.7f).Turn(-18, 0)
            .At(0, radius, 0.09f).Lean((i - (quills - 1) / 2f) * apart).Paint(i % 2 == 0 ? tint : other)),
    ];
}
