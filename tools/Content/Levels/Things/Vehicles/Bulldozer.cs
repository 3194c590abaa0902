using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Bulldozer
{
    /// <summary>A bulldozer pushing a heap of stones along.</summary>
    [Level(245, "bulldozer", Scale = 1.25f, Shells = 3, Colors = 8)]
    public static Thing Variant() => new(
    [
        .. Pair(Track),
        .. Excavator.Machine[2..5].Varied(Finds.Gem(Teal, 0.2f), (Honey, Pine), (Butter, Leaf)),
        Cuboid(1.04f, 0.14f, 1.08f).At(-0.1f, 1.96f, 0).Paint(Honey).Cover(new(1, 2, Butter), Top).Thin(),
        Dome(0.11f, 0.18f).At(-0.1f, 2.1f, 0).Paint(Tomato),
        Tube(0.07f, 0.5f).At(-0.86f, 1.14f, -0.2f).Paint(Slate), Puck(0.1f, 0.06f).At(-0.86f, 1.62f, -0.2f).Paint(Slate),
        .. Pair(side => Rod(0.07f, new(0.56f, 0.3f, side * 0.46f), new(1.1f, 0.36f, side * 0.46f)).Paint(Stone)),
        .. Blade.Move(1.08f, 0.01f, 0),
    ]);

    /// <summary>A track, with its wheels on a plate.</summary>
    static Block Track(int side)
    {
        int outside = side > 0 ? Front : Back;
        return Slab(0.32f, Outlines.Rounded(1.8f, 0.52f, 0.25f)).At(-0.2f, 0.25f, side * 0.47f).Paint(Coal)
            .Cover(new(1, 1, Slate), outside).Thin()
            .Each([-0.6f, 0, 0.6f], (track, x) => track.Disc(outside, Honey, x, 0, 0.18f));
    }

    static Block[] Blade =>
    [
        Slab(1.9f, new(0, 0), new(0.74f, 0), new(0.4f, 0.5f), new(0.2f, 0.96f), new(0, 0.96f)).Paint(Honey)
            .Cover(new(1, 4, Butter), 1, 2).Cover(new(1, 1, Honey), Flanks).Lined(Coral, White)
            .Print(2, 0, 0, Row(6, 0.3f, Stroke(Coal, 0.045f, new(-0.08f, -0.16f), new(0.08f, 0.16f))))
            .Each([-0.67f, 0, 0.67f], (blade, z) => blade.Plate(4, Butter, z, 0.1f, Outlines.Box(0.54f, 0.7f))),
        Cuboid(0.24f, 0.07f, 1.9f).At(0.82f, 0, 0).Paint(Slate),
        .. new[] { -0.66f, -0.24f, 0.2f, 0.64f }.Select((z, i) => Ball(0.22f - i % 2 * 0.05f, 0.8f).At(1.08f, -0.01f, z).Paint(Stone)),
    ];
}
