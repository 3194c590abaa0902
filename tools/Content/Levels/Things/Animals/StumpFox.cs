using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class StumpFox
{
    /// <summary>A red fox keeping watch from a tree stump.</summary>
    [Level(268, "fox on a stump", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        .. Grounds.Lawn(1.24f),
        Props.Tub(Cocoa, 0.86f, 0.72f, 0.74f, 7)
            .PrintAround(10, 0.36f, [Stroke(Toffee, 0.02f, new(0, -0.24f), new(0.03f, 0), new(0, 0.24f))])
            .Flaps(Leaf, 0.36f, Outlines.Egg(0.36f, 0.24f), 0, 154).Hides(Side, 0, 0.36f, Finds.Worm(0.24f)),
        Puck(0.8f, 0.06f).At(0, 0.73f, 0).Paint(Sand),
        Tube(0.06f, 0.2f).At(-0.84f, 0, 0.7f).Paint(Cream), Dome(0.2f, 0.16f).At(-0.84f, 0.2f, 0.7f).Paint(Tomato),
        .. Fox.Body.Concat(Fox.Head.Thin()).Concat(Fox.Brush.Thin()).ToArray()
            .Varied(Pictures.Moon(Butter, 0.2f), (Honey, Tomato), (Cocoa, Coal)).Move(0, 0.8f, 0),
        .. Pair(side => Ball(0.14f, 0.7f).At(side * 0.24f, 0.79f, 0.62f).Paint(Coal)),
    ]);
}
