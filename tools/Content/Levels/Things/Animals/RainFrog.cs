using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class RainFrog
{
    /// <summary>A frog that sits in a puddle, and still wants an umbrella.</summary>
    [Level(236, "frog in the rain", Scale = 1.25f, Shells = 2)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.3f),
        .. Frog.Body.Varied(Pictures.Drop(Azure, 0.18f), (Leaf, Butter), (Pine, Honey)).Lined(Butter, Rose),
        Rod(0.04f, new(1, 0.06f, 0.1f), new(0.98f, 1.3f, 0), new(0.5f, 2.2f, -0.1f)).Paint(Cocoa),
        .. Umbrella.Lean(16).Move(0.5f, 2.16f, -0.1f),
    ]);

    static Block[] Umbrella =>
    [
        Dome(1.14f, 0.74f).Paint(Cream).Cover(new(1, 8, Azure, White) { IsPillared = true }).Tip(Azure, 0.36f).Lined(Butter, Sky),
        .. Ring(8, angle => Ball(0.06f).Around(angle + 22.5f, 1.14f, -0.11f).Paint(Butter)),
    ];
}
