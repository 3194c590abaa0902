using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class CactusTrio
{
    /// <summary>Three cacti sharing a trough: a tall one, a round one and a small one.</summary>
    [Level(204, "three cacti", Scale = 1.1f)]
    public static Thing Variant() => new(
    [
        Props.Box(Lilac, 2.9f, 0.54f, 0.96f, 3).Each(Flanks, (trough, side) => trough
            .Print(side, 0, 0, Row(8, 0.34f, Pictures.Drop(White, 0.07f))).Hides(side, 0, 0, Finds.Worm(0.22f))
            .Flap(side, Butter, 0, 0, Outlines.Egg(0.5f, 0.28f))),
        Cuboid(3.06f, 0.1f, 1.12f).At(0, 0.55f, 0).Paint(Plum).Print(Top, 0, 0, [Patch(Sand, 0, 0, 2.86f, 0.92f)]),
        .. Cactus.Stem.Varied([], (Leaf, Mint), (Mint, Butter), (Cream, Pine)).Move(0, -0.05f, 0),
        .. Cactus.Blossom.Dyed((Rose, Tomato)).Move(0, -0.05f, 0),
        Globe(Pine, 0.66f, Faces.Asleep(0.11f, 0.052f)).At(1.12f, 0.66f, 0.22f), .. Bloom(Butter).Move(1.12f, 1.32f, 0.22f),
        Globe(Leaf, 0.56f, Faces.Amazed(0.11f, 0.05f)).At(-1.18f, 0.66f, 0.26f).Thin(), .. Bloom(Rose).Move(-1.18f, 1.22f, 0.26f),
    ]);

    /// <summary>A flower that lies over the ends of the plates around it.</summary>
    static Block[] Bloom(Tint tint) =>
    [
        .. Ring(7, angle => Trimmings.Blade(tint, 0.3f, 0.2f, 0.4f).Turn(70, 0).Around(angle, 0.02f, 0.05f)),
        Ball(0.1f).At(0, 0, 0).Paint(White),
    ];

    static Block Globe(Tint tint, float height, MarkRecipe[] face) =>
        Smooth(new(0.27f, 0), new(0.35f, 0.4f * height), new(0.3f, 0.78f * height), new(0.14f, height)).Paint(tint)
            .Cover(new(1, 3, tint)).Lined(Butter).Face(Side, 0, 0.52f * height, face);
}
