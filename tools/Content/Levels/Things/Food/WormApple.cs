using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class WormApple
{
    /// <summary>An apple whose lodger has grown, and wears a hat.</summary>
    [Level(156, "apple and worm", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Butter, 1.05f).Squash(1.6f, 1, 1).Move(0.5f, 0, 0),
        .. Apple.Fruit.Varied(Pictures.Star(Cocoa, 0.2f), (Leaf, Tomato), (Coral, Rose)).Lined(Cream, Butter),
        Bent(0.16f, 0.2f, new(0.7f, 0.3f, 0), new(1.1f, 0.2f, 0), new(1.5f, 0.24f, 0.1f)).Paint(Leaf),
        Segment.At(1.6f, 0.34f, 0.1f), Segment.At(1.68f, 0.81f, 0.1f),
        Bodies.Head(Leaf, Mint, 0.72f, Faces.Laughing(0.2f, 0.095f, Coral)).At(1.62f, 1.31f, 0.1f).Thin(),
        .. Hats.Topper(Plum, Butter, 0.22f).Move(1.62f, 2, 0.1f), Tube(0.08f, 0.08f).At(1.62f, 1.94f, 0.1f).Paint(Plum),
    ]);

    static Block Segment => Smooth(new(0.22f, 0), new(0.32f, 0.23f), new(0.22f, 0.46f)).Paint(Pine).Cover(new(1, 3, Leaf)).Thin();
}
