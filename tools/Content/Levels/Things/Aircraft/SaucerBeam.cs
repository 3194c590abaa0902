using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SaucerBeam
{
    /// <summary>A saucer whose beam is about to lift a cow.</summary>
    [Level(159, "tractor beam", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        .. Grounds.Lawn(1.34f),
        Props.Tub(Butter, 0.96f, 1.4f, 0.42f, 4).Cover(new(1, 4, Butter)).Lined(White, Mint)
            .Face(Side, 0, 0.6f, Barn.Calf.At(0, 0, 1.3f), 20).PrintAround(4, 1.16f, Pictures.Star(White, 0.09f))
            .Hides(Side, 0, 0.6f, Pictures.Chick(White, 0.24f), 200),
        .. Saucer.Craft.Varied([], (Stone, Teal), (Plum, Coral), (Coral, White), (Slate, Navy)).Move(0, 0.97f, 0),
    ]);
}
