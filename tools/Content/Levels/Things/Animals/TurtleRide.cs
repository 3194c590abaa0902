using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TurtleRide
{
    /// <summary>A turtle with its little one riding on top.</summary>
    [Level(226, "turtle and baby", Scale = 1.1f, Shells = 2)]
    public static Thing Variant() => new(
    [
        .. Turtle.Body.Varied(Pictures.Heart(Coral, 0.14f), (Pine, Plum), (Leaf, Mint), (Mint, Lilac)).Lined(Butter, Rose),
        .. Baby.Move(0, 1.42f, -0.3f),
    ]);

    static Block[] Baby =>
    [
        Revolved(new(0.3f, 0), new(0.32f, 0.08f), new(0.5f, 0.21f)).At(0, -0.2f, 0).Paint(Butter), Puck(0.68f, 0.12f).Paint(Cream),
        Dome(0.6f, 0.66f).At(0, 0.13f, 0).Paint(Rose).Cover(new(1, 6, Coral)).Tip(Coral, 0.28f).Lined(Butter, Sky)
            .PrintAround(6, 0.24f, [Shape(Peach, Polygon.Round(0.13f, 6))]),
        Rod(0.1f, new(0, 0.07f, 0.56f), new(0, 0.2f, 0.9f)).Paint(Mint), Props.Tot(Mint, 0.28f).At(0, 0.02f, 0.98f),
        .. Four((x, z) => Bent(0.11f, 0.15f, new(x * 0.48f, 0.03f, z * 0.4f), new(x * 0.74f, -0.12f, z * 0.58f)).Paint(Mint)),
    ];
}
