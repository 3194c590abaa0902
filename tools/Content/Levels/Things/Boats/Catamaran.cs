using Velkora.Game.Board;
using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Catamaran
{
    /// <summary>A catamaran, with nets between its two slim hulls, one rig and a sailor.</summary>
    [Level(174, "catamaran", Scale = 1.08f)]
    public static Thing Variant() => new(
    [
        .. Hulls.Swivel(-42),
        .. Sailboat.Rig.Varied([], (White, Rose), (Sky, White), (Coral, Teal), (Butter, Mint), (Tomato, Plum), (Navy, Butter)).Sized(1.1f)
            .Move(0, 0.04f, 0),
    ]);

    static Block[] Hulls =>
    [
        Grounds.Sea(1.12f).Squash(1.26f, 1, 1.08f),
        .. Pair(side => Slab(0.5f, new(-0.96f, 0), new(0.76f, 0), new(1.26f, 0.54f), new(-1.06f, 0.54f))
            .At(0, 0, side * 0.72f).Paint(Butter)
            .Cover(new(1, 3, Butter), Flanks).Cover(new(1, 1, Butter), 1, 3).Lined(Coral, Sky).Shallow()
            .Each(Flanks, (hull, face) => hull.Print(face, 0, 0.39f, [Bar(Tomato, 0, 0, 2.6f, 0.08f)])
                .Hides(face, 0, 0.27f, Row(2, 0.5f, Pictures.Minnow(Azure, 0.16f))))
            .Flap(side > 0 ? Front : Back, White, 0, 0.2f, Outlines.Egg(0.44f, 0.26f))),
        Cuboid(0.22f, 0.14f, 1.5f).At(0, 0.545f, 0).Paint(Navy),
        .. Pair(side => Cuboid(0.5f, 0.1f, 1.3f).At(side * 0.36f, 0.545f, 0).Paint(Navy).Cover(new(1, 1, Azure), Top).Thin()
            .Print(Top, 0, 0, Net)),
        Props.Tot(Peach, 0.22f, 62).At(-0.3f, 0.52f, 0.82f), Dome(0.215f, 0.17f).At(-0.3f, 0.83f, 0.82f).Paint(Tomato),
        Ball(0.05f).At(-0.3f, 0.97f, 0.82f).Paint(White),
    ];

    static MarkRecipe[] Net =>
    [
        .. Row(4, 0.12f, Bar(White, 0, 0, 0.018f, 1.3f)),
        .. Enumerable.Range(-4, 9).Select(i => Bar(White, 0, 0.14f * i, 0.5f, 0.018f)),
    ];
}
