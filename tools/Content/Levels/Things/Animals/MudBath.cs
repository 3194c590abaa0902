using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class MudBath
{
    /// <summary>A pig soaking in its trough.</summary>
    [Level(232, "pig in a trough", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Butter, 1.5f).Move(0, -0.1f, 0),
        .. Pair(side => Cuboid(0.2f, 0.12f, 1.7f).At(side * 0.6f, -0.11f, 0).Paint(Cocoa)),
        Upright(0.6f, Outlines.Box(1.7f, 1.6f)).Taper(1.2f).At(0, 0, 0).Paint(Cocoa).Lid(Teal, 1, 4, 0, 2).Cover(new(1, 2, Teal), 1, 3)
            .Lined(Sand, Mint)
            .Each([0, 2], (trough, side) => trough.Pile(side, 0, -0.04f, 0.24f, White, Butter, Rose))
            .Each([0, 1, 2, 3], (trough, side) => trough.Print(side, 0, 0.26f, Row(6, 0.3f, Pictures.Drips(Cocoa)))),
        .. Pig.Body.Varied(Pictures.Drop(Cocoa, 0.16f), (Rose, Cream), (Salmon, Rose)).Lined(Cream, Lilac).Move(0, 0.5f, 0),
        Ball(0.16f).At(0.8f, 0.56f, 0.7f).Paint(White), Ball(0.1f).At(0.6f, 0.57f, 0.8f).Paint(White), Props.Tot(Butter, 0.17f)
            .At(-0.8f, 0.58f, 0.74f),
    ]);
}
