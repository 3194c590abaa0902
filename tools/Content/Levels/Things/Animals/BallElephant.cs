using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class BallElephant
{
    /// <summary>An elephant balancing on a ball.</summary>
    [Level(170, "elephant on a ball", Scale = 1.25f, Shells = 3, Colors = 7)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Tomato, 0.9f).Move(0, -1.5f, 0),
        Smooth(new(0.36f, 0), new(0.76f, 0.36f), new(0.88f, 0.76f), new(0.76f, 1.16f), new(0.44f, 1.46f)).At(0, -1.5f, 0).Paint(Butter)
            .Cover(new(2, 6, Butter, Coral) { IsPillared = true }).Thin().PrintAround(6, 0.76f, Pictures.Star(White, 0.18f))
            .Hides(Side, 0, 0.76f, Pictures.Cub(Stone, 0.26f)),
        Puck(0.8f, 0.05f).At(0, -0.045f, 0).Paint(White),
        .. Elephant.Body.Varied(Pictures.Heart(Tomato, 0.18f), (Stone, Sky), (Azure, Tomato)),
        Ball(0.42f).Squash(1, 0.34f, 0.7f).At(0, 0.82f, 0.42f).Paint(Sky),
    ]);
}
