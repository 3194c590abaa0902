using static Velkora.Content.Levels.Block;
using static Velkora.Content.Levels.Things.Marks;
using static Velkora.Game.Board.Tint;

namespace Velkora.Content.Levels.Things;

static class Catamaran
{
    /// <summary>Two slim hulls under one rig.</summary>
    [Level(174, "catamaran", Scale = 1.2f)]
    public static Thing Variant() => new([.. Hulls.Swivel(-42), .. Sails]);

    static Block[] Hulls =>
    [
        Grounds.Sea(1.56f),
        .. Pair(side => Pulled(0.52f, new(-1, 0), new(0.8f, 0), new(1.36f, 0.56f), new(-1.1f, 0.56f)).At(0, 0, side * 0.72f).Paint(Butter)
            .Cover(new(1, 3, Butter), side > 0 ? Front : Back).Cover(new(1, 1, Butter), 1, 3).Lined(Coral, Sky)
            .Print(side > 0 ? Front : Back, 0, 0.4f, [Bar(Tomato, 0, 0, 2.6f, 0.08f)])
            .Flap(side > 0 ? Front : Back, White, 0, 0.24f, Outlines.Egg(0.44f, 0.24f))
            .Hides(side > 0 ? Front : Back, 0, 0.28f, Row(2, 0.5f, Pictures.Minnow(Azure, 0.16f)))),
        Cuboid(0.9f, 0.08f, 1.3f).At(0, 0.565f, 0).Paint(Navy),
        ];

    static Block[] Sails =>
        Sailboat.Rig.Varied([], (White, Rose), (Sky, White), (Coral, Teal), (Butter, Mint), (Tomato, Plum), (Navy, Butter)).Sized(1.15f)
            .Move(0, 0.04f, 0);
}
