using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

/// <summary>Decorations that hang from a bar with two screws, and look a little different each time the level is played.</summary>
static class Hangings
{
    static readonly Tint[] paper = [Tomato, Honey, Rose, Mint], metal = [Butter, Honey, Stone], cloth = [Tomato, Azure, Pine, Plum];

    public static Hanging Lantern => new(paper,
    [
        .. Cords(Coal, 0.09f, 0.1f),
        Puck(0.065f, 0.03f).At(0, -0.12f, 0.1f).Paint(Coal),
        Ball(0.12f, 0.9f).At(0, -0.32f, 0.12f),
        Puck(0.055f, 0.03f).At(0, -0.335f, 0.1f).Paint(Coal),
        Rod(0.014f, new(0, -0.33f, 0.1f), new(0, -0.4f, 0.1f)).Paint(Butter),
    ]);

    public static Hanging Bell => new(metal,
    [
        .. Cords(Cocoa, 0.08f, 0.09f),
        Ball(0.035f).At(0, -0.345f, 0.12f).Paint(Cocoa),
        Revolved(new(0.135f, 0), new(0.12f, 0.04f), new(0.085f, 0.1f), new(0.07f, 0.17f), new(0.04f, 0.21f), new(0, 0.22f))
            .At(0, -0.3f, 0.13f),
    ]);

    public static Hanging Flag(params MarkRecipe[] sign) => new(cloth,
    [
        .. Pair(side => Rod(0.016f, new(side * 0.15f, -0.082f, 0.02f), new(side * 0.15f, -0.12f, 0.03f))),
        Slab(0.024f, new(-0.17f, -0.4f), new(0, -0.5f), new(0.17f, -0.4f), new(0.17f, -0.1f), new(-0.17f, -0.1f))
            .At(0, 0, 0.03f).Hides(Front, 0, -0.27f, sign),
    ]);

    public static Hanging Bow => new(cloth,
    [
        .. Cords(Wood, 0.15f, 0.06f),
        .. Pair(side => Ball(0.1f).Squash(1.1f, 0.8f, 0.5f).At(side * 0.12f, -0.25f, 0.06f)),
        .. Pair(side => Slab(0.02f, new(0, 0), new(side * 0.08f, -0.24f), new(side * 0.16f, -0.2f)).At(0, -0.18f, 0.03f)),
        Ball(0.045f).At(0, -0.21f, 0.08f),
    ]);

    /// <summary>The cords, from the screws down to their knot.</summary>
    static Block[] Cords(Tint tint, float depth, float front) =>
        [.. Pair(side => Rod(0.012f, new(side * 0.13f, -0.066f, 0.02f), new(0, -depth - 0.02f, front)).Paint(tint))];
}
