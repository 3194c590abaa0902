using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TrackedRobot
{
    /// <summary>A robot that rolls on tracks, with a claw on each arm.</summary>
    [Level(113, "robot on tracks", Scale = 1.05f, Colors = 7)]
    public static Thing Variant() => new(
    [
        .. Robot.Body.Varied(Finds.Cog(Honey, 0.22f), (Sky, Honey), (White, Butter), (Coral, Teal), (Navy, Coal), (Mint, Sky))
        .Move(0, 0.26f, 0),
        Cuboid(1.26f, 0.4f, 0.6f).At(0, 0.1f, 0).Paint(Slate).Cover(new(1, 2, Teal), Flanks).Lined(Cream), Tube(0.3f, 0.24f)
            .At(0, 0.49f, 0).Paint(Stone),
        .. Pair(side => Slab(0.4f, new(-0.7f, 0), new(0.7f, 0), new(0.86f, 0.24f), new(0.2f, 0.7f), new(-0.2f, 0.7f), new(-0.86f, 0.24f))
            .Turn(0, 0, 90).At(side * 0.84f, -0.06f, 0).Paint(Coal).Cover(new(1, 1, Slate), 2, 4).Thin()
            .Each([2, 4], (track, face) => track.Print(face, 0, 0,
                [.. new[] { -0.26f, -0.09f, 0.09f, 0.26f }.Select(y => Bar(Coal, 0, y, 0.4f, 0.05f))]))
            .Each([-0.42f, 0, 0.42f], (track, x) => track.Disc(side > 0 ? Front : Back, Stone, x, x == 0 ? 0.4f : 0.22f, 0.17f))),
        .. Bodies.Both(Arm),
        Tube(0.16f, 0.08f).At(0, 2.32f, 0).Paint(Coal), Dome(0.18f, 0.3f).At(0, 2.4f, 0).Paint(Tomato),
    ]);

    static Block[] Arm(int side) =>
    [
        Rod(0.07f, new(side * 0.42f, 1.4f, 0), new(side * 0.9f, 1.3f, 0), new(side * 1.2f, 1.6f, 0.05f)).Paint(Stone),
        .. Pair(jaw => Bent(0.08f, 0.04f, new(side * 1.2f, 1.6f, 0.05f), new(side * 1.24f + jaw * 0.2f, 1.8f, 0.05f),
            new(side * 1.28f + jaw * 0.1f, 2.04f, 0.05f)).Paint(Teal)),
    ];
}
