using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Station
{
    /// <summary>A station, with a small engine waiting at the platform under the clock.</summary>
    [Level(275, "station", Scale = 1.2f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        Cuboid(2.74f, 0.1f, 2.1f).At(0, -0.215f, 0.32f).Paint(Sand), Cuboid(2.6f, 0.12f, 1.2f).At(0, -0.12f, -0.16f).Paint(Stone),
        .. Grounds.Rails(2.6f, 0.2f).Move(0, 0, 1.04f),
        Cuboid(2.2f, 1.06f, 0.84f).At(0, 0, -0.3f).Paint(Sky).Lid(Sky, 2, 4, Flanks).Cover(new(1, 1, Sky), Ends).Lined(Cream, Peach)
            .Each(Flanks, (hall, side) => hall.Flap(side, Navy, 0, -0.14f, Outlines.Door(0.46f, 0.66f))
                .Each([-0.66f, 0.66f], (_, x) => hall.Hang(side, Navy, x, 0.28f, Hangings.Lantern))
                .Hides(side, 0, 0, Row(3, 0.6f, Finds.Bell(0.2f)))),
        Upright(0.3f, Outlines.Box(2.5f, 1.16f)).Taper(0.76f).At(0, 1.08f, -0.3f).Paint(Tomato),
        Cuboid(0.96f, 0.9f, 0.72f).At(0, 1.39f, -0.3f).Paint(Cream).Cover(new(1, 1, Cream), Walls).Lined(Mint, Rose)
            .Each(Flanks, (turret, side) => turret.Face(side, 0, 0, Dial)),
        Props.Gable(Tomato, Sky, 1.26f, 0.46f, 0.86f).At(0, 2.31f, -0.3f),
        .. Engine.Move(-0.5f, 0, 1.04f),
    ]);

    static MarkRecipe[] Dial =>
        [Dot(Navy, 0, 0, 0.31f), Dot(White, 0, 0, 0.27f), Stroke(Ink, 0.022f, new(0, 0.2f), new(0, 0), new(0.14f, -0.05f))];

    static Block[] Engine =>
    [
        .. Four((x, z) => Puck(0.15f, 0.08f).Along(Axis.Front).At(x * 0.3f, 0.15f, z * 0.22f - 0.04f).Paint(Tomato)),
        Cuboid(1.06f, 0.1f, 0.4f).At(0, 0.18f, 0).Paint(Coal),
        Cuboid(0.44f, 0.52f, 0.4f).At(-0.3f, 0.29f, 0).Paint(Pine).Cover(new(1, 1, Pine), Front).Thin(),
        Cuboid(0.58f, 0.07f, 0.56f).At(-0.3f, 0.82f, 0).Paint(Coal),
        Puck(0.2f, 0.6f).Along(Axis.Right).At(-0.08f, 0.47f, 0).Paint(Pine).Disc(Cap, Butter, 0, 0, 0.14f),
        Tube(0.06f, 0.24f, 0.11f).At(0.36f, 0.64f, 0).Paint(Coal),
    ];
}
