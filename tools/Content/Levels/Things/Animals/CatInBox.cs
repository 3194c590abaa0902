using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CatInBox
{
    /// <summary>A cat in a box: if it fits, it sits.</summary>
    [Level(112, "cat in a box", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Props.Box(Sand, 1.6f, 0.96f, 1.3f, 2).Lid(Sand, 2, 3, Front).Lined(Toffee, Cream)
            .Print(Front, 0, 0, [Bar(Butter, 0, 0.3f, 0.26f, 0.4f), .. Row(2, 0.2f, Arrow).At(0.42f, -0.16f)])
            .Flap(Front, White, -0.36f, -0.14f, Outlines.Box(0.5f, 0.3f)).Showing(Row(4, 0.045f, Bar(Ink, 0, 0, 0.02f, 0.16f)))
            .Flap(Back, White, 0, 0, Outlines.Box(0.5f, 0.3f))
            .Each(Flanks, (box, side) => box.Hides(side, 0, 0, Pictures.Cub(Stone, 0.24f))),
        Cuboid(1.46f, 0.02f, 1.16f).At(0, 0.96f, 0).Paint(Cocoa),
        .. Pair(side => Cuboid(0.6f, 0.05f, 1.26f).At(side * 1.06f, 1.1f, 0).Turn(0, side * 30).Paint(Sand)
            .Cover(new(1, 1, Sand), Top, Bottom).Thin()),
        Tube(0.42f, 0.14f).At(0, 0.96f, 0).Paint(Slate),
        .. Cat.Head.Varied([], (Peach, Stone), (Toffee, Slate), (Coral, Rose)).Sized(1.05f).Move(0, 0.31f, -0.06f),
        .. Pair(side => Ball(0.15f, 0.7f).At(side * 0.42f, 0.96f, 0.6f).Paint(White)),
        .. Tails.Raised(Slate, White, new(0.3f, 1.04f, -0.56f)).Move(0.1f, 0, -0.1f),
    ]);

    static MarkRecipe[] Arrow => [Bar(Cocoa, 0, -0.04f, 0.05f, 0.18f), Shape(Cocoa, new(-0.08f, 0.04f), new(0.08f, 0.04f), new(0, 0.15f))];
}
