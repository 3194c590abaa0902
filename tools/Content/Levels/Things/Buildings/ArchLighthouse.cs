using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class ArchLighthouse
{
    /// <summary>The sea has washed a gate into its rock.</summary>
    [Level(208, "sea arch", Scale = 1.2f)]
    public static Thing Variant() => new(
    [
        Grounds.Sea(1.4f).Squash(1.2f, 1, 0.8f),
        .. Pair(side => Upright(0.8f, Outlines.Box(0.74f, 1)).Taper(0.9f).At(side * 0.84f, 0, 0).Paint(Stone)
            .Cover(new(1, 1, Stone), 0, 1, 2, 3)
            .Lined(Sand, Lilac)),
        Pulled(1.1f, new(-1.2f, 0), new(1.2f, 0), new(1, 0.42f), new(-1, 0.42f)).At(0, 0.81f, 0).Paint(Leaf).Cover(new(1, 2, Stone), Flanks)
            .Lined(Sand, Lilac).Each(Flanks, (rock, side) => rock.Print(side, 0, 0.36f, Row(7, 0.3f, Pictures.Drips(Leaf)))),
        .. Lighthouse.Tower.Varied(Pictures.Star(Butter, 0.22f), (Tomato, Navy), (Navy, Tomato)).Lined(Butter, Mint).Move(0, 1.04f, 0),
        Upright(0.12f, Outlines.Egg(0.5f, 0.22f)).Taper(1.2f).At(0, 0, 0.6f).Paint(Tomato),
        Pulled(0.03f, new(-0.2f, 0), new(0.2f, 0), new(0.04f, 0.46f)).At(0, 0.13f, 0.6f).Paint(White),
    ]);
}
