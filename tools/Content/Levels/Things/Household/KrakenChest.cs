using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class KrakenChest
{
    /// <summary>A chest that somebody with many arms has moved into.</summary>
    [Level(252, "kraken's chest", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Sand, 1.5f).Squash(1.15f, 1, 0.85f),
        .. Chest.Box.Varied(Row(3, 0.4f, Finds.Coin(0.16f)), (Cocoa, Navy), (Honey, Tomato)).Lined(Butter, Mint),
        Bodies.Head(Coral, Rose, 1.1f, Faces.Amazed(0.21f, 0.1f)).At(0, 0.83f, 0.02f),
        Cuboid(1.7f, 1.1f, 0.2f).At(0, 0.8f, -0.92f).Turn(-16, 0).Paint(Navy).Cover(new(1, 2, Navy), Back).Thin()
            .Print(Front, 0, 0, Chest.Straps(1.1f)),
        Rod(0.06f, new(0, 0.82f, -0.5f), new(0, 0.86f, -0.8f)).Paint(Stone),
        .. Pair(side => Bent(0.14f, 0.05f, new(side * 0.78f, 0.94f, -0.3f), new(side * 1.3f, 1.16f, -0.3f), new(side * 1.4f, 1.7f, -0.2f),
            new(side * 1.66f, 1.9f, -0.2f),
            new(side * 1.76f, 1.66f, -0.2f)).Paint(Coral)),
        .. Pair(side => Bent(0.12f, 0.05f, new(side * 0.78f, 0.92f, 0.44f), new(side * 1.06f, 0.86f, 0.8f), new(side * 1.14f, 0.2f, 0.86f),
            new(side * 1.44f, 0.1f, 0.7f),
            new(side * 1.52f, 0.36f, 0.66f)).Paint(Coral)),
    ]);
}
