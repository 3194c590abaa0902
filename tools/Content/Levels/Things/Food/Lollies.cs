using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Lollies
{
    /// <summary>Two ice lollies: a striped one, and one in chocolate.</summary>
    [Level(224, "ice lollies", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        .. Lolly(new(3, 2, Butter, Honey, Tomato), Faces.Happy(0.18f, 0.08f)).Lean(12).Move(-0.5f, 0, -0.1f),
        .. Lolly(new(2, 2, Rose, Cocoa), Faces.Winking(0.18f, 0.08f)).Lean(-12).Move(0.5f, 0, 0.1f),
        Grounds.Dish(Mint, 0.9f).Move(0, 0.04f, 0),
    ]);

    static Block[] Lolly(Skin back, MarkRecipe[] face) =>
    [
        Pulled(0.1f, Outlines.Rounded(0.26f, 0.8f, 0.12f)).At(0, 0.4f, 0).Paint(Sand),
        Cuboid(1, 0.9f, 0.7f).At(0, 0.76f, 0).Paint(Cream).Cover(back with { Rows = 1 }, Back)
            .Cover(new(1, 1, back.Tints[0]), Front, Left, Right)
            .Lined(Cream, Mint).Face(Front, 0, 0, face).Flap(Back, White, 0, 0, Outlines.Egg(0.44f, 0.28f))
            .Hides(Back, 0, 0, Finds.Gem(Sky, 0.24f)),
        Pulled(0.7f, new(-0.5f, 0), new(0.5f, 0), new(0.5f, 0.42f), new(0.26f, 0.76f), new(-0.26f, 0.76f), new(-0.5f, 0.42f))
            .At(0, 1.68f, 0)
            .Paint(back.Tints[^1]).Cover(new(1, 1, back.Tints[^1]), Front, Back, 1, 2, 3, 4, 5).Lined(Cream, Mint)
            .Each(Flanks, (tip, side) => tip.Print(side, 0, 0.36f, Pictures.Strewn(12, 0.3f, White, Azure, Butter))),
    ];
}
