using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class TenderLocomotive
{
    /// <summary>A locomotive pulling its coal behind it.</summary>
    [Level(114, "coal train", Scale = 1.05f)]
    public static Thing Variant() => new(
    [
        .. Grounds.Rails(3.7f, 0.52f),
        .. Locomotive.Engine.Varied(Pictures.Cub(Toffee, 0.17f), (Leaf, Azure), (Coral, Navy), (Navy, Tomato)).Move(0.8f, 0, 0),
        .. Locomotive.Axles.Dyed((Tomato, Butter)).Move(0.8f, 0, 0),
        Rod(0.05f, new(-0.1f, 0.36f, 0), new(-0.7f, 0.36f, 0)).Paint(Slate),
        .. Tender.Move(-1.24f, 0, 0),
    ]);

    static Block[] Tender =>
    [
        Cuboid(1.28f, 0.22f, 0.72f).At(0, 0.26f, 0).Paint(Tomato),
        Cuboid(1.245f, 0.7f, 0.9f).At(0, 0.49f, 0).Paint(Azure).Cover(new(1, 2, Azure), Flanks).Cover(new(1, 1, Azure), Left)
            .Lined(Cream, Sky)
            .Each(Flanks, (tender, side) => tender.Flap(side, Butter, 0, 0, Outlines.Egg(0.5f, 0.32f)).Showing(Pictures.Flame(0.12f))),
        Smooth(new(0.54f, 0), new(0.5f, 0.14f), new(0.3f, 0.34f), new(0, 0.4f)).Squash(1.1f, 1, 0.8f).At(0, 1.2f, 0).Paint(Coal)
            .Cover(new(1, 4, Coal)).Tip(Coal, 0.24f).Thin()
            .PrintAround(9, 0.1f, Lump(0.15f)).PrintAround(7, 0.24f, Lump(0.13f), 20),
        .. Pair(side => Ball(0.15f).At(side * 0.46f, 1.16f, 0.28f).Paint(Coal)), Ball(0.13f).At(-0.48f, 1.16f, -0.28f).Paint(Coal),
        Rod(0.03f, new(0.1f, 1.5f, -0.06f), new(-0.24f, 2.02f, -0.1f)).Paint(Toffee),
        Rod(0.035f, new(-0.32f, 1.98f, -0.1f), new(-0.16f, 2.07f, -0.1f)).Paint(Toffee),
        .. Wheels.Axle(-0.34f, 0.46f, 0.26f, Butter), .. Wheels.Axle(0.34f, 0.46f, 0.26f, Butter),
    ];

    static MarkRecipe[] Lump(float size) => [Bow(Slate, 0, -0.3f * size, -size, 0.02f)];
}
