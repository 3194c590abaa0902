using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CatOnYarn
{
    /// <summary>A cat that has conquered a ball of wool.</summary>
    [Level(207, "cat on yarn", Scale = 1.1f, Shells = 2)]
    public static Thing Variant() => new(
    [
        Puck(0.5f, 0.1f).Paint(Coral),
        Smooth(new(0.46f, 0), new(0.8f, 0.32f), new(0.9f, 0.7f), new(0.8f, 1.08f), new(0.52f, 1.36f)).At(0, 0.1f, 0).Paint(Coral)
            .Cover(new(2, 5, Rose)).Lined(Butter, Sky).PrintAround(5, 0.42f, Threads(1)).PrintAround(5, 0.98f, Threads(-1), 36)
            .Hides(Side, 0, 0.7f, Pictures.Cub(Stone, 0.26f)),
        Rod(0.045f, new(0.4f, 0.05f, 0.2f), new(1, 0.05f, 0.7f), new(1.4f, 0.05f, 0.2f), new(1.1f, 0.05f, 0), new(1.5f, 0.05f, -0.5f))
            .Paint(Coral),
        .. Cat.Body.Concat(Cat.Head.Sized(1.1f).Move(0, -0.03f, 0).Append(Tube(0.3f, 0.1f).At(0, 0.73f, 0).Paint(Tomato))).ToArray()
        .Varied(Pictures.Heart(Tomato, 0.2f), (Peach, Honey), (Honey, White))
        .Lined(Butter, Mint)
        .Move(0, 1.47f, 0),
        .. Tails.Raised(Toffee, White, new(0.32f, 1.55f, -0.34f)),
    ]);

    static MarkRecipe[] Threads(int way) =>
        Row(5, 0.16f, Stroke(Coral, 0.018f, new(-0.16f * way, -0.24f), new(0.03f * way, -0.02f), new(0.16f * way, 0.24f)));
}
