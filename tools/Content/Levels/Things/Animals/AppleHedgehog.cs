using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class AppleHedgehog
{
    /// <summary>A hedgehog bringing its harvest home on its back.</summary>
    [Level(191, "apple harvest", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1.2f).Squash(1.5f, 1, 1.05f).Move(0.5f, 0, 0),
        .. Hedgehog.Body.Varied(Pictures.Heart(Tomato, 0.16f), (Cocoa, Coal), (Toffee, Slate), (Cream, Peach)).Move(-0.2f, 0, 0),
        .. Fruit(Tomato, 0.42f).Move(-0.2f, 1.84f, -0.12f), Tube(0.1f, 0.34f).At(-0.2f, 1.66f, -0.12f).Paint(Slate),
        .. Fruit(Butter, 0.42f).Move(1.66f, 0, 0.2f), .. Fruit(Coral, 0.34f).Move(1.66f, 0.8f, 0.2f),
    ]);

    static Block[] Fruit(Tint tint, float radius) =>
    [
        Smooth(new(0.55f * radius, 0), new(radius, 0.7f * radius), new(0.95f * radius, 1.3f * radius), new(0.5f * radius, 1.8f * radius))
            .Paint(tint).Cover(new(1, 4, tint)).Lined(Cream, White),
        Trimmings.Crown(tint, 0.55f * radius).At(0, 1.8f * radius + 0.005f, 0),
        Rod(0.035f, new(0, 1.8f * radius + 0.1f, 0), new(0.04f, 1.8f * radius + 0.32f, 0)).Paint(Cocoa),
        Trimmings.Blade(Pine, 0.4f, 0.22f).At(0, 1.8f * radius + 0.18f, 0).Turn(0, -72),
    ];
}
