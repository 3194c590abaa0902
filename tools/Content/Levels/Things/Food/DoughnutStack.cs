using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class DoughnutStack
{
    /// <summary>Two lie on each other, and a third stands on them.</summary>
    [Level(151, "doughnut stack", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        Grounds.Dish(Lilac, 1.3f),
        Lying(Rose, 0.92f, 4).Face(Side, 0, 0.3f, Faces.Happy(0.15f, 0.06f, Coral), 20),
        Lying(Mint, 0.84f, 5).At(0.08f, 0.55f, 0).Flaps(White, 0.28f, Outlines.Egg(0.36f, 0.22f), 72, 216)
            .Hides(Side, 0, 0.26f, Pictures.Star(Tomato, 0.14f)),
        Hoop(0.6f, 0.27f).Turn(90, 0).At(0, 1.92f, 0).Paint(Sand), Hoop(0.6f, 0.22f).Turn(90, 0).At(0, 1.92f, 0.12f).Paint(Cocoa),
        .. Enumerable.Range(0, 6).Select(i => Cuboid(0.34f, 0.26f, 0.1f).At(0, 0.47f, 0.31f).Lean(60 * i).Move(0, 1.92f, 0).Paint(Cocoa)
            .Cover(new(1, 1, Cocoa), Front).Thin().Print(Front, 0, 0, Pictures.Strewn(5, 0.13f, White, Rose, Butter))),
    ]);

    static Block Lying(Tint icing, float radius, int plates) =>
        Smooth(new(radius - 0.2f, 0), new(radius, 0.18f), new(radius - 0.02f, 0.38f), new(radius - 0.24f, 0.54f)).Paint(icing)
            .Cover(new(1, plates, icing)).Lined(Cream, Salmon).PrintAround(18, 0.02f, [Dot(Sand, 0, 0, 0.2f)])
            .PrintAround(2 * plates, 0.44f, Pictures.Strewn(3, 0.1f, White, Azure, Butter));
}
