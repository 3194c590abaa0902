using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Quilt
{
    /// <summary>A patchwork quilt that hangs over the table on every side.</summary>
    [Level(289, "quilt")]
    public static Thing Variant() => new(
    [
        .. Four((x, z) => Tube(0.07f, 0.3f, 0.11f).At(x * 0.96f, 0, z * 0.5f).Paint(Cocoa)),
        Upright(0.9f, Outlines.Box(2.6f, 1.7f)).Taper(0.88f).At(0, 0.3f, 0).Paint(Sky)
            .Cover(new(2, 4, Butter, Azure, Rose) { IsPillared = true }, 0).Cover(new(1, 3, Azure, Butter) { IsPillared = true }, 2)
            .Cover(new(2, 2, Mint, Coral) { IsPillared = true }, 1, 3).Thin()
            .Print(0, 0, 0, Row(2, 1.23f, Pictures.Heart(Tomato, 0.15f)).At(-0.31f, 0))
            .Print(0, 0, 0, Row(2, 1.23f, Pictures.Flower(White, Honey, 0.15f)).At(0.31f, 0)),
        .. SewingMachine.Machine.Varied(Pictures.Heart(Tomato, 0.16f), (Teal, Plum), (Toffee, White), (Rose, Butter)).Sized(0.9f)
            .Move(0, 1.21f, -0.14f),
        Ball(0.19f, 0.8f).At(0.86f, 1.2f, 0.56f).Paint(Tomato),
    ]);
}
