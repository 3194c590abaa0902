using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class SlideTreehouse
{
    /// <summary>A treehouse beside a fir, with a slide leading down.</summary>
    [Level(230, "treehouse slide", Scale = 1.2f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Leaf, 1.2f).Squash(1.5f, 1, 0.72f).Move(0.16f, 0, 0),
        Tube(0.56f, 0.5f, 0.46f).Paint(Cocoa).At(0, 0, -0.1f),
        .. House().Varied(Pictures.Cub(Toffee, 0.2f), (Butter, Rose), (Coral, Plum), (Honey, Coral)).Move(0, 0.51f, 0),
        Cuboid(1.8f, 0.07f, 0.5f).At(1.46f, 0.64f, 0.4f).Turn(0, -42).Paint(Honey).Cover(new(1, 1, Butter), Top).Thin(),
        .. Pair(side => Rod(0.05f, new(0.8f, 1.34f, 0.4f + side * 0.31f), new(2.14f, 0.12f, 0.4f + side * 0.31f)).Paint(Tomato)),
        Tube(0.13f, 0.6f).At(-1.44f, 0, -0.3f).Paint(Cocoa),
        Props.Tub(Pine, 0.7f, 1.23f, 0.3f, 4).At(-1.44f, 0.6f, -0.3f).PrintAround(8, 0.4f, Pictures.Scales(Mint, 1, 0.14f)),
        Hats.Spire(Pine, 0.42f, 0.8f).At(-1.44f, 1.84f, -0.3f),
    ]);

    /// <summary>The treehouse without the bough behind it, so that its back wall comes apart, too.</summary>
    static Block[] House()
    {
        Block[] house = [.. Treehouse.Trunk, .. Treehouse.Hut];
        house[2].Cover(new(1, 1, Butter) { Inside = [Sky, Peach] }, Back)
            .Print(Back, 0, 0, [Patch(White, 0, 0, 0.5f, 0.42f), .. Pictures.Pane(0.4f, 0.32f)]);
        return house;
    }
}
