using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Sushi
{
    /// <summary>Salmon on rice, and three rolls on a step behind it.</summary>
    [Level(63, "sushi", Scale = 1.1f)]
    public static Thing Plain() => new(
    [
        Cuboid(2.3f, 0.1f, 1.9f).At(0, -0.105f, 0)
            .Paint(Sand), .. Pair(side => Cuboid(0.16f, 0.16f, 1.7f).At(side * 0.86f, -0.26f, 0).Paint(Toffee)),
        Cuboid(2.1f, 0.5f, 0.7f).At(0, 0, -0.56f).Paint(Tomato),
        Roll(Coral).At(-0.5f, 0.94f, -0.86f), Roll(Butter).At(0.5f, 0.94f, -0.86f), Roll(Leaf).At(0, 1.78f, -0.86f),
        .. new Vector2[] { new(-0.5f, 0.94f),
            new(0.5f, 0.94f) }.Select(roll => Rod(0.04f, new(roll.X, roll.Y, -0.9f), new(0, 1.78f, -0.9f)).Paint(Sand)),
        .. Nigiri,
        .. Pair(side => Bent(0.025f, 0.045f, new(0.86f + side * 0.04f, 0.03f, 0.92f), new(0.98f + side * 0.09f, 0.06f, -0.16f))
            .Paint(Navy)),
    ]);

    public static Block[] Nigiri =>
    [
        Pulled(0.6f, Outlines.Rounded(1.3f, 0.56f, 0.2f)).At(-0.1f, 0.28f, 0.56f).Paint(White).Cover(new(1, 1, White), Front)
            .Cover(new(1, 2, White), Back).Lined(Cream)
            .Face(Front, 0, -0.02f, Faces.Happy(0.16f, 0.068f)).Hides(Back, 0, 0, Pictures.Minnow(Azure, 0.24f)),
        Dome(0.42f, 0.26f).Squash(1.9f, 1, 1).At(-0.1f, 0.57f, 0.56f).Paint(Coral)
            .Print(Cap, 0, 0, Row(3, 0.2f, Stroke(White, 0.016f, new(-0.03f, -0.34f), new(0.03f, 0), new(-0.03f, 0.34f)))),
    ];

    public static Block Roll(Tint filling) =>
        Tube(0.42f, 0.6f).Along(Axis.Front).Paint(White).Cover(new(1, 4, Coal) { IsPillared = true }).Lined(Pine)
        .Disc(Cap, White, 0, 0, 0.4f).Disc(Cap, filling, 0, 0, 0.22f).Atop().Flap(Foot, filling, 0, 0, Outlines.Egg(0.4f, 0.36f));
}
