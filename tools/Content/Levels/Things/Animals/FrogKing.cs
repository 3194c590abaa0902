using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class FrogKing
{
    /// <summary>A frog with a crown, on the rim of a well with the golden ball.</summary>
    [Level(131, "frog king", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Props.Tub(Stone, 1.02f, 0.5f, 1.02f, 7).At(0, -0.62f, 0).PrintAround(7, 0.25f, Pictures.Bricks(White)), Puck(1.14f, 0.11f)
            .At(0, -0.11f, 0).Paint(Lilac),
        .. Frog.Body.Varied(Pictures.Heart(Tomato, 0.18f), (Leaf, Teal), (Pine, Mint)),
        Tube(0.2f, 0.46f).At(0, 1.3f, -0.22f).Paint(Tomato),
        Props.Tub(Butter, 0.36f, 0.32f, 0.44f, 4).At(0, 1.76f, -0.2f).PrintAround(4, 0.16f, Finds.Gem(Tomato, 0.08f)).Thin(),
        .. Ring(6, angle => Tube(0.17f, 0.34f, 0.02f).Squash(1, 1, 0.5f).Turn(12, 0).Around(angle, 0.38f, 2.08f).Paint(Butter))
        .Move(0, 0, -0.2f),
        .. Ring(6, angle => Ball(0.055f).Around(angle, 0.45f, 2.38f).Paint(White)).Move(0, 0, -0.2f),
        Ball(0.2f).At(0.3f, -0.01f, 0.86f).Paint(Honey),
    ]);
}
