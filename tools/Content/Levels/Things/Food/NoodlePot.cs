using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class NoodlePot
{
    /// <summary>A pot of noodles boiling on the stove.</summary>
    [Level(188, "noodle pot", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Props.Box(White, 1.8f, 0.4f, 1.6f, 2).At(0, -0.6f, 0).Each([-0.5f, 0.5f], (stove, x) => stove.Disc(Front, Coal, x, 0, 0.14f)),
        Puck(0.5f, 0.2f).At(0, -0.2f, 0)
            .Paint(Coal), .. Ring(10, angle => Trimmings.Blade(Azure, 0.24f, 0.16f, 1).Turn(40, 0).Around(angle, 0.56f, -0.2f)),
        Props.Tub(Tomato, 0.88f, 1.08f, 0.92f, 5).Lined(Cream, Sky).Face(Side, 0, 0.5f, Faces.Amazed(0.19f, 0.085f), 15)
            .PrintAround(14, 0.9f, [Dot(White, 0, 0, 0.08f)])
            .Flaps(White, 0.5f, Outlines.Egg(0.38f, 0.26f), 87, 231).Hides(Side, 0, 0.5f, Pictures.Minnow(Coral, 0.24f), 180),
        Hoop(0.96f, 0.06f).At(0, 1.14f, 0).Paint(White), Dome(0.9f, 0.18f).At(0, 1.09f, 0).Paint(Butter),
        .. Pair(side => Hoop(0.24f, 0.06f).At(side * 1.2f, 1.14f, 0).Paint(Coal)),
        .. Noodles.Toppings.Varied([], (Tomato, Cocoa), (Pine, Leaf)),
    ]);
}
