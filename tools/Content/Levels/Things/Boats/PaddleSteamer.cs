using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class PaddleSteamer
{
    /// <summary>With a great wheel at its stern, and two tall funnels.</summary>
    [Level(214, "paddle steamer", Scale = 1.2f)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.3f).Squash(1.45f, 1, 0.8f).Move(-0.55f, 0, 0),
        .. Ship.Hull.Concat(Ship.Decks).ToArray().Varied(Finds.Coin(0.18f), (Azure, Pine), (White, Cream)).Lined(Butter, Rose),
        .. Pair(side => Tube(0.1f, 1, 0.11f).At(-0.56f, 0.96f, side * 0.2f).Paint(Coal)),
        .. Pair(side => Tube(0.1f, 0.16f, 0.19f).At(-0.56f, 1.96f, side * 0.2f).Paint(Butter)), .. Trimmings.Steam(-0.56f, 2.12f, 0.2f),
        .. Pair(side => Rod(0.04f, new(-0.96f, 0.58f, side * 0.44f), new(-1.72f, 0.66f, side * 0.5f), new(-1.74f, 0.66f, side * 0.3f))
            .Paint(Cream)),
        Tube(0.5f, 0.7f).Along(Axis.Front).At(-1.74f, 0.66f, -0.35f).Paint(Tomato).Cover(new(1, 6, Tomato, White) { IsPillared = true })
            .Lined(Butter, Sky)
            .Each([Cap, Foot], (wheel, side) => wheel.Print(side, 0, 0, Polygon.Round(0.46f, 12)
                .Select(end => Stroke(White, 0.025f, Vector2.Zero, end)))),
        .. Enumerable.Range(0, 6).Select(i => Cuboid(0.04f, 0.24f, 0.76f).At(0, 0.48f, 0).Lean(30 + 60 * i).Move(-1.74f, 0.66f, 0)
            .Paint(Tomato)),
        .. Trimmings.Flag(Tomato, 0.88f, 0.55f, 0),
    ]);
}
