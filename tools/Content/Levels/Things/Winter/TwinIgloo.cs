using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TwinIgloo
{
    /// <summary>A large igloo with a lit fire, and a small one on a cliff of ice behind it.</summary>
    [Level(148, "two igloos", Colors = 7)]
    public static Thing Variant() => new(
    [
        Upright(0.14f, Polygon.Round(2.2f, 7)).At(0, -0.145f, -0.1f).Paint(Lilac),
        .. Igloo.House.Varied(Pictures.Minnow(Coral, 0.24f), (White, Glass), (Sky, Azure), (Navy, Honey), (Azure, White)).Lined(Mint)
        .Move(-0.76f, 0, 0.3f),
        Tube(0.16f, 0.4f).At(-0.76f, 1.06f, 0.3f).Paint(Slate), .. Trimmings.Steam(-0.76f, 1.46f, 0.3f),
        Props.Box(Azure, 1.2f, 1.3f, 1.2f).At(0.9f, 0, -1.16f).Paint(White).Lid(Azure, 3, 2, Front).Lined(Glass)
            .Pile(Front, 0.1f, -0.1f, 0.36f, White, Sky, Butter)
            .Each(Walls, (cliff, side) => cliff.Print(side, 0, 0, Blocks)
                .Print(side, 0, 0.58f, Row(4, 0.3f, Pictures.Drips(White)))),
        Puck(0.84f, 0.1f).At(0.9f, 1.31f, -1.16f).Paint(White),
        Dome(0.7f, 0.8f).At(0.9f, 1.42f, -1.16f).Paint(Glass).Cover(new(2, 4, White)).Tip(White, 0.24f).Lined(Rose)
            .PrintAround(8, 0.17f, Igloo.Joint, 22).Plate(Side, Navy, 0, 0.22f, Outlines.Door(0.4f, 0.38f)),
        .. Trimmings.Flag(Tomato, 0.9f, 2.2f, -1.16f),
        Props.Tot(Stone, 0.3f).At(0.9f, -0.02f, 0.8f),
    ]);

    /// <summary>The lines where the ice of the cliff was cut.</summary>
    static MarkRecipe[] Blocks =>
    [
        .. new[] { 0.24f, -0.2f }.Select(y => Bar(Sky, 0, y, 1.3f, 0.03f)), .. Mirrored(Bar(Sky, 0.3f, 0.02f, 0.03f, 0.44f)),
        Bar(Sky, 0, 0.44f, 0.03f, 0.4f), Bar(Sky, 0, -0.43f, 0.03f, 0.46f),
    ];
}
