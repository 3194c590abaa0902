using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class ToadstoolCluster
{
    /// <summary>A family of three toadstools.</summary>
    [Level(116, "mushrooms")]
    public static Thing Variant() => new(
    [
        Grounds.Mat(Pine, 1.3f).Squash(1.4f, 1, 0.9f).Move(0, 0, 0.2f),
        Stalk(0.42f, 1.5f).At(0, 0, -0.3f).Hides(Side, 0, 0.8f, Finds.Worm(0.2f), 180)
            .Flaps(Sand, 0.5f, Outlines.Egg(0.34f, 0.26f), 140, 220),
        .. Toadstool.Hat.Varied([], (Tomato, Plum), (Butter, Rose)).Move(0, 0.54f, -0.3f),
        .. Young(Azure, 0.62f).Move(-1.1f, 0, 0.46f), .. Young(Honey, 0.52f).Move(1.14f, 0, 0.2f),
        .. new[] { -20, 6, 30 }.Select(lean => Trimmings.Blade(Leaf, 0.36f, 0.1f).At(0.2f, -0.02f, 0.8f).Turn(0, lean)),
    ]);

    static Block Stalk(float radius, float height) =>
        Smooth(new(radius, 0), new(1.12f * radius, 0.3f * height), new(0.9f * radius, height)).Paint(Cream).Cover(new(1, 3, Cream))
            .Lined(Peach)
            .Face(Side, 0, 0.5f * height, Faces.Happy(0.36f * radius, 0.17f * radius), 15);

    static Block[] Young(Tint cap, float height) =>
    [
        Stalk(0.3f, height).Thin(),
        Dome(0.56f, 0.46f).At(0, height + 0.01f, 0).Paint(cap).Cover(new(1, 4, cap)).Tip(cap, 0.26f).Lined(White)
            .PrintAround(5, 0.18f, [Dot(White, 0, 0, 0.1f)]),
    ];
}
