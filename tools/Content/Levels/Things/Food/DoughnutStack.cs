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
        Lying(Rose, 1.04f, 4).Face(Side, 0, 0.3f, Faces.Happy(0.22f, 0.055f, Coral), 20),
        Lying(Cocoa, 0.96f, 4).At(0.08f, 0.55f, 0).Flaps(White, 0.28f, Outlines.Egg(0.36f, 0.22f), 72, 216)
            .Hides(Side, 0, 0.26f, Pictures.Star(Tomato, 0.14f)),
        .. Doughnut.Dough.Varied(Pictures.Moon(Plum, 0.14f), (Rose, Sky), (Azure, Tomato)).Thin().Sized(0.8f).Move(0.08f, 1.08f, 0),
    ]);

    static Block Lying(Tint icing, float radius, int plates) =>
        Smooth(new(radius - 0.16f, 0), new(radius - 0.01f, 0.14f), new(radius - 0.01f, 0.4f), new(radius - 0.2f, 0.54f)).Paint(icing)
            .Cover(new(1, plates, icing)).Lined(Cream, Salmon).PrintAround(18, 0.02f, [Dot(Sand, 0, 0, 0.2f)])
            .PrintAround(2 * plates, 0.44f, Pictures.Strewn(3, 0.1f, White, Azure, Butter));
}
