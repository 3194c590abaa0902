using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Excavator
{
    /// <summary>An excavator digging to the right.</summary>
    [Level(45, "excavator", Scale = 1.15f, Shells = 3)]
    public static Thing Plain() => new(
    [
        .. Machine,
        Rod(0.1f, new(0.42f, 1.1f, 0), new(0.66f, 1.22f, 0)).Paint(Slate),
        Arm(new(0.56f, 1.2f), new(0.84f, 1.08f), new(1.34f, 2.04f), new(1.04f, 2.2f)),
        Arm(new(1.3f, 2.2f), new(1.62f, 1.16f), new(1.88f, 1.22f), new(1.62f, 2.26f)),
        Rod(0.09f, new(1.1f, 2.2f, 0), new(1.46f, 2.24f, 0)).Paint(Slate),
        Slab(0.6f, new(1.2f, 0.66f), new(1.66f, 0.46f), new(2, 0.7f), new(1.92f, 1.16f), new(1.6f, 1.16f)).Paint(Slate)
            .Cover(new(1, 1, Stone), Front, Back, 1, 2).Thin(),
        .. new[] { -0.22f, 0, 0.22f }.Select(z => Bent(0.06f, 0.02f, new(1.26f, 0.66f, z), new(1.04f, 0.76f, z)).Paint(White)),
    ]);

    public static Block[] Machine =>
    [
        .. Pair(side => Slab(0.3f, Outlines.Rounded(1.7f, 0.46f, 0.22f)).At(-0.2f, 0.23f, side * 0.46f).Paint(Coal)
            .Each([-0.58f, 0, 0.58f], (track, x) => track.Disc(side > 0 ? Front : Back, Stone, x, 0, 0.17f))),
        Tube(0.4f, 0.3f).At(-0.2f, 0.28f, 0).Paint(Slate),
        Cuboid(1.56f, 0.56f, 1.04f).At(-0.28f, 0.58f, 0).Paint(Honey).Cover(new(1, 2, Honey), Flanks).Cover(new(1, 1, Honey), Ends)
            .Lined(Stone, Cream)
            .Each(Flanks, (body, side) => body.Flap(side, Slate, 0, 0, Outlines.Box(0.5f, 0.26f)).Hides(side, 0, 0, Finds.Bone(0.26f)))
            .Print(Left, 0, 0, Row(4, 0.24f, Stroke(Coal, 0.04f, new(-0.06f, -0.16f), new(0.06f, 0.16f)))),
        Cuboid(0.86f, 0.8f, 0.9f).At(-0.1f, 1.15f, 0).Paint(Honey).Cover(new(1, 1, Butter), Walls).Lined(White, Sky)
            .Face(Front, 0, 0.02f, [Patch(Sky, 0, 0, 0.56f, 0.46f), .. Faces.Happy(0.13f, 0.065f)])
            .Each([Back, Left, Right], (cab, side) => cab.Print(side, 0, 0.06f, Pictures.Pane(0.56f, 0.42f))),
        Cuboid(1.04f, 0.08f, 1.08f).At(-0.1f, 1.96f, 0).Paint(Slate), Dome(0.11f, 0.18f).At(-0.1f, 2.04f, 0).Paint(Tomato),
        Rod(0.05f, new(-0.86f, 1.14f, -0.2f), new(-0.86f, 1.6f, -0.2f)).Paint(Slate),
    ];

    static Block Arm(params Vector2[] outline) => Slab(0.24f, outline).Paint(Honey).Cover(new(1, 1, Honey), Flanks).Thin();
}
