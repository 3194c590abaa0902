using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Whale
{
    /// <summary>A whale that has swallowed a boat.</summary>
    [Level(46, "whale")]
    public static Thing Plain() => new([Grounds.Sea(1.3f).Squash(1.2f, 1, 0.86f).Move(-0.2f, 0, 0), .. Body, .. Spout]);

    public static Block[] Body =>
    [
        Smooth(new(0.64f, 0), new(0.8f, 0.3f), new(0.78f, 0.72f), new(0.54f, 1.1f), new(0.16f, 1.24f)).Squash(1.2f, 1, 0.95f).Paint(Azure)
            .Cover(new(2, 5, White, Azure) { Heights = [1, 3] }).Lined(Rose)
            .Face(Side, 0, 0.75f, Faces.Happy(0.22f, 0.095f), 10).PrintAround(20, 0.16f, [Bar(Sky, 0, 0, 0.02f, 0.3f)])
            .Flaps(Navy, 0.42f, Outlines.Egg(0.46f, 0.3f), 70, 180, 305).Hides(Side, 0, 0.6f, Boat, 180),
        Bent(0.22f, 0.14f, new(-1.08f, 0.14f, 0), new(-1.38f, 0.4f, 0), new(-1.46f, 0.9f, 0)).Paint(Azure),
        .. Pair(side => Trimmings.Blade(Azure, 0.62f, 0.42f, 0.4f).At(-1.46f, 0.88f, 0).Turn(0, side * 52)),
    ];

    static Block[] Spout =>
    [
        .. Ring(4, angle => Bent(0.04f, 0.085f, new(0, 1.22f, 0), new(0, 1.62f, 0.08f), new(0, 1.76f, 0.28f), new(0, 1.62f, 0.44f))
            .Paint(Glass).Swivel(angle + 70)),
    ];

    static MarkRecipe[] Boat =>
        [Shape(Tomato, new(-0.18f, -0.2f), new(0.18f, -0.2f), new(0.28f, -0.06f), new(-0.28f, -0.06f)),
            Shape(White, new(-0.14f, -0.02f), new(0.18f, -0.02f), new(0, 0.28f))];
}
